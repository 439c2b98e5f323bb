import { afterNextRender, Component, DestroyRef, ElementRef, inject, output, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline } from 'ionicons/icons';
import SignaturePad from 'signature_pad';

/** The signature pad. Its canvas has two pixels for each CSS pixel, so that strokes are sharp on a phone. */
@Component({
  selector: 'app-fci-signature',
  imports: [IonButton, IonIcon, TranslatePipe],
  template: `
    <h2>{{ 'FastCheckIn.SIGNATURE TITLE' | translate }}</h2>
    <p class="about">{{ 'FastCheckIn.SIGNATURE SUBTITLE' | translate }}</p>
    <div class="pad">
      <canvas #canvas width="600" height="500" role="img" [attr.aria-label]="'FastCheckIn.SIGNATURE TITLE' | translate"></canvas>
      <ion-button fill="clear" (click)="clear()">
        <ion-icon slot="start" [icon]="clearIcon" aria-hidden="true" />
        {{ 'FastCheckIn.CLEAR' | translate }}
      </ion-button>
    </div>
  `,
  styleUrl: '../step.css',
  styles: `
    .pad {
      display: flex;
      flex-direction: column;
      align-items: center;
      gap: var(--app-gap);
    }

    canvas {
      width: 300px;
      height: 250px;
      border-radius: var(--app-radius);
      outline: 1px dashed var(--app-muted);
      background: var(--app-on-picture);
    }
  `,
})
export class FciSignatureComponent {
  /** Emits the whole drawing as a PNG in Base64 after each stroke, and an empty string once it is cleared. */
  readonly signatureData = output<string>();

  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  private pad?: SignaturePad;

  protected readonly clearIcon = closeOutline;

  constructor() {
    afterNextRender(() => {
      const canvas = this.canvas().nativeElement;
      canvas.getContext('2d')?.scale(2, 2);
      const pad = new SignaturePad(canvas, { minWidth: 5, velocityFilterWeight: 0.2 });
      pad.addEventListener('endStroke', () => this.signatureData.emit(pad.isEmpty() ? '' : pad.toDataURL().replace(/^.*?,/, '')));
      this.pad = pad;
    });
    inject(DestroyRef).onDestroy(() => this.pad?.off());
  }

  protected clear(): void {
    this.pad?.clear();
    this.signatureData.emit('');
  }
}
