/*
 * Fetches and lists the products of one menu node and reports a tap on a product through `choose`.
 * The fetch runs again when the node's id or the language changes. The rows are drawn from
 * `products`, which holds on to the previous list while a new one is on its way. Allergens whose
 * icon fails to load are remembered by URL.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { rxResource } from '@angular/core/rxjs-interop';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward } from 'ionicons/icons';
import { map } from 'rxjs';
import { FailureNoteComponent } from '../../../../components/page/failure-note/failure-note.component';
import { SkeletonComponent } from '../../../../components/page/skeleton/skeleton.component';
import type { MenuAllergen, MenuNode, MenuProduct } from '../../../../models/menu-object';
import { recordsOf } from '../../../../models/records';
import { MenuService } from '../../../../services/api/menu.service';

type Products = readonly MenuProduct[] | undefined;

/** The products of a menu node, which it fetches in the given language. */
@Component({
  selector: 'app-product-list',
  imports: [FailureNoteComponent, IonIcon, NgTemplateOutlet, SkeletonComponent],
  templateUrl: './product-list.component.html',
  styleUrls: ['../../../../components/content/list-row.css', './product-list.component.css'],
})
export class ProductListComponent {
  readonly node = input.required<MenuNode>();
  readonly lang = input<string>();
  readonly hasHeading = input(true);
  /** Whether the rows lead to the products' details. */
  readonly hasDetails = input(false);
  readonly choose = output<MenuProduct>();

  private readonly menus = inject(MenuService);

  protected readonly arrow = chevronForward;
  /**
   * Computed on its own so that a new node object with the same id, as after the titles are
   * fetched in another language, doesn't cause a fetch by itself.
   */
  private readonly id = computed(() => this.node().id);
  protected readonly reply = rxResource({
    params: () => ({ id: this.id(), lang: this.lang() }),
    // A reply without data stays undefined, which keeps it apart from an empty list.
    stream: ({ params: { id, lang } }) => this.menus.getProducts(id, lang).pipe(map(({ data }) => (data ? recordsOf(data) : undefined))),
  });
  /** The list stays on screen while it is fetched in another language. */
  protected readonly products = linkedSignal<Products | 'loading', Products>({
    // `hasValue` comes first because reading the value of a failed resource throws. A failure thus
    // gives undefined and clears the old list.
    source: () => (this.reply.isLoading() ? 'loading' : this.reply.hasValue() ? this.reply.value() : undefined),
    // On the first load there is no previous value, so this is undefined.
    computation: (products, last) => (products === 'loading' ? last?.value : products),
  });
  /** The URLs of icons that failed to load. Their allergens show by name. */
  protected readonly lostIcons = signal<readonly string[]>([]);

  protected loseIcon(url: string): void {
    // Builds a new array, since a signal doesn't notice a change inside the old one.
    this.lostIcons.update((urls) => [...urls, url]);
  }

  /**
   * Keeps the two kinds in separate lists and drops the empty ones: three allergens and no
   * allergies give a single list of three.
   */
  protected marksOf({ allergens, allergies }: MenuProduct): (readonly MenuAllergen[])[] {
    return [allergens, allergies].map(recordsOf).filter(({ length }) => length);
  }
}
