/** When and why to contact the guest; times as "yyyy-MM-dd HH:mm". */
export interface RoomServiceContactRequest {
  readonly from: string;
  readonly to: string;
  readonly text: string;
  readonly service: string;
}
