import { TestBed } from '@angular/core/testing';
import { provideRouter } from '@angular/router';
import { provideTranslateService } from '@ngx-translate/core';
import { WizardComponent, type WizardStep } from './wizard.component';

const submit = vi.fn();

it.each<[string, Partial<WizardStep>, boolean, number, number]>([
  ['moves on', {}, false, 1, 0],
  ['submits in place of moving on', { submit }, false, 0, 1],
  ['does nothing while something is missing', { missing: 'Sign first', submit }, false, 0, 0],
  ['does nothing while busy', { submit }, true, 0, 0],
])('the forward button %s', async (_name, first, busy, step, submissions) => {
  submit.mockClear();
  TestBed.configureTestingModule({ providers: [provideRouter([]), provideTranslateService()] });
  const fixture = TestBed.createComponent(WizardComponent);
  const element = fixture.nativeElement as HTMLElement;
  fixture.componentRef.setInput('steps', [{ label: 'One', forward: 'Next', ...first }, { label: 'Two' }]);
  fixture.componentRef.setInput('busy', busy);
  await fixture.whenStable();
  element.querySelector('ion-button')?.dispatchEvent(new Event('click'));
  expect([fixture.componentInstance.step(), submit.mock.calls.length]).toEqual([step, submissions]);
});
