import { TestBed } from '@angular/core/testing';
import type { BikeRecord } from '../../models/shops/bike';
import { hotelSettings } from '../utils/session/hotel-settings';
import { SessionState } from '../utils/session/session-state.service';
import { CustomizeShoppingCartService } from './customize-shopping-cart.service';
import { ShoppingCartService } from './shopping-cart.service';

describe('the bike cart', () => {
  const ticked = (...values: string[]) => [{ id: 1, name: 'Extras', values }];
  const bike: BikeRecord = { id: 7, name: 'City', price: '12.50', shoppingCartChar: ticked('Child seat', 'Lights') };
  const otherwise = { ...bike, shoppingCartChar: ticked('Lights') };

  it('has a line for each bike and choice', () => {
    const cart = TestBed.inject(ShoppingCartService);
    cart.addToShoppingCart(bike);
    cart.addToShoppingCart(otherwise);
    cart.addToShoppingCart({ ...bike, shoppingCartChar: ticked('Lights', 'Child seat') });
    cart.addToShoppingCart({ id: 8, name: 'Tandem', price: 3 });

    expect(cart.getShoppingCart().bikes.map(({ id, count }) => [id, count])).toEqual([[7, 2], [7, 1], [8, 1]]); // prettier-ignore
    expect(cart.getNoOfItemsInShoppingCart()).toBe(4);
    expect(cart.calculateTotalPrice()).toBe(40.5);
  });

  it('loses a line with its last unit, and is empty for the next guest', () => {
    const cart = TestBed.inject(ShoppingCartService);
    cart.addToShoppingCart(bike);
    cart.addToShoppingCart(bike);
    cart.addToLikeBike(bike);
    expect(cart.removeFromShoppingCart(bike).count).toBe(1);
    expect(cart.removeFromShoppingCart(bike).count).toBe(0);
    expect(cart.getShoppingCart().bikes).toEqual([]);
    expect(cart.noOfCartItems()).toBeNull();

    cart.addToShoppingCart(bike);
    TestBed.inject(SessionState).guestLeft();
    expect(cart.noOfCartItems()).toBeNull();
    expect(cart.isLikedBike(bike)).toBe(false);
  });

  it.each<[string, (cart: ShoppingCartService, session: SessionState) => void]>([
    ['the last unit goes', (cart) => cart.removeFromShoppingCart(bike)],
    ['it is emptied', (cart) => cart.resetCart()],
    ['the guest leaves', (_cart, session) => session.guestLeft()],
    ['the property changes', (_cart, session) => session.propertyLeft()],
  ])('keeps what is entered for the order until %s', (_when, end) => {
    const cart = TestBed.inject(ShoppingCartService);
    for (const line of [bike, otherwise]) cart.addToShoppingCart(line);
    cart.entries.set({ roomNumber: '214' });
    cart.removeFromShoppingCart(otherwise);
    expect(cart.entries()).toEqual({ roomNumber: '214' });
    end(cart, TestBed.inject(SessionState));
    cart.addToShoppingCart(bike);
    expect(cart.entries()).toEqual({});
  });
});

describe('the cart of extras', () => {
  it('keeps each wish, and adds the charge of the order once', () => {
    const cart = TestBed.inject(CustomizeShoppingCartService);
    const flowers = { id: 3, name: 'Flowers', price: 10, quantity: 1 };
    cart.addToShoppingCart({ ...flowers, quantity: 5 });
    cart.addBulkItemsToShoppingCart({ ...flowers, quantity: 3, comments: 'Red ones' });
    cart.addBulkItemsToShoppingCart({ ...flowers, quantity: 2, comments: 'Red ones' });
    hotelSettings.set({ roomServiceChargePrice: '2.5' });

    expect(cart.getFinalOrder()).toEqual({ order: [flowers, { ...flowers, quantity: 5, comments: 'Red ones' }] });
    expect([cart.calculateTotalPrice(), cart.calculateGrandTotal()]).toEqual([60, 62.5]);
    hotelSettings.set(null);
    expect(cart.calculateGrandTotal()).toBe(60);
  });
});
