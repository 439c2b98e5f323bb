import { inject, Service } from '@angular/core';
import { BehaviorSubject } from 'rxjs';
import { LocalStorage } from '../../constants/local-storage';
import type { MenuNode, MenuObject, MenuProduct, MenuProductDetails } from '../../models/menu-object';
import type { NumberOrText } from '../../models/number-or-text';
import { guestApi } from '../utils/backend/addresses';
import { appLanguage } from '../utils/language/language';
import { SessionState } from '../utils/session/session-state.service';
import { storedRecord } from '../utils/session/stored-record';
import { HttpService } from './http.service';

/** Restaurant menus have their own languages, from which the guest chooses. */
const menuLanguage = () => localStorage.getItem(LocalStorage.menuLanguage) || appLanguage();

/** Fetches restaurant menus, and holds the one that a facility's screen passes to the menu browser. */
@Service()
export class MenuService {
  private readonly http = inject(HttpService);
  private readonly currentMenu = new BehaviorSubject(storedRecord<MenuObject>(LocalStorage.test));

  readonly menuObject = this.currentMenu.asObservable();
  readonly selectedMenu = new BehaviorSubject<MenuNode | null>(null);

  constructor() {
    inject(SessionState).ofProperty(() => this.setMenuObject(null));
  }

  readonly getProducts = (restaurantId: NumberOrText) =>
    this.http.get<{ readonly data: readonly MenuProduct[] }>(guestApi`public/restaurantmenus/${restaurantId}/products/${menuLanguage()}`);
  readonly getProductDetails = (productId: NumberOrText) =>
    this.http.get<{ readonly data: MenuProductDetails }>(guestApi`public/restaurantmenus/product/${productId}/${menuLanguage()}`);

  setMenuObject(value: MenuObject | null): void {
    this.currentMenu.next(value);
  }

  getMenuObject(): MenuObject | null {
    return this.currentMenu.value;
  }
}
