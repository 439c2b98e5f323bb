import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { IncreaseDecreaseService } from './increase-decrease.service';

it('counts what a party pays', () => {
  TestBed.configureTestingModule({ providers: [provideRouter([])] });
  const counter = TestBed.inject(IncreaseDecreaseService);
  counter.increase('adults');
  counter.increase('adults');
  counter.increase('infants');
  const totals = [counter.getTotalPrice('12.50', true), counter.getTotalPrice('12.50'), counter.getTotalPrice('on request', true)];
  expect(totals).toEqual(['37.5', '12.50', '']);
});
