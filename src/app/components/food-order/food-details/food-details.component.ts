import { afterRenderEffect, Component, computed, inject, input, linkedSignal, output, viewChild } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRadio } from '@ionic/angular/ion-radio';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import type { FoodOrderRecord } from '../../../configurations/model/food-order';
import type { FoodAllergy, FoodCharGroup, FoodCharValue, MenuFood } from '../../../models/in-room-dining/food-menu';
import type { OrderLine } from '../../../models/in-room-dining/order.request';
import { recordsOf, textOf } from '../../../models/records';
import { AlertService } from '../../../services/utils/dialogs/alert.service';
import { currency } from '../../../services/utils/session/hotel-settings';
import { injectEntry } from '../../../services/utils/view/entries';
import { QuantityComponent } from '../../cart/quantity/quantity.component';
import { OrderFooterComponent } from '../order-footer/order-footer.component';
import { backgroundOf, foodPriceText } from '../order-look';
import { exceedsLimit, type FoodChoice, limitOf, orderLineOf } from '../order-rules';
import { PropertyTextPipe } from '../property-text.pipe';

const NOTHING_CHOSEN: FoodChoice = { quantity: 1, extras: new Map(), allergies: [], comments: '' };

const toggled = <T>(list: readonly T[], item: T, isTicked: boolean): T[] => [
  ...list.filter((other) => other !== item),
  ...(isTicked ? [item] : []),
];

/** A food with its quantity, extras, allergies and comment: the content and footer of its screen. */
@Component({
  selector: 'app-food-details',
  imports: [
    IonCheckbox,
    IonContent,
    IonRadio,
    IonRadioGroup,
    IonTextarea,
    OrderFooterComponent,
    PropertyTextPipe,
    QuantityComponent,
    TranslatePipe,
  ],
  templateUrl: './food-details.component.html',
  styleUrls: ['../order-form.css', './food-details.component.css'],
})
export class FoodDetailsComponent {
  readonly config = input.required<FoodOrderRecord>();
  readonly food = input.required<MenuFood>();
  readonly finalOrder = input.required<readonly OrderLine[]>();
  /** Emits the line to add, once it is complete and within the food's limit. */
  readonly add = output<OrderLine>();

  private readonly alerts = inject(AlertService);
  private readonly translate = inject(TranslateService);
  private readonly content = viewChild.required(IonContent);

  private readonly lastChoice = injectEntry<FoodChoice & { readonly food?: MenuFood }>('choice', NOTHING_CHOSEN);
  /** Starts afresh with each food. */
  protected readonly choice = computed(() => (this.lastChoice().food === this.food() ? this.lastChoice() : NOTHING_CHOSEN));
  private readonly addAttempted = linkedSignal({ source: this.food, computation: () => false });
  protected readonly picture = linkedSignal(() => this.food().path);
  protected readonly line = computed(() => orderLineOf(this.food(), this.choice(), this.config()));
  protected readonly limit = computed(() => limitOf(this.food()));
  protected readonly missing = computed(() =>
    recordsOf(this.food().foodChar).filter((group) => this.addAttempted() && group.required && !this.choice().extras.has(group)),
  );
  protected readonly background = computed(() => backgroundOf(this.config()));
  protected readonly priceText = foodPriceText;
  protected readonly recordsOf = recordsOf;

  constructor() {
    afterRenderEffect(() => {
      this.food();
      void this.content().scrollToTop();
    });
  }

  protected choose(change: Partial<FoodChoice>): void {
    this.lastChoice.set({ ...this.choice(), ...change, food: this.food() });
  }

  protected chosen(group: FoodCharGroup): readonly FoodCharValue[] {
    return this.choice().extras.get(group) ?? [];
  }

  protected setExtras(group: FoodCharGroup, values: readonly FoodCharValue[]): void {
    const extras = new Map(this.choice().extras);
    if (values.length) extras.set(group, values);
    else extras.delete(group);
    this.choose({ extras });
  }

  protected tickExtra(group: FoodCharGroup, value: FoodCharValue, isTicked: boolean): void {
    this.setExtras(group, toggled(this.chosen(group), value, isTicked));
  }

  protected tickAllergy(allergy: FoodAllergy, isTicked: boolean): void {
    this.choose({ allergies: toggled(this.choice().allergies, allergy, isTicked) });
  }

  protected extraText({ showPrices }: FoodCharGroup, { name, price }: FoodCharValue): string {
    return showPrices && textOf(price) ? `${textOf(name)} · ${price} ${currency()}` : textOf(name);
  }

  protected submit(): void {
    this.addAttempted.set(true);
    if (exceedsLimit(this.line(), this.finalOrder())) {
      this.refuse('foodDetails.errorModalTitle', 'foodDetails.limitItemError', {
        limitOrder: this.limit(),
        itemName: this.food().name ?? '',
      });
    } else if (this.missing().length) {
      const groups = this.missing().map(({ name }) => name);
      this.refuse('foodDetails.requiredItemAlertTitle', 'foodDetails.requiredItemAlertMessage', { groups: groups.join(', ') });
    } else this.add.emit(this.line());
  }

  private refuse(header: string, message: string, values: object): void {
    this.alerts.presentAlertMessage(this.translate.instant(header) as string, this.translate.instant(message, values) as string);
  }
}
