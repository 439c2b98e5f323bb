import { recordsOf, textOf } from '../../../models/records';
import type { BikeCatalogueReply, BikeCharacteristic, BikeRecord, ChosenCharacteristic } from '../../../models/shops/bike';

/** The bikes of the catalogue's first category. A characteristic without values is dropped, as nobody could choose from it. */
export const bikesOf = (reply: BikeCatalogueReply | null): BikeRecord[] =>
  recordsOf(reply?.result?.[0]?.categories?.[0]?.ShoppingCart)
    .filter(({ id }) => textOf(id))
    .map(({ id, name, path, price, description, ShoppingCartChar }) => ({
      id,
      name: textOf(name),
      path,
      price,
      description,
      shoppingCartChar: recordsOf(ShoppingCartChar).filter(({ values }) => Array.isArray(values) && values.length),
    }));

/** The choices after a tick or an untick. Characteristics and values stay in the order in which they were ticked. */
export const withTick = (
  chosen: readonly ChosenCharacteristic[],
  { id, name }: BikeCharacteristic,
  value: string,
  isTicked: boolean,
): readonly ChosenCharacteristic[] =>
  (chosen.some((entry) => entry.id === id) ? chosen : [...chosen, { id, name, values: [] }])
    .map((entry) =>
      entry.id === id ? { ...entry, values: [...entry.values.filter((other) => other !== value), ...(isTicked ? [value] : [])] } : entry,
    )
    .filter(({ values }) => values.length);

/** What is wrong with the first characteristic whose rule the choices break. */
export const validateCharacteristics = (
  offered: readonly BikeCharacteristic[],
  chosen: readonly ChosenCharacteristic[],
): 'missing' | 'tooMany' | undefined => {
  for (const { id, required, multiValue } of offered) {
    const ticks = chosen.find((entry) => entry.id === id)?.values.length ?? 0;
    if (required && !ticks) return 'missing';
    if (!multiValue && ticks > 1) return 'tooMany';
  }
  return undefined;
};
