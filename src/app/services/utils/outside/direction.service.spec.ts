/*
 * Runs the direction service with a stubbed sheet and a spied window.open, then compares the
 * addresses that reach the spy. The first test captures the sheet's buttons and calls their
 * handlers itself; the second needs no sheet and varies only the platform.
 */
import { TestBed } from '@angular/core/testing';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { Platform } from '@ionic/angular/platform';
import type { ActionSheetButton } from '@ionic/core';
import { provideTranslateService } from '@ngx-translate/core';
import { ZelmarService } from '../page-tree/zelmar.service';
import { DirectionService } from './direction.service';

it('the way to a place begins where each map app looks for it', async () => {
  let buttons: ActionSheetButton[] = [];
  const create = (options: { readonly buttons: ActionSheetButton[] }) => {
    buttons = options.buttons;
    return Promise.resolve({ present: () => Promise.resolve(), onWillDismiss: () => Promise.resolve() });
  };
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: ActionSheetController, useValue: { create } },
      { provide: ZelmarService, useValue: {} },
    ],
  });
  await TestBed.inject(DirectionService).presentActionSheet({ lat: 37.5, lon: 23.25 }, { lat: 35.1, lon: 24 });
  // The close button has no handler, hence the optional call. The Apple link puts daddr first and
  // the Google link saddr, so the expected strings hold the same two places in opposite order.
  buttons.forEach(({ handler }) => void handler?.());
  expect(open.mock.calls.map(([url]) => url)).toEqual([
    'https://maps.apple.com/?daddr=35.1,24&saddr=37.5,23.25',
    'https://www.google.com/maps?saddr=37.5,23.25&daddr=35.1,24',
  ]);
  open.mockRestore();
});

// Only the geo link carries the name, with "Fish & chips" encoded as Fish%20%26%20chips; the maps
// link has the coordinates alone.
it.each([
  ['ios', 'maps://?q=35.1,-24'],
  ['android', 'geo:0,0?q=35.1,-24(Fish%20%26%20chips)'],
])('on %s the phone’s own map app opens %s', (system, link) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: Platform, useValue: { is: (name: string) => name === system } },
      { provide: ZelmarService, useValue: {} },
    ],
  });
  TestBed.inject(DirectionService).openMapsApp([35.1, -24], 'Fish & chips');
  expect(open.mock.calls.map(([url]) => url)).toEqual([link]);
  open.mockRestore();
});
