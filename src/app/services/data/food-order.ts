import { inject, signal } from '@angular/core';
import { type FoodCategory, type FoodMenu, type FoodPlace, foodsOf, type MenuFood } from '../../models/in-room-dining/food-menu';
import type { OrderDetails, OrderLine } from '../../models/in-room-dining/order.request';
import type { NumberOrText } from '../../models/number-or-text';
import { SessionState } from '../utils/session/session-state.service';
import { Cart } from './cart';

const inAnyOrder = (items: readonly unknown[]): string[] => items.map((item) => JSON.stringify(item)).sort();

/** Equal for lines with the same comment, allergies and extras, in whatever order the guest has ticked them. */
export const choiceOf = ({ comments, foodAllergies, foodchar }: OrderLine): string =>
  JSON.stringify([
    comments ?? '',
    inAnyOrder(foodAllergies.map(({ id }) => id)),
    inAnyOrder(foodchar.map(({ id, values }) => [id, inAnyOrder(values)])),
  ]);

/** A food order in the making: its details, its cart, and what the guest is looking at. */
export abstract class FoodOrder extends Cart<OrderLine> {
  readonly finalOrder = this.lines;
  readonly details = signal<OrderDetails | undefined>(undefined);
  readonly menu = signal<readonly FoodMenu[]>([]);
  readonly selectedMenu = signal<FoodMenu | undefined>(undefined);
  readonly selectedCategory = signal<FoodCategory | undefined>(undefined);
  readonly selectedFood = signal<MenuFood | undefined>(undefined);
  /** Kept apart from the selection, so that the screens below it stay as the guest has left them. */
  readonly relatedFood = signal<FoodPlace | undefined>(undefined);
  /** The ids of foods from closed menus, into which a banner or a related food may lead. Whether they can be had is for the kitchen to say. */
  readonly leftToKitchen = new Set<NumberOrText>();
  private outlivesStart = false;

  constructor() {
    super({ units: ({ quantity }) => quantity, withUnits: (line, quantity) => ({ ...line, quantity }), choice: choiceOf });
    inject(SessionState).ofLogin(() => this.keepCart());
  }

  /** Lets the cart outlive the first screen once, where the guest chooses another time for it. */
  keepCart(): void {
    this.outlivesStart = !!this.lines().length;
  }

  /** Empties the cart, since the first screen begins a new order. */
  enter(): void {
    if (!this.outlivesStart) this.resetCart();
  }

  begin(details: OrderDetails): void {
    if (!this.outlivesStart || this.details()?.facilityId !== details.facilityId) this.resetCart();
    this.outlivesStart = false;
    this.forgetMenu();
    this.details.set(details);
  }

  override resetCart(): void {
    super.resetCart();
    this.leftToKitchen.clear();
    this.outlivesStart = false;
  }

  /** Takes from the cart what no menu lists, except for what is left to the kitchen, and returns those lines. */
  dropMissing(menus: readonly FoodMenu[]): readonly OrderLine[] {
    const ids = [...foodsOf(menus).map(({ food }) => food.id), ...this.leftToKitchen];
    const missing = this.lines().filter(({ id }) => !ids.includes(id));
    if (missing.length) this.setLines(this.lines().filter((line) => !missing.includes(line)));
    return missing;
  }

  /** Empties the cart. The details get a new identity, on which the menus are fetched again. */
  startOver(): void {
    this.resetCart();
    this.details.update((details) => details && { ...details });
  }

  /** Stores a copy, so that a food screen that is still on the stack starts afresh for the same food too. */
  selectFood(food: MenuFood): void {
    this.selectedFood.set({ ...food });
  }

  /** Adds units to the line with the same choices, or takes them off it. */
  changeQuantity(line: OrderLine, by: number): void {
    this.change(line, by);
  }

  protected override forget(): void {
    super.forget();
    this.forgetMenu();
    this.details.set(undefined);
  }

  private forgetMenu(): void {
    this.menu.set([]);
    for (const held of [this.selectedMenu, this.selectedCategory, this.selectedFood, this.relatedFood]) held.set(undefined);
  }
}
