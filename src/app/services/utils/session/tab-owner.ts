import { LocalStorage } from '../../../constants/local-storage';
import { storedRecord } from './stored-record';

/** Whose data the app holds: the visit (see `GuestHistory`) and the chosen property. */
export const currentOwner = (): string =>
  `${storedRecord<{ readonly id: string }>(LocalStorage.visit)?.id} ${localStorage.getItem(LocalStorage.groupHotelId)}`;

/** Notes that what this tab holds is the current owner's. */
export const claimTab = (): void => sessionStorage.setItem(LocalStorage.tabOwner, currentOwner());

/**
 * A tab that the browser has unloaded wakes up with its `sessionStorage`, whatever has changed in other tabs meanwhile.
 * Call it before anything reads that: it clears a former owner's, and replaces the URL that was open then with the first screen.
 */
export const emptyFormerTab = (): void => {
  const owner = sessionStorage.getItem(LocalStorage.tabOwner);
  if (!owner || owner === currentOwner()) return;
  sessionStorage.clear();
  // Without a state, the guest has just come to this URL. Its position tells the entry's place among those around it.
  const state = history.state as { readonly position?: number } | null;
  if (state) history.replaceState({ position: state.position }, '', document.baseURI);
};
