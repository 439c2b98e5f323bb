/** What in-room dining and orders to a facility's table have in common. */
export interface FoodOrderRecord {
  readonly paymentsMethods?: readonly { readonly label: string; readonly value: string }[];
  readonly deliveryOptions?: boolean;
  readonly feeInfo?: boolean;
  readonly roomCharge?: boolean;
  readonly showExtrasPrice?: boolean;
  /** Number format such as "1.2-2". */
  readonly showPriceNumberPipe?: string;
  readonly backgroundImage?: string;
  readonly footerBackgroungColor?: string;
  readonly footerButtonColor?: string;
  readonly footerButtonBorder?: string;
  readonly footerButtonBackgroundColor?: string;
  readonly quantityIncreaseIcon?: string;
  readonly quantityDecreaseIcon?: string;
  readonly allergenTileBorder?: string;
  readonly allergenTileBackgroundColor?: string;
  readonly detailsItemIcon?: string;
  readonly showRoomInput?: boolean;
}
