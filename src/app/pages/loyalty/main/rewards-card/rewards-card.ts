import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { checkmark } from 'ionicons/icons';
import type { Observable } from 'rxjs';
import { RichTextComponent } from '../../../../components/content/rich-text/rich-text.component';
import { scheme } from '../../scheme';
import { benefitTable } from './benefit-table';

const PARAGRAPHS = ['rewardsCardText1', 'rewardsCardText2', 'rewardsCardText3', 'rewardsCardText4', 'rewardsCardText5'];

/** What the scheme offers: those of its texts that the property has, and the benefits by tier. */
@Component({
  selector: 'app-rewards-card',
  imports: [IonIcon, RichTextComponent, TranslatePipe],
  templateUrl: './rewards-card.html',
  styleUrl: './rewards-card.css',
})
export class RewardsCard {
  protected readonly texts = toSignal(inject(TranslateService).stream('loyalty') as Observable<Readonly<Partial<Record<string, string>>>>);
  protected readonly paragraphs = computed(() => PARAGRAPHS.map((name) => this.texts()?.[name]).filter(Boolean));
  protected readonly table = benefitTable(scheme);
  protected readonly hasFootnote = scheme.showRewardsAsterisk;
  protected readonly checkmark = checkmark;
}
