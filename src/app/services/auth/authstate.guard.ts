import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { UserService } from '../api/user.service';

/** Keeps a guest who is logged in out of the pages where one logs in. */
export const authStateGuard: CanActivateFn = () => !inject(UserService).isLoggedIn() || inject(Router).parseUrl('/');
