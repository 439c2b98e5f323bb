import { inject, Service } from '@angular/core';
import { GlobalService } from '../../../services/utils/session/global.service';

const FALLBACK = 'Device';
/** The back end's limit, for the name as it stands in the URL. */
const MAX_LENGTH = 59;

@Service()
export class DeviceInfoService {
  private readonly global = inject(GlobalService);

  /** The name under which the phone is registered, such as "Pixel 7-14"; not yet encoded. Throws without the device record. */
  getDeviceNameOS(): string {
    const device = this.global.get('device');
    if (!device) throw new Error('The device is unknown.');
    const name = `${device.name || FALLBACK}-${device.version || ''}`;
    return encodeURIComponent(name).length > MAX_LENGTH ? FALLBACK : name;
  }
}
