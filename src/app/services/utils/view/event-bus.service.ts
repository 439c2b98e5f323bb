import { Service } from '@angular/core';
import { filter, Subject, Subscription } from 'rxjs';

export enum Events {
  BookingPaymentCompleted,
}

export class EmitEvent<T = unknown> {
  constructor(
    readonly name: Events,
    readonly value?: T,
  ) {}
}

/** Carries events between components of one screen; listeners run before `emit` returns, in the order in which they subscribed. */
@Service()
export class EventBusService {
  private readonly events = new Subject<EmitEvent>();

  emit(event: EmitEvent): void {
    this.events.next(event);
  }

  on<T>(name: Events, action: (value: T) => void): Subscription {
    return this.events.pipe(filter((event) => event.name === name)).subscribe((event) => action(event.value as T));
  }
}
