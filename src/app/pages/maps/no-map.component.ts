import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyPagePlaceholderComponent } from '../../components/page/empty-page-placeholder/empty-page-placeholder.component';
import { SkeletonComponent } from '../../components/page/skeleton/skeleton.component';
import { ZelmarService } from '../../services/utils/page-tree/zelmar.service';

/** Stands in for a map that has nothing to show, or whose page tree is still to come. */
@Component({
  selector: 'app-no-map',
  imports: [EmptyPagePlaceholderComponent, SkeletonComponent, TranslatePipe],
  template: `
    @if (document()) {
      <app-empty-page-placeholder [topMsg]="'maps.none' | translate" [bottomMsg]="'list.emptyHint' | translate" />
    } @else {
      <app-skeleton shape="picture" [count]="1" />
    }
  `,
})
export class NoMapComponent {
  protected readonly document = toSignal(inject(ZelmarService).zelmarConfig);
}
