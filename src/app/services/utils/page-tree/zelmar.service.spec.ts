import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import type { PageTreeDocument } from '../../../models/page-tree';
import { SessionState } from '../session/session-state.service';
import { embeddedDocument, ZelmarService } from './zelmar.service';

const documentOf = (hotelId: number): PageTreeDocument => ({ globals: { hotelId }, screens_data: {} }) as unknown as PageTreeDocument;

describe('embeddedDocument', () => {
  const document = documentOf(1);

  it.each([
    ['by language', { hasMultiLanguageSystem: true, zelmalConfig: { bg: document } }],
    ['by language on the log-in page too', { hasMultiLanguageSystem: true, setloginAsStartingPage: true, zelmalConfig: { bg: document } }],
    ['by property', { hasLandingPage: true, zelmalConfig: { 2: document } }],
    ['by property and language', { hasLandingPage: true, hasMultiLanguageSystem: true, zelmalConfig: { 2: { bg: document } } }],
    ['by the property of the log-in page', { setloginAsStartingPage: true, zelmalConfig: { 2: document } }],
    ['in English where the language has none', { hasMultiLanguageSystem: true, zelmalConfig: { en: document, de: documentOf(1) } }],
    ['the only one', { zelmalConfig: document }],
  ])('is chosen %s', (_name, set) => {
    expect(embeddedDocument(set, 'bg', '2')).toBe(document);
  });

  it('is absent where the switches lead to none', () => {
    expect(embeddedDocument({ zelmalConfig: { 2: document } }, 'bg', '2')).toBeUndefined();
    expect(embeddedDocument({ hasLandingPage: true, hasMultiLanguageSystem: true, zelmalConfig: {} }, 'bg', '2')).toBeUndefined();
  });
});

describe('ZelmarService', () => {
  let http: HttpTestingController;
  let trees: ZelmarService;

  const start = (): void => {
    TestBed.resetTestingModule().configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
    http = TestBed.inject(HttpTestingController);
    trees = TestBed.inject(ZelmarService);
  };

  beforeEach(() => {
    localStorage.clear();
    sessionStorage.clear();
    start();
  });

  it('keeps the later choice when replies come in reverse order', () => {
    trees.chooseProperty(3).subscribe();
    const first = http.expectOne((request) => request.url.includes('/public/pagetree/extract/'));
    trees.chooseProperty(5).subscribe();
    const second = http.match(() => true).at(-1);
    second?.flush(documentOf(5));
    if (!first.cancelled) first.flush(documentOf(3));

    expect(trees.getZelmarConfig()?.globals.hotelId).toBe(5);
    expect(localStorage.getItem('hotelId')).toBe('5');
    start();
    expect(trees.getZelmarConfig()?.globals.hotelId).toBe(5);
  });

  it('drops a pending document when the property is left', () => {
    trees.load().subscribe();
    const pending = http.expectOne(() => true);
    trees.leaveProperty();
    if (!pending.cancelled) pending.flush(documentOf(1));
    expect(trees.getZelmarConfig()).toBeNull();
    expect(localStorage.getItem('hotelId')).toBeNull();
  });

  it('has what is held of a property emptied when another takes its place', () => {
    const empty = vi.fn();
    TestBed.inject(SessionState).ofProperty(empty);
    trees.onSetJsonData(documentOf(3));
    trees.onSetJsonData(documentOf(3));
    expect(empty).not.toHaveBeenCalled();
    trees.onSetJsonData(documentOf(5));
    expect(empty).toHaveBeenCalledTimes(1);
  });

  it('asks for no property that is not a number', () => {
    trees.chooseProperty('3/../../secret').subscribe();
    http.expectNone(() => true);
  });
});
