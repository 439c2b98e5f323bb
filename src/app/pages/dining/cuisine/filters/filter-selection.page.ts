/*
 * Shows the tags of one group as checkboxes and writes each change straight into the search signal
 * that the dining pages share. The names come from the groups kept in session storage, the ticks
 * from that signal, so the page holds no selection of its own. The back arrow and the button
 * therefore do the same thing: they close the page, with nothing left to save.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { PageHeaderComponent } from '../../../../components/page/page-header/page-header.component';
import { ReservationsService } from '../../../../services/api/reservations.service';
import { Modal } from '../../../../services/utils/dialogs/modal.service';
import { storedTagGroups, tickedIn, toggleTag } from '../tags';

/** The tags of one group. Every tick goes into the search at once. */
@Component({
  selector: 'app-filter-selection',
  imports: [IonButton, IonCheckbox, IonContent, IonFooter, PageHeaderComponent],
  template: `
    <app-page-header [title]="key()" [back]="onBackToFilters" [home]="false" />
    <ion-content class="ion-padding">
      @for (tag of tags(); track $index) {
        <ion-checkbox
          class="entry"
          labelPlacement="end"
          justify="start"
          [checked]="ticked().includes(tag.tagId)"
          (ionChange)="onChangeCheckBox(tag.tagId)"
          >{{ tag.name }}</ion-checkbox
        >
      }
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" (click)="onBackToFilters()">APPLY FILTERS</ion-button>
    </ion-footer>
  `,
  styleUrls: ['../cuisine.css', './filters.css'],
})
export class FilterSelectionPage extends Modal<void> {
  /** The group's name. */
  readonly key = input.required<string>();

  private readonly store = inject(ReservationsService).cuisineFiltersData;

  protected readonly tags = computed(() => storedTagGroups()[this.key()]);
  protected readonly ticked = computed(() => tickedIn(this.store(), this.key()));

  protected readonly onBackToFilters = (): void => void this.close();

  protected onChangeCheckBox(tagId: number): void {
    // With 4 and 7 ticked, a change of 7 leaves [4], and another puts it back at the end as [4,
    // 7]. A null search becomes one that holds just the tags.
    this.store.update((search) => toggleTag(search, this.key(), tagId));
  }
}
