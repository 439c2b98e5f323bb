import { addDays } from 'date-fns';
import { settings } from '../../../../environments/settings';
import { recordsOf, textOf } from '../../../models/records';
import type { Forecast, ForecastEntry } from '../../../models/weather';
import { dayText } from '../../../services/utils/format/days';

/** One row of the forecast. It describes today by its current entry, and the other days by their warmest. */
export interface WeatherDay {
  /** Days from today. */
  readonly offset: number;
  readonly date: Date;
  readonly temperature: string;
  readonly range: string;
  readonly description: string;
  readonly icon?: string;
  /** In km/h. */
  readonly wind?: number;
}

const KMH_PER_METRE_PER_SECOND = 3.6;

const temperatureOf = ({ main }: ForecastEntry): number => main?.temp ?? NaN;

/** Times count as written, whatever the time zone. */
const hourOf = (entry?: ForecastEntry): number => parseInt(textOf(entry?.dt_txt).slice(11, 13), 10);

/** Rounds halves away from zero. */
const degrees = (temperature: number): string => `${Math.sign(temperature) * Math.round(Math.abs(temperature))}°`;

/** The entry that ends the interval in which the hour lies; none does while the hour is an entry's own. */
const currentEntry = (entries: readonly ForecastEntry[], hour: number): ForecastEntry | undefined =>
  entries.findLast((entry, i) => hourOf(entries[i - 1]) < hour && hour < hourOf(entry)) ?? entries[0];

/** Today and the four following days; a day without entries is left out. */
export const fiveDays = (forecast: Forecast | null, now: Date): WeatherDay[] =>
  [0, 1, 2, 3, 4].flatMap((offset) => {
    const date = addDays(now, offset);
    const entries = recordsOf(forecast?.list).filter(
      (entry) => textOf(entry.dt_txt).startsWith(dayText(date)) && Number.isFinite(temperatureOf(entry)),
    );
    const temperatures = entries.map(temperatureOf);
    const [min, max] = [Math.min(...temperatures), Math.max(...temperatures)];
    const entry = offset ? entries[temperatures.indexOf(max)] : currentEntry(entries, now.getHours());
    if (!entry) return [];

    const [sky] = recordsOf(entry.weather);
    const speed = entry.wind?.speed;
    return {
      offset,
      date,
      temperature: degrees(temperatureOf(entry)),
      range: `${degrees(min)} - ${degrees(max)}`,
      description: textOf(sky?.description),
      icon: sky?.icon && `${settings.weatherIcons}img/w/${encodeURIComponent(sky.icon)}.png`,
      wind: typeof speed === 'number' ? Math.round(speed * KMH_PER_METRE_PER_SECOND) : undefined,
    };
  });
