import { Pipe, type PipeTransform } from '@angular/core';
import { injectTexts } from '../../services/utils/language/texts';

/** Translates a key that only some properties have a text for; empty for the others. */
@Pipe({ name: 'propertyText' })
export class PropertyTextPipe implements PipeTransform {
  private readonly text = injectTexts();

  transform(key: string): string {
    return this.text(key, '');
  }
}
