import { afterNextRender, Component, DestroyRef, effect, ElementRef, inject, input, output, signal, viewChild } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TranslatePipe } from '@ngx-translate/core';
import { closeOutline } from 'ionicons/icons';
import SignaturePad from 'signature_pad';
import { writeName } from './write-name';

/**
 * The signature pad. Its canvas has two pixels for each CSS pixel, so that strokes are sharp on a phone.
 * Who can't draw signs with a button, which the keyboard and screen readers find.
 */
@Component({
  selector: 'app-fci-signature',
  imports: [IonButton, IonIcon, TranslatePipe],
  template: `
    <h2>{{ 'FastCheckIn.SIGNATURE TITLE' | translate }}</h2>
    <p class="about">{{ 'FastCheckIn.SIGNATURE SUBTITLE' | translate }}</p>
    <div class="pad">
      <canvas #canvas width="600" height="500" role="img" [attr.aria-label]="'FastCheckIn.SIGNATURE TITLE' | translate"></canvas>
      <button class="write" type="button" (click)="write()">{{ 'FastCheckIn.signAs' | translate: { name: name() } }}</button>
      <span class="app-unseen" role="status">
        {{ written() && ('FastCheckIn.signedAs' | translate: { name: written() }) }}
      </span>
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
      position: relative;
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

    /* Lies on the lower edge of the pad, below the name. */
    .write {
      position: absolute;
      top: 194px;
      max-width: 284px;
      min-height: var(--app-touch);
      padding: 4px var(--app-page);
      border-radius: var(--app-radius);
      background: var(--ion-color-primary);
      color: var(--ion-color-primary-contrast);
      font-weight: 600;
      overflow-wrap: anywhere;
    }

    .write:not(:focus-visible) {
      clip-path: inset(50%);
    }
  `,
})
export class FciSignatureComponent {
  /** The lead guest's. */
  readonly name = input.required<string>();
  /** The whole party's, lead guest first. */
  readonly names = input.required<readonly string[]>();
  /** Emits the whole drawing as a PNG in Base64 after each stroke, and an empty string once it is cleared. */
  readonly signatureData = output<string>();

  private readonly canvas = viewChild.required<ElementRef<HTMLCanvasElement>>('canvas');
  private pad?: SignaturePad;

  protected readonly clearIcon = closeOutline;
  /** The name that the button has written. */
  protected readonly written = signal('');
  /** The lead guest's name at the time of the signature. */
  private readonly signer = signal<string | undefined>(undefined);

  constructor() {
    // A guest who leaves the party takes the signature along, and a corrected name wants a new one.
    effect(() => {
      const signer = this.signer();
      if (signer !== undefined && !this.names().includes(signer)) this.clear();
    });
    afterNextRender(() => {
      const canvas = this.canvas().nativeElement;
      canvas.getContext('2d')?.scale(2, 2);
      const pad = new SignaturePad(canvas, { minWidth: 5, velocityFilterWeight: 0.2 });
      pad.addEventListener('endStroke', () => !pad.isEmpty() && this.report());
      this.pad = pad;
    });
    inject(DestroyRef).onDestroy(() => this.pad?.off());
  }

  protected write(): void {
    this.clear();
    writeName(this.canvas().nativeElement, this.name());
    this.written.set(this.name());
    this.report();
  }

  protected clear(): void {
    this.pad?.clear();
    this.written.set('');
    this.signer.set(undefined);
    this.signatureData.emit('');
  }

  private report(): void {
    this.signer.set(this.names()[0]);
    this.signatureData.emit(this.canvas().nativeElement.toDataURL().replace(/^.*?,/, ''));
  }
}
