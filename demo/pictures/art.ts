import { diceOf, type Dice } from './dice.ts';
import { coloursOf, type Colours, type Time } from './light.ts';

export const WIDTH = 1200;
export const HEIGHT = 900;

/** A colour, or a colour with its opacity. */
export type Stop = string | readonly [colour: string, opacity: number];

/** What a scene draws with: its colours, its luck and the fills it has mixed. */
export interface Art extends Dice {
  readonly c: Colours;
  /** A fill that runs from top to bottom. */
  down: (...stops: Stop[]) => string;
  /** A fill that runs from left to right. */
  across: (...stops: Stop[]) => string;
  /** A round fill from its middle outwards. */
  glow: (...stops: Stop[]) => string;
  /** Draws a shape that is used many times; gives its address. */
  stamp: (name: string, shape: () => string) => string;
  /** Everything that the fills and stamps need in the picture. */
  defs: () => string;
}

export interface Scene {
  /** Times of the day that suit it. */
  readonly times: readonly [Time, ...Time[]];
  readonly draw: (art: Art) => string;
}

const stopOf = (stop: Stop, at: number): string => {
  const [colour, opacity] = typeof stop === 'string' ? [stop, 1] : stop;
  return `<stop offset="${at}" stop-color="${colour}"${opacity < 1 ? ` stop-opacity="${opacity}"` : ''}/>`;
};

export const artOf = (property: string, file: string, times: Scene['times']): Art => {
  const dice = diceOf(`${property}/${file}`);
  const defs = new Map<string, string>();
  const fill = (element: string, direction: string, stops: readonly Stop[]): string => {
    const inner = stops.map((stop, i) => stopOf(stop, i / (stops.length - 1))).join('');
    const key = direction + inner;
    const id = defs.has(key) ? [...defs.keys()].indexOf(key) : defs.size;
    defs.set(key, `<${element} id="f${id}"${direction}>${inner}</${element}>`);
    return `url(#f${id})`;
  };
  return {
    ...dice,
    c: coloursOf(property, dice.pick(times)),
    down: (...stops) => fill('linearGradient', ' x2="0" y2="1"', stops),
    across: (...stops) => fill('linearGradient', '', stops),
    glow: (...stops) => fill('radialGradient', '', stops),
    stamp: (name, shape) => {
      if (!defs.has(name)) defs.set(name, `<g id="${name}">${shape()}</g>`);
      return `#${name}`;
    },
    defs: () => [...defs.values()].join(''),
  };
};
