import { Service } from '@angular/core';

@Service()
export class PdfService {
  /** Shows a document in a window of its own. */
  OpenPdf(url: string): void {
    window.open(url, '_blank', 'location=yes');
  }
}
