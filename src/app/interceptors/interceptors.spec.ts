import { HttpClient, provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Subject, takeUntil } from 'rxjs';
import { settings } from '../../environments/settings';
import { LocalStorage } from '../constants/local-storage';
import { LostAnswer } from '../models/lost-answer';
import { guestApi } from '../services/utils/backend/addresses';
import { ShowToastService } from '../services/utils/dialogs/show-toast.service';
import { GlobalService } from '../services/utils/session/global.service';
import { LoaderService } from '../services/utils/view/loader.service';
import { cabOfficeInterceptor } from './cab-office.interceptor';
import { httpErrorInterceptor } from './http-error.interceptor';
import { loaderInterceptor } from './loader.interceptor';
import { webhotelierLocalizationInterceptor } from './webhotelier-localization.interceptor';

const EMAIL = 'swap@cab_office.example';
/** Takes 72 seconds at 400 kbit/s. */
const PHOTOS = 'x'.repeat(3_600_000);

const photoForm = (): FormData => {
  const form = new FormData();
  form.append('passport', new Blob([PHOTOS]));
  return form;
};

describe('request filters', () => {
  const toasts = { showNetworkStateErrorToast: vi.fn() };
  let http: HttpClient;
  let backEnd: HttpTestingController;

  /** Ends the requests that a test leaves open, which would fail after their time limit. */
  const ended = new Subject<void>();
  const ask = (url: string) => http.get(url).pipe(takeUntil(ended)).subscribe();

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(
          withInterceptors([httpErrorInterceptor, webhotelierLocalizationInterceptor, cabOfficeInterceptor, loaderInterceptor]),
        ),
        provideHttpClientTesting(),
        { provide: ShowToastService, useValue: toasts },
      ],
    });
    http = TestBed.inject(HttpClient);
    backEnd = TestBed.inject(HttpTestingController);
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
  });

  afterEach(() => {
    backEnd.verify({ ignoreCancelled: true });
    ended.next();
    localStorage.clear();
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  const failure = (url: string, status: number, body: object = {}): unknown => {
    let text: unknown;
    http.get(url).subscribe({ error: (error: unknown) => (text = error) });
    backEnd.expectOne(url).flush(body, { status, statusText: 'Failed' });
    return text;
  };

  it.each([
    ['the guest API, whatever a guest wrote', guestApi`customer/${EMAIL}`, true],
    ['any other service', 'https://tables.example/list', true],
    ['the taxi system', 'https://taxi.example/cab_office/users', false],
    ['the booking engine', 'https://swap.example/soap', false],
    ['the look-up of the public address', settings.publicIpUrl, false],
    ['the smart-lock cloud', `${settings.smartLocks.url}/auth_tokens`, false],
  ])('cookies and %s', (_what, url, cookies) => {
    ask(url);
    expect(backEnd.expectOne(url).request.withCredentials).toBe(cookies);
  });

  it.each([
    ['en', guestApi`order/1`, 500, {}, 'An error occurred'],
    ['gr', guestApi`order/1`, 500, {}, 'Παρουσιάστηκε σφάλμα'],
    ['bg', guestApi`order/1`, 500, {}, 'Възникна грешка'],
    ['en', guestApi`order/1`, 403, { message: 'Not your room.' }, 'Not your room.'],
    ['en', guestApi`order/1`, 403, {}, 'An error occurred'],
    ['en', guestApi`order/1`, 403, { message: '' }, 'An error occurred'],
    ['en', guestApi`customer/${EMAIL}`, 500, {}, 'An error occurred'],
    ['en', 'https://swap.example/soap', 500, {}, 'There is no availability for these dates.'],
    ['fr', guestApi`public/gcloudfastcheckin/api/get-reservation`, 404, {}, 'Réservation introuvable\u00a0!'],
  ])('tell a failure in "%s" for %s with status %i', (language, url, status, body, text) => {
    localStorage.setItem(LocalStorage.language, language);
    expect(failure(url, status, body)).toBe(text);
  });

  it.each([
    [0, true],
    [400, false],
    [408, true],
    [500, true],
    [502, true],
  ])('tell whether a change that failed with status %i may have been made', (status, isUnclear) => {
    let reason: unknown;
    http.post(guestApi`order`, {}).subscribe({ error: (error: unknown) => (reason = error) });
    const request = backEnd.expectOne(guestApi`order`);
    if (status) request.flush({}, { status, statusText: 'Any' });
    else request.error(new ProgressEvent('error'));
    expect(reason instanceof LostAnswer).toBe(isUnclear);
  });

  it('refuse requests without a connection, but not those for the app itself', () => {
    vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
    let text: unknown;
    http.get(guestApi`order/1`).subscribe({ error: (error: unknown) => (text = error) });
    ask('assets/i18n/calverinresort/en.json');
    expect(text).toBe('Internet is required.');
    expect(toasts.showNetworkStateErrorToast).toHaveBeenCalledOnce();
    backEnd.expectOne('assets/i18n/calverinresort/en.json');
  });

  // Like a phone's native layer, the back end of this test never ends a request by itself.
  it.each([
    ['an order', () => ({ text: 'Two towels' }), 60],
    ['photos as text', () => ({ photos: PHOTOS }), 360],
    ['photos in a form', photoForm, 360],
  ])('wait for the reply to %s as long as its upload may take', (_what, body, seconds) => {
    vi.useFakeTimers();
    const loader = TestBed.inject(LoaderService);
    let text: unknown;
    http.post(guestApi`order/1`, body()).subscribe({ error: (error: unknown) => (text = error) });
    vi.advanceTimersByTime((seconds - 1) * 1000);
    expect([text, loader.isLoading()]).toEqual([undefined, true]);
    vi.advanceTimersByTime(2000);
    expect([text, loader.isLoading()]).toEqual([new LostAnswer(), false]);
  });

  it('tell the booking engine the language, also below the guest API', () => {
    const url = guestApi`webhotelier/rooms`;
    ask(url);
    TestBed.inject(GlobalService).set('deviceLanguage', 'de');
    ask(url);
    expect(backEnd.match(url).map(({ request }) => request.headers.get('Accept-Language'))).toEqual(['en', 'de']);
  });

  it('hide the overlay before the caller hears the last reply, and when the caller gives up', () => {
    const loader = TestBed.inject(LoaderService);
    const seen: boolean[] = [];
    http.get('/a').subscribe(() => seen.push(loader.isLoading()));
    http.get('/b').subscribe({ error: () => seen.push(loader.isLoading()) });
    const given = http.get('/c').subscribe();
    http.get('/offerperday/1').subscribe();
    backEnd.expectOne('/a').flush({});
    given.unsubscribe();
    backEnd.expectOne('/b').flush({}, { status: 500, statusText: 'Failed' });
    expect(seen).toEqual([true, false]);
    backEnd.expectOne('/offerperday/1').flush({});
    expect(loader.isLoading()).toBe(false);
  });
});
