import { Component, input, output, signal } from '@angular/core';
import { IonBackButton } from '@ionic/angular/ion-back-button';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../environments/environment';
import type { StyleMap } from '../../../configurations/model';
import { SlideDirective, SlidesComponent } from '../../content/slides/slides.component';

const { global, profile } = environment.hotelEnvironment.config;

/** A page header with a wide picture or a slideshow, and the page's title over its lower edge. */
@Component({
  selector: 'app-image-header',
  imports: [IonBackButton, IonButton, SlideDirective, SlidesComponent, TranslatePipe],
  templateUrl: './image-header.component.html',
  styleUrl: './image-header.component.css',
})
export class ImageHeaderComponent {
  readonly image = input<string>();
  /** Two or more replace `image`. */
  readonly images = input<readonly string[]>([]);
  readonly showBackButton = input(false);
  readonly hideLogo = input(false);
  readonly logoStyle = input<StyleMap>();
  readonly rightLabelButton = input<string>();
  readonly rightLabelAction = output();

  protected readonly logo = profile?.logoUrl;
  protected readonly backIcon = global.backButtonSvg;
  protected readonly stopped = signal(false);
  protected readonly slides = { speed: 400, autoplay: true };
}
