import { Service } from '@angular/core';
import { isOnPhone } from '../../../native/on-phone';
import { openWindow } from './open-window';

@Service()
export class PdfService {
  /** Shows a document in a window of its own, on a phone with its address. */
  OpenPdf(url: string): void {
    if (isOnPhone()) window.open(url, '_blank', 'location=yes');
    else openWindow(url);
  }
}
