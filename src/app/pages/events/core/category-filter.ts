import { computed, inject, linkedSignal, type Signal } from '@angular/core';
import { Router } from '@angular/router';
import { ActionSheetController } from '@ionic/angular/action-sheet-controller';
import { injectTexts } from '../../../services/utils/language/texts';
import { closeWithPage } from '../../../services/utils/routing/browser-steps';
import type { HotelEvent } from './hotel-event';

/** Narrows a day's events to the category that the guest picks from a sheet. Create it in an injection context. */
export class CategoryFilter {
  private readonly router = inject(Router);
  private readonly sheets = inject(ActionSheetController);
  private readonly text = injectTexts();
  private isOpen = false;

  readonly categories = computed(() => [...new Set(this.events().map(({ categoryName }) => categoryName))].filter(Boolean));
  /** Another list of events starts without a choice. */
  readonly category = linkedSignal({ source: () => this.events(), computation: () => '' });
  readonly filterByCategory = computed(() => this.events().filter(({ categoryName }) => [categoryName, ''].includes(this.category())));

  constructor(private readonly events: Signal<readonly HotelEvent[]>) {}

  async presentActionSheet(): Promise<void> {
    if (this.isOpen) return;
    this.isOpen = true;
    const choice = (text: string, category: string) => ({ text, handler: () => this.category.set(category) });
    const sheet = await this.sheets.create({
      header: this.text('EventsTitle'),
      buttons: [
        { text: this.text('Cancel'), role: 'cancel' },
        ...this.categories().map((name) => ({ ...choice(name, name), role: name === this.category() ? 'selected' : undefined })),
        choice(this.text('Clear'), ''),
      ],
    });
    closeWithPage(sheet, this.router);
    void sheet.onWillDismiss().then(() => (this.isOpen = false));
    await sheet.present();
  }
}
