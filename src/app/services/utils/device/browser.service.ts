import { inject, Service } from '@angular/core';
import { Browser } from '@capacitor/browser';
import { isOnPhone } from '../../../native/on-phone';
import { openWindow, WEB_URL } from './open-window';
import { PdfService } from './pdf.service';

/** URL schemes that other apps on the device handle. */
const SYSTEM_URL = /^(tel|mailto):/i;

/** Opens external URLs: web pages, PDFs, phone numbers and e-mail addresses. Any other scheme is ignored. */
@Service()
export class BrowserService {
  private readonly pdf = inject(PdfService);

  async open(url = ''): Promise<void> {
    if (SYSTEM_URL.test(url)) openWindow(url);
    else if (!WEB_URL.test(url)) return;
    else if (url.endsWith('.pdf')) this.pdf.OpenPdf(url);
    else if (isOnPhone()) await Browser.open({ url });
    else openWindow(url);
  }
}
