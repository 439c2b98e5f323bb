import { HttpContextToken } from '@angular/common/http';

/** Whether a request fails with the back end's reply, for a caller that reads its status, and not with a text for the guest. */
export const KEEPS_FAILURE = new HttpContextToken(() => false);
