import { Component, computed, inject, input, signal } from '@angular/core';
import { rxResource, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { map, switchMap } from 'rxjs';
import { environment } from '../../../../environments/environment';
import { FoldingSectionComponent } from '../../../components/content/folding-section/folding-section.component';
import { LoadStateComponent } from '../../../components/page/load-state/load-state.component';
import { PageHeaderComponent } from '../../../components/page/page-header/page-header.component';
import { SkeletonComponent } from '../../../components/page/skeleton/skeleton.component';
import { ScreenName } from '../../../models/analytics';
import type { FeedbackCategory, FeedbackQuestion } from '../../../models/feedback';
import { recordsOf, textOf } from '../../../models/records';
import { markOf, outcomeOf } from '../../../models/result-envelope';
import { UserService } from '../../../services/api/user.service';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { SenderService } from '../../../services/utils/forms/sender.service';
import { appLanguage, languageCode } from '../../../services/utils/language/language';
import { injectTexts } from '../../../services/utils/language/texts';
import { injectUrlText } from '../../../services/utils/page-tree/url-text';
import { injectOnTop } from '../../../services/utils/routing/current-page';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { storedHotel } from '../../../services/utils/session/stored-hotel';
import { Entries } from '../../../services/utils/view/entries';
import { QuestionComponent } from '../questionnaire/question.component';
import { formOf, type Question, type QuestionKind } from '../questionnaire/questions';

const { global } = environment.hotelEnvironment.config;

const DEFAULT_QUESTIONNAIRE = '-1';
const PREFIX = 'index';
const KINDS: Readonly<Record<number, QuestionKind>> = { 1: 'stars', 2: 'switch', 3: 'text', 13: 'choice', 14: 'choices' };

const questionOf = ({ id, question, typeof: type, required, answers }: FeedbackQuestion): Question => {
  const [kind, options] = [KINDS[Number(type)], recordsOf(answers)];
  // A choice without options can't be answered either.
  const hasInput = options.length || (kind !== 'choice' && kind !== 'choices');
  return { name: PREFIX + id, label: textOf(question), kind: hasInput ? kind : undefined, required, options };
};

const sectionOf = ({ name, questions }: FeedbackCategory) => ({
  name: textOf(name),
  questions: recordsOf(questions)
    .filter(({ id }) => textOf(id))
    .map(questionOf),
});

/** A questionnaire of the property, in sections that open one at a time. */
@Component({
  selector: 'app-feedback',
  imports: [
    FoldingSectionComponent,
    IonButton,
    IonContent,
    IonFooter,
    LoadStateComponent,
    PageHeaderComponent,
    QuestionComponent,
    SkeletonComponent,
    TranslatePipe,
  ],
  templateUrl: './feedback.page.html',
  styleUrl: './feedback.page.css',
})
export class FeedbackPage {
  protected readonly caption = injectUrlText('caption');
  readonly id = input<string>();

  private readonly entries = new Entries();
  private readonly isOnTop = injectOnTop();
  private readonly screens = inject(ScreenService);
  private readonly sender = inject(SenderService);
  private readonly text = injectTexts();
  private readonly users = inject(UserService);

  protected readonly questionnaire = rxResource({
    params: () => (!this.id() || global.defaultFeedback?.includes(Number(this.id())) ? DEFAULT_QUESTIONNAIRE : this.id()),
    stream: ({ params: id }) => this.users.feedbackList(id).pipe(map((reply) => recordsOf(reply?.result).map(sectionOf))),
  });
  protected readonly sections = computed(() => (this.questionnaire.hasValue() ? this.questionnaire.value() : []));
  private readonly questions = computed(() => this.sections().flatMap(({ questions }) => questions));
  protected readonly hasQuestions = computed(() => this.questions().some(({ kind }) => kind));
  protected readonly form = computed(() => formOf(this.questions(), '', this.entries));
  private readonly answers = toSignal(toObservable(this.form).pipe(switchMap((form) => form.valueChanges)));

  /** How many required answers each section lacks. */
  protected readonly missing = computed(() => {
    this.answers();
    const { controls } = this.form();
    return this.sections().map(({ questions }) => questions.filter(({ name, kind }) => kind && controls[name]?.invalid).length);
  });
  protected readonly canSend = computed(() => this.hasQuestions() && !this.missing().some(Boolean) && !this.sender.sending());
  protected readonly openSection = signal<number | null>(0);

  constructor() {
    inject(FirebaseAnalyticsService).setScreenName(ScreenName.Feedback);
  }

  protected submit(): void {
    const answers = Object.entries(this.form().getRawValue()).map(([name, answer]) => ({ id: Number(name.slice(PREFIX.length)), answer }));
    this.sender.send(this.users.feedback({ answers, lang: languageCode() }), this.form(), {
      refusal: { when: (reply) => markOf(outcomeOf(reply)) !== '1' },
      // The back end thanks in English only.
      message: () => (appLanguage() === 'en' ? undefined : this.text('Feedback.SuccessMsg')),
      ok: 'stay',
      accepted: () => {
        if (this.isOnTop()) void this.screens.openRoot(global.hasLandingPage && !storedHotel() ? '/landing' : '/tabs/home');
      },
    });
  }
}
