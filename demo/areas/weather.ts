import { addDays, lightFormat } from 'date-fns';
import * as drawings from 'ionicons/icons';
import type { Forecast } from '../../src/app/models/weather.ts';
import { brand } from '../pictures/brand.ts';
import { type Area, GUEST } from './area.ts';

/** From today on: the day's mean temperature, its wind in metres per second, and its sky. */
const DAYS = [
  { mean: 21, wind: 3.4, icon: '01', en: 'clear sky', ru: 'ясно' },
  { mean: 20, wind: 5.1, icon: '02', en: 'few clouds', ru: 'небольшая облачность' },
  { mean: 17, wind: 8.6, icon: '10', en: 'light rain', ru: 'небольшой дождь' },
  { mean: 18, wind: 6.2, icon: '04', en: 'overcast clouds', ru: 'пасмурно' },
  { mean: 20, wind: 2.3, icon: '01', en: 'clear sky', ru: 'ясно' },
];
const HOURS = [0, 3, 6, 9, 12, 15, 18, 21];

/** The icon and its colour, by the start of the service's icon code. */
const SKIES: readonly (readonly [code: string, drawing: string, colour: string])[] = [
  ['01d', drawings.sunny, '#ffd45e'],
  ['01n', drawings.moon, '#fdf0c2'],
  ['02', drawings.partlySunny, '#fff3c9'],
  ['10', drawings.rainy, '#cfe8fa'],
  ['13', drawings.snow, '#fff'],
];

/** The forecast behind the back end's proxy, and the weather service's icons. */
export const weather: Area = (server) => {
  server.get(`${GUEST}/public/openweather/forecast`, (c) => {
    const language = c.req.query('lang') === 'ru' ? 'ru' : 'en';
    const list = DAYS.flatMap((day, offset) =>
      // The service's forecast begins with the present three hours.
      HOURS.filter((hour) => offset || hour + 3 > new Date().getHours()).map((hour) => ({
        dt_txt: `${lightFormat(addDays(new Date(), offset), 'yyyy-MM-dd')} ${String(hour).padStart(2, '0')}:00:00`,
        // Warmest at 15:00.
        main: { temp: Number((day.mean + 4.2 * Math.cos(((hour - 15) * Math.PI) / 12)).toFixed(2)) },
        weather: [{ icon: day.icon + (hour >= 6 && hour <= 18 ? 'd' : 'n'), description: day[language] }],
        wind: { speed: day.wind },
      })),
    );
    return c.json({ city: { name: brand(c.req.param('property')).name.join(' ') }, list } satisfies Forecast);
  });

  server.get('/backend/outside/weather/img/w/:file', (c) => {
    const [, drawing = drawings.cloudy, colour = '#e6ebef'] = SKIES.find(([code]) => c.req.param('file').startsWith(code)) ?? [];
    const svg = drawing.slice(drawing.indexOf('<svg')).replace('<svg', `<svg width="100" height="100" fill="${colour}"`);
    return c.body(svg, 200, { 'Content-Type': 'image/svg+xml' });
  });
};
