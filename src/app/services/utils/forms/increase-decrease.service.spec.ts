import { TestBed } from '@angular/core/testing';
import { IncreaseDecreaseService } from './increase-decrease.service';

it('counts what a party pays', () => {
  const counter = TestBed.inject(IncreaseDecreaseService);
  counter.increase('adults');
  counter.increase('adults');
  counter.increase('infants');
  const totals = [counter.getTotalPrice('12.50', true), counter.getTotalPrice('12.50'), counter.getTotalPrice('on request', true)];
  expect(totals).toEqual(['37.5', '12.50', '']);
});
