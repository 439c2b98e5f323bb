/*
 * Runs the local back end: drawn pictures, hooks for tests, the areas' routes under /backend, and
 * the app's files or its texts. A /backend request passes withSession, then the areas, and ends at
 * the 404 if none of them answers. Hono runs handlers in the order of their registration, so the
 * order of the statements here is part of the logic.
 */
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { textsOf } from '../tools/merged-texts.ts';
import { areas } from './areas/index.ts';
import { guestsOf } from './guests.ts';
import { picture } from './pictures/picture.ts';
import { drawnPictures } from './resort/embedded.ts';
import { type Demo, type Otherwise, sessionOf, withSession } from './session.ts';

const { PORT = '4201', APP } = process.env;
const server = new Hono<Demo>();

/** Cache of generated images; the oldest is evicted first. */
const imageCache = new Map<string, string>();

server.get('/bucket/:property/*', (c) => {
  const { path } = c.req;
  // For /bucket/x/booking/a%20b.jpg the file is "booking/a b.jpg".
  const file = path.split('/').slice(3).map(decodeURIComponent).join('/');
  const property = c.req.param('property');
  const svg = imageCache.get(path) ?? picture(property, new Map(drawnPictures(property)).get(file) ?? file);
  // Setting a key again keeps its place in the Map, so a hit doesn't save a picture from eviction.
  imageCache.set(path, svg);
  if (imageCache.size > 600) imageCache.delete([...imageCache.keys()][0] ?? '');
  return c.body(svg, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });
});

// Tests read a session's recorded requests and override its responses.
server.get('/demo/:session/requests', (c) => c.json(sessionOf(c.req.param('session')).requests));
server.post('/demo/:session/otherwise', async (c) => {
  // The newest override goes to the front, since withSession applies the first one that matches.
  sessionOf(c.req.param('session')).otherwise.unshift(await c.req.json<Otherwise>());
  return c.body(null, 204);
});

// Simulates the link in the verification e-mail.
server.post('/demo/:session/confirm/:email', (c) => {
  const guests = guestsOf(sessionOf(c.req.param('session')));
  guests.forEach((guest, i) => (guests[i] = guest.email === c.req.param('email') ? { ...guest, verified: true } : guest));
  return c.body(null, 204);
});

// Has to stand before the areas, so that the session is set when their handlers read it.
server.use('/backend/*', withSession);
for (const area of areas) area(server);
server.all('/backend/*', (c) => {
  console.warn(`No answer for ${c.req.method} ${c.req.path}`);
  return c.json({ result: { nor: '0', msg: 'Not available here.' } }, 404);
});

if (APP) {
  server.use('*', serveStatic({ root: APP }));
  // A path that matches no file gets index.html, so the app's own routes load.
  server.get('*', serveStatic({ path: `${APP}/index.html` }));
} else {
  // In development, translations are read from their source files on every request.
  server.get('/assets/i18n/:property{[\\w-]+}/:file{[a-z]+\\.json}', (c) => {
    const { property, file } = c.req.param();
    return c.json(textsOf(property, file.replace('.json', '')));
  });
}

serve({ fetch: server.fetch, port: Number(PORT), hostname: 'localhost' }, () => console.log(`Local back end on http://localhost:${PORT}`));
