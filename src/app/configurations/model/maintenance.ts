/**
 * Holds one optional setting, the image for the maintenance screen.
 */
export interface MaintenanceRecord {
  readonly maintenanceImg?: string;
}
