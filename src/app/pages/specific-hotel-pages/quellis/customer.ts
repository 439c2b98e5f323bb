import { inject } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { textOf } from '../../../models/records';
import { UserService } from '../../../services/api/user.service';
import { isPathSegment } from '../../../services/utils/backend/addresses';

/** Emits the guest's id at the booking engine once the stay is known; empty without one. Call it in an injection context. */
export const injectCustomer = (): Observable<string> =>
  inject(UserService)
    .whenStay()
    .pipe(map(({ customer }) => (isPathSegment(textOf(customer)) ? textOf(customer) : '')));
