import { isOnPhone } from '../../../native/on-phone';

/**
 * Hands a URL to the system, which in a browser opens it in a new tab. That page gets no handle on the app's own tab, which it could
 * otherwise lead to a forged login.
 */
export const openWindow = (url: string): void => void window.open(url, '_system', isOnPhone() ? undefined : 'noopener');
