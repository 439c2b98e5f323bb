import { brand } from './brand.ts';
import { turn } from './colour.ts';
import { diceOf } from './dice.ts';

/** Colours of a scene at one time of the day. */
export interface Colours {
  /** Sky, from above to the horizon. */
  readonly zenith: string;
  readonly sky: string;
  readonly horizon: string;
  readonly sun: string;
  /** What distance fades into. */
  readonly haze: string;
  /** Water, far and near. */
  readonly far: string;
  readonly deep: string;
  readonly pool: string;
  readonly hill: string;
  readonly leaf: string;
  readonly sand: string;
  readonly stone: string;
  /** Walls and cloth, in the light and in the shade. */
  readonly wall: string;
  readonly shade: string;
  readonly wood: string;
  readonly dark: string;
  readonly lamp: string;
  /** Whether stars and lamps show. */
  readonly night: boolean;
  /** The property's own two colours, for parasols, cushions and the like. */
  readonly accent: string;
  readonly second: string;
}

type Light = Omit<Colours, 'accent' | 'second' | 'night'>;
export type Time = 'morning' | 'noon' | 'golden' | 'sunset' | 'dusk';

const LIGHTS: Record<Time, Light> = {
  morning: {
    zenith: '#6db3dc',
    sky: '#aed9e8',
    horizon: '#f6e6d2',
    sun: '#fff3da',
    haze: '#dde6e3',
    far: '#a5cbcd',
    deep: '#2c6f80',
    pool: '#5fb9bd',
    hill: '#7d9a80',
    leaf: '#47705a',
    sand: '#e3cfae',
    stone: '#cfc4b2',
    wall: '#f6efe3',
    shade: '#b7bcbd',
    wood: '#a07d5e',
    dark: '#20383f',
    lamp: '#ffdfa6',
  },
  noon: {
    zenith: '#2f95d6',
    sky: '#84cbee',
    horizon: '#e4f0ec',
    sun: '#fffbea',
    haze: '#cfe3e6',
    far: '#6db9c6',
    deep: '#0f7c9e',
    pool: '#4bbcc6',
    hill: '#6d9a78',
    leaf: '#3a7353',
    sand: '#ecd9b6',
    stone: '#d8cebd',
    wall: '#faf6ee',
    shade: '#aebcc6',
    wood: '#a98460',
    dark: '#17343f',
    lamp: '#ffe6b8',
  },
  golden: {
    zenith: '#6c9cc0',
    sky: '#e9c8ab',
    horizon: '#ffdba0',
    sun: '#fff0c8',
    haze: '#ecd3ae',
    far: '#e6c9a0',
    deep: '#2b7d92',
    pool: '#62b3b3',
    hill: '#93936a',
    leaf: '#55693f',
    sand: '#e3c194',
    stone: '#d0b592',
    wall: '#fae8ca',
    shade: '#b49f96',
    wood: '#9b6f4c',
    dark: '#2b3233',
    lamp: '#ffd58a',
  },
  sunset: {
    zenith: '#6fa3c7',
    sky: '#f7b08c',
    horizon: '#ffd58f',
    sun: '#ffe6b5',
    haze: '#f2b596',
    far: '#f5b58a',
    deep: '#2f6f8a',
    pool: '#6fb3bd',
    hill: '#9a7a6c',
    leaf: '#40594a',
    sand: '#cf9f82',
    stone: '#b78c7b',
    wall: '#f3cfae',
    shade: '#9a7c86',
    wood: '#81553f',
    dark: '#262a3b',
    lamp: '#ffcf80',
  },
  dusk: {
    zenith: '#1f2c50',
    sky: '#56588a',
    horizon: '#e3a08c',
    sun: '#ffdcb0',
    haze: '#7f7396',
    far: '#8d7c99',
    deep: '#202f52',
    pool: '#4f8fa6',
    hill: '#4a4a69',
    leaf: '#2b3c48',
    sand: '#8d7782',
    stone: '#7c6f80',
    wall: '#a9a0b3',
    shade: '#5f6085',
    wood: '#5d4544',
    dark: '#141b30',
    lamp: '#ffcb7a',
  },
};

/** A property's own view of the day: its light leans a little to one side, and two colours recur in all its pictures. */
export const coloursOf = (property: string, time: Time): Colours => {
  const dice = diceOf(property);
  const { primary, secondary } = brand(property);
  const [degrees, strength] = [dice.between(-9, 9), dice.between(0.85, 1.12)];
  const own = Object.fromEntries(Object.entries(LIGHTS[time]).map(([name, hex]) => [name, turn(hex, degrees, strength)]));
  const night = time === 'dusk';
  return { ...(own as unknown as Light), accent: primary, second: secondary, night };
};
