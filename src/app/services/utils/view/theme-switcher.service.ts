import { DOCUMENT, inject, Service } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { theme } from '../../../configurations/shared/theme';
import { storedHotel } from '../session/stored-hotel';

/** For properties without a theme of their own. */
const FALLBACK = theme({ primary: 'rgb(180, 151, 90)', onPrimary: '#241d0e', secondary: 'rgb(127, 108, 94)' });

/** Writes the current property's theme into the CSS variables. */
@Service()
export class ThemeSwitcherService {
  private readonly root = inject(DOCUMENT).documentElement;

  onSetTheme(): void {
    const { globalStyling, globalStylingPerHotel } = environment.hotelEnvironment.config.global;
    const theme = globalStylingPerHotel?.[storedHotel()] ?? globalStyling ?? FALLBACK;
    for (const [name, value] of Object.entries(theme)) this.root.style.setProperty(name, value);
  }
}
