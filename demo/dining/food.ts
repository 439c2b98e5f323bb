/*
 * Holds the in-room dining menus as constants, put together by small builders. Groups of choices
 * such as eggs or toppings are built once and shared by several dishes, so a change to one reaches
 * each dish that uses it. The builders spread their last argument over the defaults, which lets a
 * dish or group override just what differs. Dishes refer to each other by id across menus, as the
 * burger does to the lemonade.
 */
import type { FoodCharGroup, FoodMenu, MenuFood } from '../../src/app/models/in-room-dining/food-menu.ts';

/**
 * Ids follow the position, from 1 for Gluten to 3 for Nuts.
 */
const ALLERGIES = ['Gluten', 'Lactose', 'Nuts'].map((name, i) => ({ id: i + 1, name }));

/**
 * Gives a dish its own allergens by name, together with the full ALLERGIES list, which is the same
 * array for each dish. The result is spread into a dish's options or passed as the options
 * themselves.
 */
const contains = (...names: string[]) => ({ foodAllergens: names.map((name) => ({ name })), foodAllergies: ALLERGIES });

/**
 * Turns a map of names and prices into choices, in the order written. Value ids are the group id
 * times ten plus the position, so Toppings has 30, 31 and 32; an eleventh value would run into the
 * next group's ids. Prices show as soon as one of them isn't zero: Eggs hides them, Side shows
 * "3.00" and "3.50".
 */
const group = (id: number, name: string, prices: Record<string, number>, rest: Partial<FoodCharGroup>): FoodCharGroup => ({
  id,
  name,
  required: false,
  multiValue: false,
  showPrices: Object.values(prices).some(Boolean),
  values: Object.entries(prices).map(([value, price], i) => ({ id: id * 10 + i, name: value, price: price.toFixed(2) })),
  ...rest,
});

const EGGS = group(1, 'Eggs', { Fried: 0, Scrambled: 0, Poached: 0 }, { required: true });
const COOKED = group(2, 'Cooked', { Medium: 0, 'Well done': 0 }, { required: true });
const TOPPINGS = group(3, 'Toppings', { Graviera: 1.5, Bacon: 2, Avocado: 2.5 }, { multiValue: true });
const SIDE = group(4, 'Side', { Fries: 3, 'Green salad': 3.5 }, {});
const MILK = group(5, 'Milk', { 'Whole milk': 0.3, 'Oat milk': 0.5 }, {});

/** `path` is a file name here. */
const food = (id: number, name: string, price: number, description: string, rest: Partial<MenuFood> = {}): MenuFood => ({
  id,
  name,
  price,
  description,
  relatedFood: [],
  foodChar: [],
  foodAllergens: [],
  foodAllergies: [],
  ...rest,
});

/**
 * Several slots make a menu that closes in between, as the grill does from 15:00 to 19:00.
 */
const hours = (...slots: [from: string, to: string][]) => ({ reservationTimeSlots: slots.map(([from, to]) => ({ from, to })) });

/**
 * Dish ids are the category id followed by the position, from 1. The related dishes 51 and 52 are
 * in the drinks menu.
 */
const breakfast: FoodMenu = {
  name: 'Breakfast',
  subtitle: 'Warm bread from seven',
  ...hours(['06:00', '11:30']),
  categories: [
    {
      id: 1,
      name: 'To start the day',
      food: [
        food(11, 'Two eggs on sourdough', 11, 'From the farm up the road.', {
          foodChar: [EGGS, TOPPINGS],
          relatedFood: [51, 52],
          ...contains('Eggs', 'Gluten'),
        }),
        food(12, 'Pancakes with berries', 9, 'With thyme honey.', { path: 'breakfast-fruit.jpg', ...contains('Gluten', 'Milk') }),
      ],
    },
  ],
};

/**
 * Has no time slots; allDayOpen stands in their place.
 */
const allDay: FoodMenu = {
  name: 'All day',
  subtitle: 'Whenever you are hungry',
  allDayOpen: true,
  categories: [
    {
      id: 2,
      name: 'Salads and sandwiches',
      food: [
        food(21, 'Village salad', 12, 'Tomatoes from our garden, feta and capers.', contains('Milk')),
        food(22, 'Island burger', 18, 'Beef, grilled onion and tomato jam in a brioche.', {
          foodChar: [COOKED, TOPPINGS, SIDE],
          relatedFood: [52, 61],
          ...contains('Gluten', 'Eggs', 'Sesame'),
        }),
        food(23, 'Lemon pie', 7.5, 'Baked every morning; three at most, so that it lasts.', {
          limitPerOrder: 3,
          ...contains('Gluten', 'Eggs'),
        }),
      ],
    },
    {
      id: 3,
      name: 'For children',
      food: [
        food(31, 'Pasta with tomato sauce', 8, 'No green bits, promised.', contains('Gluten')),
        food(32, 'Fruit plate', 0, 'On the house, one with each order.', { hidePrice: true, limitPerOrder: 1 }),
      ],
    },
  ],
};

const grill: FoodMenu = {
  name: 'From the grill',
  subtitle: 'Lunch and dinner',
  ...hours(['12:00', '15:00'], ['19:00', '22:30']),
  categories: [
    {
      id: 4,
      name: 'Fish and meat',
      food: [
        food(41, 'Grilled sea bream', 28, 'Over vine wood, with lemon and wild greens.', {
          path: 'dish-grilled-fish.jpg',
          foodChar: [SIDE],
          relatedFood: [61],
          ...contains('Fish'),
        }),
        food(42, 'Lamb chops', 26, 'With oregano and smoked aubergine.', { foodChar: [COOKED, SIDE] }),
      ],
    },
  ],
};

const drinks: FoodMenu = {
  name: 'Drinks',
  subtitle: 'Hot, cold and from the cellar',
  allDayOpen: true,
  categories: [
    {
      id: 5,
      name: 'Coffee and soft drinks',
      food: [
        food(51, 'Coffee', 4, 'Roasted in the harbour town.', { foodChar: [MILK] }),
        food(52, 'Lemonade', 4.5, 'Pressed here, with mint.', { path: 'drink-lemonade.jpg' }),
      ],
    },
    {
      id: 6,
      name: 'Wine',
      food: [food(61, 'Rosé from the hills', 32, 'A chilled bottle from the family winery.')],
    },
  ],
};

/** Breakfast and the grill never serve at the same time, so that one menu is always closed. */
export const foodMenus: readonly FoodMenu[] = [breakfast, allDay, grill, drinks];
