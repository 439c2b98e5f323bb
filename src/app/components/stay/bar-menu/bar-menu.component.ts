import { Component, inject, input, linkedSignal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute, Router } from '@angular/router';
import type { BarMenu, StyleMap } from '../../../configurations/model';
import { InViewDirective } from '../in-view.directive';

/** A row of filters. The selection is kept in a query parameter, which the screen also reads. */
@Component({
  selector: 'app-bar-menu',
  imports: [InViewDirective],
  template: `
    @for (item of menu()?.data; track item.code) {
      <button
        type="button"
        [style]="itemStyle()"
        [attr.aria-pressed]="item.code === selected()"
        [appInView]="item.code === selected()"
        (click)="onSelectItem(item.code)"
      >
        {{ item.label }}
      </button>
    }
  `,
  styleUrls: ['../bar.css', './bar-menu.component.css'],
  host: { role: 'group' },
})
export class BarMenuComponent {
  readonly menu = input<BarMenu>();
  readonly itemStyle = input<StyleMap>();

  private readonly router = inject(Router);
  private readonly query = toSignal(inject(ActivatedRoute).queryParamMap);

  protected readonly selected = linkedSignal<string | undefined, string | undefined>({
    source: () => {
      const { key = '', data } = this.menu() ?? {};
      return this.query()?.get(key) || data?.findLast(({ firstSelected }) => firstSelected)?.code;
    },
    computation: (code, last) => code ?? last?.value,
  });

  /** Drops all other query parameters, such as a date selected for another filter. */
  protected onSelectItem(code: string): void {
    const { key = '' } = this.menu() ?? {};
    this.selected.set(code);
    const address = this.router.parseUrl(this.router.url);
    address.queryParams = { [key]: code };
    void this.router.navigateByUrl(address, { replaceUrl: true });
  }
}
