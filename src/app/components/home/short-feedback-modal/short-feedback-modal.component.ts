import { Component, computed, inject, input } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import type { NumberOrText } from '../../../models/number-or-text';
import { UserService } from '../../../services/api/user.service';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { Modal } from '../../../services/utils/dialogs/modal.service';
import { StarRatingComponent } from '../../fields/star-rating/star-rating.component';

/** The highest rating of each colour. */
const COLOURS = [
  [2, '#DD2C00'],
  [4, '#ED9121'],
  [7, '#FFCA28'],
  [10, '#76FF03'],
] as const;

/** Two questions about the stay: a star rating and a comment. */
@Component({
  selector: 'app-short-feedback-modal',
  imports: [IonButton, IonButtons, IonContent, IonFooter, IonHeader, IonTitle, IonToolbar, ReactiveFormsModule, StarRatingComponent],
  templateUrl: './short-feedback-modal.component.html',
  styleUrls: ['../../fields/text-field.css', './short-feedback-modal.component.css'],
})
export class ShortFeedbackModalComponent extends Modal<void> {
  /** Colours the stars; only a tap answers the question. */
  readonly rating = input(0);
  readonly shortFeedbackId = input<NumberOrText>();
  readonly questionStars = input<string>();
  readonly questionDescription = input<string>();
  readonly submitBtn = input<string>();
  readonly resId = input<NumberOrText>();

  private readonly alerts = inject(AlertService);
  private readonly users = inject(UserService);

  protected readonly shortFeedbackForm = new FormGroup({
    answerStars: new FormControl<number | null>(null, Validators.required),
    answerDescription: new FormControl('', { nonNullable: true, validators: Validators.required }),
  });
  private readonly stars = toSignal(this.shortFeedbackForm.controls.answerStars.valueChanges);
  protected readonly color = computed(() => COLOURS.find(([highest]) => (this.stars() ?? this.rating()) <= highest)?.[1]);

  /** Closes at once; the outcome is shown later, over whichever screen is open. */
  protected onSubmit(): void {
    const { answerStars, answerDescription } = this.shortFeedbackForm.getRawValue();
    const failed = () => this.alerts.presentAlertMessage('Oops', 'Something went wrong, please try again later.');
    this.users
      .submitShortFeedback({
        starAnswer: answerStars ?? undefined,
        descriptionAnswer: answerDescription,
        reservationId: this.resId(),
        shortFeedbackId: this.shortFeedbackId(),
        source: 'MOBILE',
      })
      .subscribe({
        next: (reply) => (reply?.success === true ? this.alerts.presentAlertMessage('Success', 'Thank you for your feedback.') : failed()),
        error: failed,
      });
    this.dismiss();
  }

  protected dismiss(): void {
    void this.close();
  }
}
