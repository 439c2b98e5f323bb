import { Service } from '@angular/core';

/** Details of the device that the app runs on. */
interface DeviceRecord {
  readonly model: string;
  readonly uuid: string;
  readonly version: string;
  readonly platform: string;
  readonly name: string;
}

interface GlobalValues {
  deviceLanguage: string;
  device: DeviceRecord;
  appPhone: string;
  appMail: string;
  hotelId: string | number;

  /** This device's push token. */
  fcmToken: string;
}

const MONTHS = ['JANUARY', 'FEBRUARY', 'MARCH', 'APRIL', 'MAY', 'JUNE', 'JULY', 'AUGUST', 'SEPTEMBER', 'OCTOBER', 'NOVEMBER', 'DECEMBER'];

/** Values that several screens share during one run of the app. */
@Service()
export class GlobalService {
  readonly monthLocaleFull = MONTHS.map((month) => `DATE.MONTHS.${month}.FULL`);
  private readonly values: Partial<GlobalValues> = {};

  get<K extends keyof GlobalValues>(name: K): GlobalValues[K] | undefined {
    return this.values[name];
  }

  set<K extends keyof GlobalValues>(name: K, value: GlobalValues[K] | undefined): void {
    this.values[name] = value;
  }
}
