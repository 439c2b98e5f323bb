/*
 * Chooses a scene and its times of day from the name of a picture file. Two word lists turn parts
 * of the name into a scene key and a time. A name that matches no scene falls back to the sea, and
 * one that names no time takes the times its scene lists.
 */
import type { Scene } from '../art.ts';
import type { Time } from '../light.ts';
import { meanings } from '../words.ts';
import { beach, coast, lido, resort, road, tennis } from './above.ts';
import { bicycle } from './bicycle.ts';
import { drink, hammam, oils, reef, spa, stones } from './close.ts';
import { fields, garden, golf, village, windmills } from './land.ts';
import { library, lobby, luggage, pier, pool, room, terrace, tools } from './places.ts';
import { palms, sea } from './sea.ts';
import { breakfast, dish, sushi } from './table.ts';

/**
 * With satisfies, every entry is checked to be a Scene while the exact keys are kept, so the
 * lookup in sceneOf is checked against them. A new scene also needs words in the list below, under
 * the same key, before a name can lead to it.
 */
const scenes = {
  beach,
  bicycle,
  breakfast,
  coast,
  dish,
  drink,
  fields,
  garden,
  golf,
  hammam,
  library,
  lido,
  lobby,
  luggage,
  oils,
  palms,
  pier,
  pool,
  reef,
  resort,
  road,
  room,
  sea,
  spa,
  stones,
  sushi,
  tennis,
  terrace,
  tools,
  village,
  windmills,
} satisfies Record<string, Scene>;

/** Of words that a name holds, the longer one decides; so what merely says where something is goes by its first letters. */
export const speaksOf = meanings({
  golf: 'golf golf-cliff golf-meadow golf-olive',
  pier: 'pier yoga jetty sunr',
  spa: 'spa towel laundry linen',
  stones: 'massage spa-salt',
  oils: 'massage-oil face-care',
  pool: 'pool',
  beach: 'beach palm kids umbrella',
  lido: 'quiet water',
  hammam: 'hammam sauna steam',
  terrace: 'rest ter table music evening anniversary entertainment event offer',
  palms: 'suns photo seaside',
  dish: 'dish dining food eat taste menu',
  sushi: 'sushi kumo',
  breakfast: 'breakfast coffee cafe fruit',
  drink: 'bar drink wine cocktail',
  room: 'room bed suite book stay',
  library: 'library',
  luggage: 'luggage',
  tools: 'tools',
  lobby: 'lobby reception service key hospital',
  village: 'village harbour town city facade around church cities museum culture historic market shop monument monaster',
  fields: 'vineyard hill meadow natur walk viewpoint field',
  garden: 'gard olive flower path attraction',
  windmills: 'windmill mill sight',
  coast: 'cove cliff rock isl',
  road: 'road car drive coast taxi transport',
  resort: 'resort above map hotel',
  bicycle: 'bicycle bike',
  tennis: 'tennis court- sport',
  reef: 'reef diving dive snorkel',
  sea: 'sea sail boat bay sky',
});

/** The scene that a file's name speaks of. */
export const sceneOf = (file: string): Scene => scenes[speaksOf(file) ?? 'sea'];

/**
 * Independent of the scene words: the two lists are searched separately, so one name can settle
 * both.
 */
const timeOf = meanings<Time>({
  morning: 'morning dawn sunrise',
  noon: 'noon',
  golden: 'golden',
  sunset: 'sunset',
  dusk: 'dusk night stars',
});

/** The time of day that a file's name speaks of, or else those that suit its scene. */
export const timesOf = (file: string, { times }: Scene): Scene['times'] => {
  // A named time replaces the scene's own list, even if that list lacks it: a dusk hammam gets
  // only dusk, though the scene itself offers only golden.
  const time = timeOf(file);
  return time ? [time] : times;
};
