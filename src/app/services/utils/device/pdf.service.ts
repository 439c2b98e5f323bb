import { Service } from '@angular/core';
import { openWindow } from './open-window';

@Service()
export class PdfService {
  /** Shows a document in a window of its own. */
  OpenPdf(url: string): void {
    openWindow(url);
  }
}
