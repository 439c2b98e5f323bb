import { inject } from '@angular/core';
import { CanActivateFn, Router } from '@angular/router';
import { UserService } from '../api/user.service';

/** Redirects a logged-in guest away from the login pages. */
export const authStateGuard: CanActivateFn = () => !inject(UserService).isLoggedIn() || inject(Router).parseUrl('/');
