import { booleanAttribute, Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { TranslatePipe } from '@ngx-translate/core';
import { reasonOfRefusal } from '../../../models/result-envelope';
import { UserService } from '../../../services/api/user.service';
import { EmptyPagePlaceholderComponent } from '../empty-page-placeholder/empty-page-placeholder.component';
import { SkeletonComponent } from '../skeleton/skeleton.component';
import type { Loadable } from './loadable';

/**
 * Shows its content once a resource has a value, and else a skeleton, an empty text, or the failure with a retry button.
 * A resource that ends without a value counts as failed. Guard the content with `@if (resource.hasValue())`: `value()` throws after an error.
 *
 * Slots: `loading` and `empty` replace the default views, `failed` adds to the retry button.
 */
@Component({
  selector: 'app-load-state',
  imports: [EmptyPagePlaceholderComponent, IonButton, SkeletonComponent, TranslatePipe],
  templateUrl: './load-state.component.html',
  styles: `
    /* With "contents", WebKit puts headings and texts before the Ionic components between them. */
    :host {
      display: block;
    }
  `,
})
export class LoadStateComponent {
  readonly resource = input.required<Loadable>();
  /** Whether to show the empty state; by default, whether the value is an empty array. */
  readonly empty = input<boolean>();
  /** Translated texts in place of the default ones. */
  readonly emptyText = input<string>();
  readonly emptyHint = input<string>();
  readonly failedText = input<string>();
  readonly failedHint = input<string>();
  /** Whether the value is the guest's own, which a lost session empties: then the guest reads that, and finds the way to the log-in. */
  readonly ofGuest = input(false, { transform: booleanAttribute });

  /** The back end's reason for a refusal, in place of any hint. */
  protected readonly reason = computed(() => reasonOfRefusal(this.resource().error?.()));
  private readonly isSessionLost = inject(UserService).isSessionLost;
  protected readonly state = computed(() => {
    const resource = this.resource();
    if (!resource.hasValue()) return resource.isLoading() ? 'loading' : 'failed';
    const value = resource.value();
    if (!(this.empty() ?? (Array.isArray(value) && !value.length))) return 'loaded';
    return this.ofGuest() && this.isSessionLost() ? 'lost' : 'empty';
  });
}
