import { Service } from '@angular/core';
import type { PermissionStatus } from '@capacitor/geolocation';
import { openSettings } from '../../../native/settings-pages';

/** A guest may allow the exact place or only about where. */
const isGranted = ({ location, coarseLocation }: PermissionStatus): boolean => location === 'granted' || coarseLocation === 'granted';

// Every dialog can lead to the settings, but few screens ask for a place: what asks loads with the first question.
const plugin = () => import('@capacitor/geolocation');

/** Asks the phone for what the app needs the guest's permission for. */
@Service()
export class PermissionDeviceService {
  /** Whether the app may use the phone's location, after asking the guest where the phone still lets it. */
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

  /** No when the guest has refused for good. */
  async checkLocationPermissionStatus(): Promise<boolean> {
    const { Geolocation } = await plugin();
    return (await Geolocation.checkPermissions()).location !== 'denied';
  }

  goToAppSettings(): void {
    openSettings('location');
  }
}
