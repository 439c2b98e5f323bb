import { picturesOf } from '../../../environments/pictures';
import type { MaintenanceRecord } from '../model';

export const maintenance: MaintenanceRecord = { maintenanceImg: picturesOf('lusandroresidences')('background', 'garden-tools.jpg') };
