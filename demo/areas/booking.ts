import { swap } from '../rooms/swap.ts';
import { webHotelier } from '../rooms/webhotelier.ts';
import type { Area } from './area.ts';

/** Room booking: both engines, and the look-up of the guest's IP address. */
export const booking: Area = (server) => {
  server.get('/backend/outside/public-ip.json', (c) => c.json({ query: '203.0.113.24' }));
  webHotelier(server);
  swap(server);
};
