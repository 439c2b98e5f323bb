import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { UserService } from '../api/user.service';
import { mustChooseAtLogin } from './home.guard';

/** Redirects a logged-in guest away from the login pages, unless the property has yet to be chosen there. */
export const authStateGuard: CanActivateFn = () => !inject(UserService).isLoggedIn() || mustChooseAtLogin() || inject(Router).parseUrl('/');
