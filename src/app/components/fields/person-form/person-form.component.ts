import { Component, input, model, viewChildren } from '@angular/core';
import { PersonFieldComponent } from './person-field.component';
import { type PersonField, type PersonValues, shownValue, withEntry } from './person-fields';

/** The fields of a table over one person's entries. The table may change with the entries; `wrongFields` says what is still wrong. */
@Component({
  selector: 'app-person-form',
  imports: [PersonFieldComponent],
  template: `
    @for (field of fields(); track field.key) {
      <app-person-field
        [field]="field"
        [value]="shownValue(field, values())"
        [marked]="marked()"
        [own]="own()"
        (entered)="enter(field, $event)"
      />
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: minmax(0, 1fr);
      gap: calc(2 * var(--app-gap));
    }
  `,
})
export class PersonFormComponent {
  readonly fields = input.required<readonly PersonField[]>();
  readonly values = model.required<PersonValues>();
  /** Marks every wrong field, also those that the guest hasn't touched. */
  readonly marked = input(false);
  /** Whether the person is the guest who holds the phone, whose details the browser may know. */
  readonly own = input(false);

  private readonly rows = viewChildren(PersonFieldComponent);
  protected readonly shownValue = shownValue;

  /** Hides the validation messages, for a form whose entries have been cleared. */
  markAsUntouched(): void {
    for (const { control } of this.rows()) control.markAsUntouched();
  }

  protected enter(field: PersonField, value: unknown): void {
    this.values.update((values) => withEntry(values, field, value));
  }
}
