/*
 * Checks the name under which a phone is registered, at and around its length limit.
 */
import { TestBed } from '@angular/core/testing';
import { GlobalService } from '../../../services/utils/session/global.service';
import { DeviceInfoService } from './device-info.service';

// The limit of 59 counts encoded characters: 56 + 3 for "-14" just fits, 57 + 3 doesn't, and ten
// "ä" at six characters each make 63.
it.each([
  ['', 'Device-14'],
  ['x'.repeat(56), `${'x'.repeat(56)}-14`],
  ['x'.repeat(57), 'Device'],
  ['ä'.repeat(10), 'Device'],
])('a phone named "%s" is registered as "%s"', (name, expected) => {
  TestBed.inject(GlobalService).set('device', { name, version: '14', model: '', uuid: '', platform: '' });
  expect(TestBed.inject(DeviceInfoService).getDeviceNameOS()).toBe(expected);
});
