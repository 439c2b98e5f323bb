import { Component, computed, inject, signal } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { Preferences } from '../../../models/preferences';
import { isAccepted, messageIn, RefusedLookUp } from '../../../models/result-envelope';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectEntry } from '../../../services/utils/view/entries';
import { wishTabs } from './wishes';

/** The guest's preferences for every stay: room, allergies, food and drinks. */
@Component({
  selector: 'app-preferences',
  imports: [
    IonButton,
    IonCheckbox,
    IonContent,
    IonFooter,
    IonSegment,
    IonSegmentButton,
    IonTextarea,
    LoadStateComponent,
    PageHeaderComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './preferences.page.html',
  styleUrl: './preferences.page.css',
})
export class PreferencesPage {
  private readonly sender = inject(SenderService);
  private readonly users = inject(UserService);

  private readonly guest = toSignal(this.users.userInfo, { requireSync: true });
  protected readonly stored = rxResource({
    params: () => this.guest()?.customerId,
    stream: () =>
      this.users.preferencesGet().pipe(
        map((reply) => {
          if (isAccepted(reply)) return reply.result;
          throw new RefusedLookUp(messageIn(reply));
        }),
      ),
  });
  private readonly edits = injectEntry<Preferences>('edits', {});
  /** The stored preferences with the guest's edits. Nothing is sent until they have loaded, as that would wipe them. */
  protected readonly record = computed(() => (this.stored.hasValue() ? { ...this.stored.value(), ...this.edits() } : undefined));
  protected readonly note = computed(() => String(this.record()?.allergies_other ?? ''));
  protected readonly failure = computed(() => {
    const cause = this.stored.error()?.cause;
    return typeof cause === 'string' ? cause : undefined;
  });

  protected readonly tabs = wishTabs;
  protected readonly tab = signal<string | number | undefined>('room');
  protected readonly sections = computed(() => wishTabs.find(({ value }) => value === this.tab())?.sections ?? []);
  protected readonly sending = this.sender.sending;

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Preferences);
  }

  protected change(key: string, value: boolean | string): void {
    this.edits.update((edits) => ({ ...edits, [key]: value }));
  }

  protected submit(): void {
    const record = this.record();
    if (record) this.sender.send(this.users.preferencesSet(record), undefined, { ok: 'stay' });
  }
}
