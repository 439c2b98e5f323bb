import { inject, Service } from '@angular/core';
import { NavController, type NavigationOptions } from '@ionic/angular/nav-controller';
import { isUnknownAddress } from './unknown-address';

type Parameters = Readonly<Record<string, unknown>>;

/** Drops null and undefined parameters, which would otherwise reach the URL as text such as "undefined". */
export const present = (parameters: Parameters): Parameters =>
  Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== undefined && value !== null));

/** Opens screens by their route. */
@Service()
export class ScreenService {
  private readonly nav = inject(NavController);

  /** Pushes a screen. In an array, each item after the first is one path segment; an unknown route opens nothing. */
  open(path: string | readonly string[], parameters: Parameters = {}, options: NavigationOptions = {}): Promise<void> {
    const segments = typeof path === 'string' ? [path] : path;
    return this.ignoreUnknownRoute(
      this.nav.navigateForward([...segments, present(parameters)], {
        ...options,
        ...(options.queryParams && { queryParams: present(options.queryParams) }),
      }),
    );
  }

  /** Returns to a screen on the stack, or opens it with the back animation. */
  back(path: string, parameters: Parameters = {}): Promise<void> {
    return this.ignoreUnknownRoute(this.nav.navigateBack([path, present(parameters)]));
  }

  /** Opens a screen as the root of its stack. */
  openRoot(path: string, queryParams: Parameters = {}): Promise<void> {
    return this.ignoreUnknownRoute(this.nav.navigateRoot([path], { queryParams: present(queryParams) }));
  }

  private async ignoreUnknownRoute(navigation: Promise<unknown>): Promise<void> {
    try {
      await navigation;
    } catch (error) {
      if (!isUnknownAddress(error)) throw error;
    }
  }
}
