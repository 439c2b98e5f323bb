import { inject, Service } from '@angular/core';
import { NavController, type NavigationOptions } from '@ionic/angular/nav-controller';
import { isUnknownAddress } from './unknown-address';

type Parameters = Readonly<Record<string, unknown>>;

/** A parameter without a value would reach the address as the text "undefined". */
export const present = (parameters: Parameters): Parameters =>
  Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== undefined && value !== null));

/** Opens screens by their address. */
@Service()
export class ScreenService {
  private readonly nav = inject(NavController);

  /** Opens a screen on top of this one. Of a list each part after the first is one segment; an address without a screen opens nothing. */
  open(path: string | readonly string[], parameters: Parameters = {}, options: NavigationOptions = {}): Promise<void> {
    const segments = typeof path === 'string' ? [path] : path;
    return this.quietly(
      this.nav.navigateForward([...segments, present(parameters)], {
        ...options,
        ...(options.queryParams && { queryParams: present(options.queryParams) }),
      }),
    );
  }

  /** Returns to a screen on the stack, or opens it as one returns. */
  back(path: string, parameters: Parameters = {}): Promise<void> {
    return this.quietly(this.nav.navigateBack([path, present(parameters)]));
  }

  /** Opens a screen as the first of its stack. */
  openRoot(path: string, queryParams: Parameters = {}): Promise<void> {
    return this.quietly(this.nav.navigateRoot([path], { queryParams: present(queryParams) }));
  }

  private async quietly(navigation: Promise<unknown>): Promise<void> {
    try {
      await navigation;
    } catch (error) {
      if (!isUnknownAddress(error)) throw error;
    }
  }
}
