/*
 * Shows the facilities of a group as slides and, where the property has booking switched on,
 * offers a button on each. A tap on it first checks the login. A logged-in guest then goes either
 * through the banner check towards the spa screen or directly to the date selection, depending on
 * the configured kind of booking.
 */
import { Component, inject, input, output } from '@angular/core';
import { Router } from '@angular/router';
import { environment } from '../../../../environments/environment';
import type { FacilityRecord } from '../../../models/facility-record';
import { UserService } from '../../../services/api/user.service';
import { BannerService } from '../../../services/utils/navigation/banner.service';
import { ScreenService } from '../../../services/utils/routing/screen.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../../content/slides/slides.component';

/** The facilities of an opened group, one on each slide. */
@Component({
  selector: 'app-scroll-view-facility-group-slider',
  imports: [RichTextComponent, SlideDirective, SlidesComponent],
  template: `
    <app-slides [options]="slideOptions">
      <article *appSlide="let facility of data()">
        @if (facility.image) {
          <img [src]="facility.image" alt="" (load)="loaded.emit()" />
        }
        <h2>{{ facility.name }}</h2>
        <app-rich-text [html]="facility.description" />
        @if (booking) {
          <div class="end">
            <button type="button" (click)="goToFacility(facility)">BOOK NOW</button>
          </div>
        }
      </article>
    </app-slides>
  `,
  styleUrl: './scroll-view-facility-group-slider.component.css',
})
export class ScrollViewFacilityGroupSliderComponent {
  readonly data = input.required<readonly FacilityRecord[]>();
  /** Emits when a slide's picture has loaded. */
  readonly loaded = output();

  private readonly banners = inject(BannerService);
  private readonly router = inject(Router);
  private readonly screens = inject(ScreenService);
  private readonly users = inject(UserService);

  protected readonly slideOptions = { initialSlide: 0, speed: 400, pagination: true };
  /**
   * Serves both as a switch and as a kind: a falsy value hides the button, "spa" chooses the
   * appointment route, and another truthy value leads to the date selection.
   */
  protected readonly booking = environment.hotelEnvironment.config.scrollViewHolder?.slideBooking;

  protected goToFacility(facility: FacilityRecord): void {
    const { id, bookatableId, name, duration, price } = facility;
    // The login check comes before the choice of route, so neither kind of booking proceeds for a
    // guest who isn't logged in.
    if (!this.users.isLoggedIn()) {
      // Appointments start over after the login.
      const path = this.booking === 'spa' ? this.router.url : undefined;
      // For the spa, the path is the current URL; for other bookings it is undefined.
      void this.screens.open('/log-in', {}, { queryParams: { path } });
    } else if (this.booking === 'spa') void this.banners.checkForBanner(facility, ['/tabs/home/spa', { data: id }]);
    else {
      // The segments are positional, so an empty value must still fill its place. An id of 12, the
      // name "Massage", no duration and a price of 50 give "12", "Massage", "0", "50".
      const segments = [bookatableId, name, duration, price].map((value) => String(value || 0));
      // The state carries the values as they were, before blanks became "0", and leaves out the
      // id, which is in the path alone.
      void this.screens.open(['/tabs/home/selectdate', ...segments], {}, { state: { name, duration, price } });
    }
  }
}
