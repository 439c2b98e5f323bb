import { Component, computed, effect, inject, untracked } from '@angular/core';
import { rxResource, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { injectShowErrors } from '../../../components/fields/show-errors';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { CheckInQuestion } from '../../../models/check-in/questionnaire';
import { recordsOf, textOf } from '../../../models/records';
import { GuestService } from '../../../services/api/guest.service';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { capitals } from '../../../services/utils/format/capitals';
import { ErrorMessageService } from '../../../services/utils/forms/error-message.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { Entries } from '../../../services/utils/view/entries';
import { QuestionComponent } from '../questionnaire/question.component';
import { formOf, type QuestionKind } from '../questionnaire/questions';

const KINDS: Readonly<Record<number, QuestionKind>> = { 3: 'line', 4: 'date', 5: 'email', 6: 'line', 11: 'date' };

const questionOf = ({ id, question, fastcheckintype, typeof: type, required }: CheckInQuestion) => ({
  id,
  name: `input${fastcheckintype}`,
  label: capitals(textOf(question)),
  kind: KINDS[Number(type)],
  required,
});

/** An online check-in as a list of the property's questions. */
@Component({
  selector: 'app-check-in-form',
  imports: [IonButton, IonContent, IonFooter, LoadStateComponent, PageHeaderComponent, QuestionComponent, SkeletonComponent, TranslatePipe],
  template: `
    <app-page-header [title]="caption() || ('CheckIn.FAST CHECK-IN' | translate)" [custom]="false" />
    <ion-content class="ion-padding">
      <app-load-state [resource]="questionnaire" [empty]="!hasQuestions()" [emptyText]="'Common.NoQuestions' | translate">
        @for (question of questions(); track $index) {
          <app-question [question]="question" [form]="form()" />
        }
        <app-skeleton slot="loading" shape="row" [count]="6" />
      </app-load-state>
    </ion-content>
    <ion-footer class="ion-padding">
      <ion-button expand="block" [disabled]="!hasQuestions() || sending()" (click)="submit()">{{ 'Common.SEND' | translate }}</ion-button>
    </ion-footer>
  `,
  styles: `
    app-question {
      --hint-indent: var(--app-page);
      min-height: 76px;
      margin-bottom: 12px;
    }
  `,
})
export class CheckInFormPage {
  protected readonly caption = injectUrlText('caption');

  private readonly entries = new Entries();
  private readonly errors = inject(ErrorMessageService);
  private readonly guests = inject(GuestService);
  private readonly sender = inject(SenderService);
  private readonly showErrors = injectShowErrors();
  private readonly login = toSignal(inject(UserService).userInfo);
  private readonly profile = toSignal(inject(UserService).profileInfo);

  protected readonly questionnaire = rxResource({
    stream: () =>
      this.guests.checkinform(Number(storedHotel())).pipe(map((reply) => recordsOf(reply?.result?.General?.questions).map(questionOf))),
  });
  protected readonly questions = computed(() => (this.questionnaire.hasValue() ? this.questionnaire.value() : []));
  protected readonly hasQuestions = computed(() => this.questions().some(({ kind }) => kind));
  protected readonly form = computed(() => formOf(this.questions(), null, this.entries));
  protected readonly sending = this.sender.sending;

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Check_In_Form);
    // The profile may arrive after the questions; it never overwrites what the guest has entered.
    effect(() => {
      const [{ controls }, profile, login] = [this.form(), this.profile(), this.login()];
      const known = {
        input1: profile?.name,
        input2: profile?.surname,
        input5: profile?.email,
        input9: login?.checkin,
        input10: login?.checkout,
      };
      for (const [name, value] of Object.entries(known)) {
        if (value && controls[name]?.pristine) untracked(() => controls[name]?.setValue(value));
      }
    });
  }

  protected submit(): void {
    const form = this.form();
    this.showErrors(form);
    if (this.errors.setErrorMessageOnCheckIn(form)) return;
    // Of two questions with one field, the later gives its id and the earlier its place.
    const ids = new Map(this.questions().map(({ name, id }) => [name, id]));
    const answers = [...ids].map(([name, id]) => ({ id, answer: textOf(form.value[name]) || null }));
    this.sender.send(this.guests.checkin({ answers }), form, { creates: 'checkIn' });
  }
}
