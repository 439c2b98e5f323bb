import { inject, type WritableSignal } from '@angular/core';
import { lastMinuteOf } from '../../../components/food-order/order-rules';
import { AlertService, type Route } from '../../../services/utils/dialogs/alert.service';
import { hasPassed } from '../../../services/utils/format/property-time';
import { injectTexts } from '../../../services/utils/language/texts';
import { onEnter } from '../../../services/utils/routing/current-page';
import { injectEntry } from '../../../services/utils/view/entries';

/**
 * The time that the guest picks on the first screen; empty before that, and when the guest returns after it or after the slot that begins
 * then. Call it in an injection context.
 */
export const injectPickedTime = (slotMinutes?: number): WritableSignal<string> => {
  const picked = injectEntry('time', '');
  onEnter(() => {
    if (hasPassed(lastMinuteOf(picked(), slotMinutes))) picked.set('');
  });
  return picked;
};

/**
 * Returns a function that asks the guest to choose again if the time that an order is wanted for has passed, or its slot, and returns whether it has.
 * Call it in an injection context.
 */
export const injectRefusePassed = (): ((time: string, slotMinutes?: number, pathToNavigateAfter?: Route) => boolean) => {
  const [alerts, text] = [inject(AlertService), injectTexts()];
  return (time, slotMinutes, pathToNavigateAfter) => {
    const isOver = hasPassed(lastMinuteOf(time, slotMinutes));
    if (isOver) alerts.presentAlertMessage(text('dining.selectDayAndTime'), text('general.timePassed'), pathToNavigateAfter);
    return isOver;
  };
};
