import { Service } from '@angular/core';
import type { PermissionStatus } from '@capacitor/geolocation';
import { openSettings } from '../../../native/settings-pages';

/** The guest may grant either the precise or the approximate location. */
const isGranted = ({ location, coarseLocation }: PermissionStatus): boolean => location === 'granted' || coarseLocation === 'granted';

// Lazy-loaded: `AlertService` injects this service to open the settings, but few screens need the location.
const plugin = () => import('@capacitor/geolocation');

/** Requests device permissions. */
@Service()
export class PermissionDeviceService {
  /** Resolves to whether location access is granted, prompting the guest if the OS still allows it. */
  async grantLocationPermission(): Promise<boolean> {
    try {
      const [{ Geolocation }, { Capacitor }] = await Promise.all([plugin(), import('@capacitor/core')]);
      if (isGranted(await Geolocation.checkPermissions())) return true;
      if (Capacitor.getPlatform() === 'ios' && !(await this.checkLocationPermissionStatus())) return false;
      return isGranted(await Geolocation.requestPermissions({ permissions: ['location'] }));
    } catch {
      return false;
    }
  }

  /** False when the guest has permanently denied the permission. */
  async checkLocationPermissionStatus(): Promise<boolean> {
    const { Geolocation } = await plugin();
    return (await Geolocation.checkPermissions()).location !== 'denied';
  }

  goToAppSettings(): void {
    openSettings('location');
  }
}
