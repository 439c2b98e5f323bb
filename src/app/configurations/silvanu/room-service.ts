/*
 * Sets the look of the room service pages and the breakfast times that guests can choose.
 */
import type { RoomServiceRecord } from '../model';

/**
 * Each breakfast value is the start of its half hour and the label shows the whole slot, so the
 * two must change together: '06:30:00' goes with 6:30 – 7:00. The ten slots follow on without a
 * gap until 11:30.
 */
export const roomService: RoomServiceRecord = {
  showPickUpTrayPage: true,
  zelmarReservationsHideStatus: true,
  showPriceNumberPipe: '1.0-0',
  showBannerAtStart: true,
  bannerImage: 'breakfast.svg',
  footerButtonBackgroundColor: 'transparent',
  footerButtonWidth: 'auto',
  allergenTileBackgroundColor: 'transparent',
  quantityIncreaseIcon: 'add-outline',
  quantityDecreaseIcon: 'remove-outline',
  detailsItemIcon: 'arrow-forward-outline',
  menuPageMarginBetweenItems: '24px',
  roomDiningBreakfastRanges: [
    { value: '06:30:00', label: '6:30 – 7:00' },
    { value: '07:00:00', label: '7:00 – 7:30' },
    { value: '07:30:00', label: '7:30 – 8:00' },
    { value: '08:00:00', label: '8:00 – 8:30' },
    { value: '08:30:00', label: '8:30 – 9:00' },
    { value: '09:00:00', label: '9:00 – 9:30' },
    { value: '09:30:00', label: '9:30 – 10:00' },
    { value: '10:00:00', label: '10:00 – 10:30' },
    { value: '10:30:00', label: '10:30 – 11:00' },
    { value: '11:00:00', label: '11:00 – 11:30' },
  ],
};
