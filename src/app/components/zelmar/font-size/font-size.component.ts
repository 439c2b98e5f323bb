import { Component, ElementRef, inject, model } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';

/** Buttons that change a text's font size; `size` is unset until the first tap. */
@Component({
  selector: 'app-font-size',
  imports: [IonButton, TranslatePipe],
  template: `
    <ion-button fill="outline" (click)="change(1)" [attr.aria-label]="'general.largerText' | translate">+</ion-button>
    <ion-button fill="outline" (click)="change(-1)" [attr.aria-label]="'general.smallerText' | translate">-</ion-button>
  `,
  styleUrl: './font-size.component.css',
})
export class FontSizeComponent {
  readonly size = model<number>();

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  protected change(by: number): void {
    // The text beside these buttons inherits the same size as they do.
    const size = this.size() ?? parseFloat(getComputedStyle(this.host).fontSize);
    this.size.set(Math.max(1, size + by));
  }
}
