import { inject, Service, signal } from '@angular/core';
import { LocalStorage } from '../../constants/local-storage';
import type { MenuObject, MenuProduct, MenuProductDetails } from '../../models/menu-object';
import type { NumberOrText } from '../../models/number-or-text';
import { guestApi } from '../utils/backend/addresses';
import { appLanguage } from '../utils/language/language';
import { SessionState } from '../utils/session/session-state.service';
import { StoredRecord } from '../utils/session/stored-record';
import { HttpService } from './http.service';

/** Restaurant menus have their own languages, from which the guest chooses. */
const menuLanguage = () => localStorage.getItem(LocalStorage.menuLanguage) || appLanguage();

/** Fetches restaurant menus, and holds the one that a facility's screen passes to the menu browser. */
@Service()
export class MenuService {
  private readonly http = inject(HttpService);
  private readonly currentMenu = new StoredRecord<MenuObject>(LocalStorage.test);
  private readonly language = signal(localStorage.getItem(LocalStorage.menuLanguage));

  readonly menuObject = this.currentMenu.asObservable();
  /** The language that the guest has chosen for the menus of all restaurants, if any. */
  readonly chosenLanguage = this.language.asReadonly();
  /** Whether that choice has changed since the app started, so that a facility in memory may be in a former language. */
  hasSwitched = false;

  constructor() {
    inject(SessionState).ofProperty(() => this.setMenuObject(null));
  }

  readonly getProducts = (nodeId: NumberOrText, lang = menuLanguage()) =>
    this.http.get<{ readonly data: readonly MenuProduct[] }>(guestApi`public/restaurantmenus/${nodeId}/products/${lang}`);
  readonly getProductDetails = (productId: NumberOrText, lang = menuLanguage()) =>
    this.http.get<{ readonly data: MenuProductDetails }>(guestApi`public/restaurantmenus/product/${productId}/${lang}`);

  chooseLanguage(code: string): void {
    localStorage.setItem(LocalStorage.menuLanguage, code);
    this.language.set(code);
    this.hasSwitched = true;
  }

  /** Also stores the menu, so that the menu browser has it after a reload. */
  setMenuObject(value: MenuObject | null): void {
    this.currentMenu.next(value);
  }
}
