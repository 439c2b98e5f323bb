import { Service } from '@angular/core';
import { isOnPhone } from '../../../native/on-phone';

@Service()
export class PdfService {
  /** Shows a document in a window of its own: on a phone with its address, in a browser without a hold on the app's tab. */
  OpenPdf(url: string): void {
    window.open(url, '_blank', isOnPhone() ? 'location=yes' : 'noopener');
  }
}
