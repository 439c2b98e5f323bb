/*
 * Shows one content node and reports the visit to analytics under a name built from its title. The
 * node arrives as a required input, which Angular has not yet set while the fields initialise, so
 * the reporting waits for ngOnInit.
 */
import { Component, inject, input, type OnInit } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { FirebaseAnalyticsService } from '../../../services/utils/device/firebase-analytics.service';
import { RichTextComponent } from '../../content/rich-text/rich-text.component';
import { SlideDirective, SlidesComponent } from '../../content/slides/slides.component';
import { PageHeaderComponent } from '../../page/page-header/page-header.component';
import type { PlainNode } from './plain-node';

/** A content page: pictures, a title and a text. */
@Component({
  selector: 'app-final-view',
  imports: [PageHeaderComponent, RichTextComponent, SlideDirective, SlidesComponent],
  templateUrl: './final-view.component.html',
  styleUrl: './final-view.component.css',
})
export class FinalViewComponent implements OnInit {
  readonly data = input.required<PlainNode>();

  private readonly analytics = inject(FirebaseAnalyticsService);

  protected readonly ownHeader = !!environment.hotelEnvironment.config.global.customHeader;
  protected readonly slideOptions = { initialSlide: 1, speed: 400, autoplay: true, pagination: true };

  ngOnInit(): void {
    // Each run of whitespace becomes one underscore: "Pool  Bar" is reported as "pool_bar page",
    // and a missing title as " page".
    this.analytics.setScreenName(`${(this.data().title ?? '').replace(/\s+/g, '_').toLowerCase()} page`);
  }
}
