import { TestBed } from '@angular/core/testing';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { provideRouter } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { FacilityService } from '../../data/facility.service';
import { AlertService } from '../dialogs/alert.service';
import { ErrorMessageService } from './error-message.service';
import { IncreaseDecreaseService } from './increase-decrease.service';

describe('what a form lacks', () => {
  const alerts = { presentAlertMessage: vi.fn() };
  let messages: ErrorMessageService;
  let counter: IncreaseDecreaseService;

  beforeEach(() => {
    alerts.presentAlertMessage.mockReset();
    TestBed.configureTestingModule({
      providers: [
        provideRouter([]),
        { provide: AlertService, useValue: alerts },
        { provide: TranslateService, useValue: { instant: (key: string) => key } },
      ],
    });
    messages = TestBed.inject(ErrorMessageService);
    counter = TestBed.inject(IncreaseDecreaseService);
  });

  const form = (values: Readonly<Record<string, string>>) =>
    new FormGroup(Object.fromEntries(Object.entries(values).map(([name, value]) => [name, new FormControl(value, Validators.required)])));
  const told = () => alerts.presentAlertMessage.mock.calls.map(([, text]) => text as string);

  it('is told in one sentence, without the fields that it hasn’t got', () => {
    const texts = { type: 'IssueIsRequired', date: 'DateTimeIsRequired', comments: 'CommentsAreRequired' };
    expect(messages.missing(form({ comments: '', type: '', date: 'x' }), texts)).toBe('IssueIsRequired, CommentsAreRequired.');
    expect(messages.missing(form({ time: '' }), texts)).toBe('');
    expect(messages.missing(form({ type: 'x', date: '' }), texts, true)).toBe('DateTimeIsRequired, PeopleIsRequired.');
  });

  it.each([
    [undefined, 12, false],
    [undefined, 13, 12],
    [4, 4, false],
    [4, 5, 4],
    ['0', 13, 12],
  ])('a facility for %s guests takes %i: refused with %s', (maxPeople, people, limit) => {
    TestBed.inject(FacilityService).facility = { maxPeople };
    counter.increase('kids');
    expect(messages.setFacilityErrorMessage(form({ date: '2030-06-20', time: '20:00' }), people)).toBe(!!limit);
    expect(told()).toEqual(limit ? [`ExceedsTheMaxAllowedMaxPeoplegeneral.colon${limit}`] : []);
  });

  it('nobody can book for nobody, unless the facility counts no guests', () => {
    const complete = form({ date: '2030-06-20', time: '20:00' });
    counter.decrease('adults');
    expect(messages.setFacilityErrorMessage(complete)).toBe(true);
    expect(told()).toEqual(['PeopleIsRequired.']);
    expect(messages.setFacilityErrorMessage(complete, 0, true)).toBe(false);
  });

  it.each([
    [{ input9: '2030-06-20', input10: '2030-06-19' }, 'CheckInDateMustAlwaysBeBeforeCheckOutDate.'],
    [{ input9: '2030-06-20', input10: '2030-06-20' }, undefined],
    [{ input5: 'ada@marlow' }, 'InvalidEmail'],
    [{ input9: '' }, 'PleaseFillAllTheRequiredFields.'],
    [{}, undefined],
  ])('check-in answers %j are refused with %s', (answers, text) => {
    messages.setErrorMessageOnCheckIn(form(answers));
    expect(told()).toEqual(text ? [text] : []);
  });
});
