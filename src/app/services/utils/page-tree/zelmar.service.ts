import { HttpClient, HttpContext, HttpErrorResponse } from '@angular/common/http';
import { inject, Service, signal } from '@angular/core';
import { BehaviorSubject, catchError, defer, EMPTY, finalize, map, Observable, of, Subject, takeUntil, tap, throwError } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { EmbeddedPageTrees, GlobalRecord } from '../../../configurations/model';
import { LocalStorage } from '../../../constants/local-storage';
import type { NumberOrText } from '../../../models/number-or-text';
import type { PageTreeDocument } from '../../../models/page-tree';
import { captionOf, findNode } from '../../../models/page-tree';
import { isPageTree, readPageTree } from '../../../models/read-page-tree';
import { guestApi } from '../backend/addresses';
import { KEEPS_FAILURE } from '../backend/keeps-failure';
import { appLanguage, languageCode } from '../language/language';
import { SessionState } from '../session/session-state.service';
import { offersProperties, storedHotel } from '../session/stored-hotel';
import { storedRecord } from '../session/stored-record';
import { claimTab } from '../session/tab-owner';

const { config, zelmarPagetree } = environment.hotelEnvironment;

/** The property id stored by the last run. A non-numeric id is removed, and the app starts without a property. */
const lastHotel = (): string => {
  for (const key of [LocalStorage.hotelId, LocalStorage.groupHotelId]) {
    if (!/^\d+$/.test(localStorage.getItem(key) ?? '')) localStorage.removeItem(key);
  }
  return storedHotel();
};

const isKeyedByProperty = (set: GlobalRecord): boolean =>
  !!set.hasLandingPage || (!!set.setloginAsStartingPage && !set.hasMultiLanguageSystem);

const under = (trees: EmbeddedPageTrees | undefined, key: string) =>
  (trees as Readonly<Record<string, EmbeddedPageTrees>> | undefined)?.[key];

/** The document that a set embeds for a property, in a language or else in English. */
export const embeddedDocument = (set: GlobalRecord, language: string, propertyId: string): PageTreeDocument | undefined => {
  const trees = isKeyedByProperty(set) ? under(set.zelmalConfig, propertyId) : set.zelmalConfig;
  const chosen = set.hasMultiLanguageSystem ? (under(trees, language) ?? under(trees, 'en')) : trees;
  return isPageTree(chosen) ? chosen : undefined;
};

const embedded = (propertyId: string) => embeddedDocument(config.global, appLanguage(), propertyId);

/** The id by which a group's guest chose the property; its document may carry another. */
const chosenHotel = (): string => localStorage.getItem(LocalStorage.groupHotelId) ?? '';

/** None if it is in another language: a new start may have changed the app's, and so may another tab. */
const sessionCopy = (): PageTreeDocument | undefined => {
  const copy = storedRecord<{ readonly language?: string }>(LocalStorage.zelmarConfiguration, sessionStorage);
  return copy?.language === appLanguage() ? readPageTree(copy) : undefined;
};

/** A document too large for `sessionStorage` is fetched again after a reload. */
const keepForSession = (document: PageTreeDocument, language: string): void => {
  try {
    sessionStorage.setItem(LocalStorage.zelmarConfiguration, JSON.stringify({ ...document, language }));
  } catch {
    sessionStorage.removeItem(LocalStorage.zelmarConfiguration);
  }
};

/** The back end has answered that it has no such property; any other failure may pass. */
export class UnknownProperty extends Error {}

/** Loads and holds the property's page tree. */
@Service()
export class ZelmarService {
  private readonly http = inject(HttpClient);
  private readonly session = inject(SessionState);

  private readonly document = new BehaviorSubject(sessionCopy() ?? null);
  private readonly newerLoad = new Subject<void>();
  private propertyId = lastHotel();

  /** Whether a document is being fetched from the back end. */
  isLoading = false;
  /** Whether the last fetch failed. */
  readonly hasFailed = signal(false);

  /** Emits the current document and every later one; null while there is none. */
  readonly zelmarConfig = this.document.asObservable();

  constructor() {
    const hotel = chosenHotel() || storedHotel();
    if (!hotel || !offersProperties(config) || this.hasProperty(hotel)) return;
    // An update has taken the guest's hotel out of the set. As on leaving any other, the login ends; `UserService` then tells the back end.
    this.leaveProperty();
    this.session.loginEnded();
    localStorage.setItem(LocalStorage.pendingLogout, '1');
  }

  getZelmarConfig(): PageTreeDocument | null {
    return this.document.value;
  }

  /** Whether the property can be opened. Only a build with embedded documents knows of one that can't. */
  hasProperty(id: NumberOrText): boolean {
    if (zelmarPagetree) return true;
    const document = embedded(String(id));
    return !!document && (isKeyedByProperty(config.global) || String(document.globals.hotelId) === String(id));
  }

  /** Whether the id names the current property, as its document does or as the guest chose it. */
  isCurrentProperty(id: NumberOrText): boolean {
    return [storedHotel(), chosenHotel()].includes(String(id));
  }

  /** Makes a property the current one and emits its document. */
  chooseProperty(id: NumberOrText): Observable<PageTreeDocument> {
    this.enterProperty(id);
    return this.load();
  }

  /** The same, but changes nothing until the other's document has come; `leave` runs right before the change. */
  switchProperty(id: NumberOrText, leave = () => undefined as unknown): Observable<PageTreeDocument> {
    if (!zelmarPagetree) {
      leave();
      return this.chooseProperty(id);
    }
    const language = appLanguage();
    return this.request(id).pipe(
      tap((document) => {
        leave();
        this.enterProperty(id);
        this.storeDocument(document, language);
      }),
    );
  }

  /** Clears the chosen property. */
  leaveProperty(): void {
    this.setZelmarConfig(null);
  }

  /** Emits the cached or embedded document, else fetches it from the back end. */
  load(): Observable<PageTreeDocument> {
    const localDocument = this.fetchZelmarConfig();
    if (localDocument) return of(localDocument);
    // The one that is held is in a former language.
    if (this.document.value) this.document.next(null);
    return zelmarPagetree ? this.fetchRemoteJson() : EMPTY;
  }

  /** Loads the `sessionStorage` copy or, in builds that don't fetch the page tree, the set's embedded document. */
  fetchZelmarConfig(): PageTreeDocument | undefined {
    const document = zelmarPagetree ? sessionCopy() : readPageTree(this.pickEmbedded());
    if (document) this.onSetJsonData(document);
    return document;
  }

  /** Id of the property whose document is to be loaded; empty while the guest of a group has chosen none. */
  propertyToLoad(): string {
    const { hasLandingPage, hotelId } = config.global;
    return String(hasLandingPage ? storedHotel() : hotelId || storedHotel() || 1);
  }

  /** Fetches the document; a newer load cancels this one, which then completes without emitting. */
  fetchRemoteJson(): Observable<PageTreeDocument> {
    return defer(() => {
      const propertyId = this.propertyToLoad();
      if (!/^\d+$/.test(propertyId)) return EMPTY;

      const language = appLanguage();
      this.newerLoad.next();
      this.isLoading = true;
      this.hasFailed.set(false);
      return this.request(propertyId).pipe(
        takeUntil(this.newerLoad),
        tap({ next: (document) => this.storeDocument(document, language), error: () => this.hasFailed.set(true) }),
        finalize(() => (this.isLoading = false)),
      );
    });
  }

  onSetJsonData(document: PageTreeDocument): void {
    this.newerLoad.next();
    this.storeDocument(document);
  }

  /** Passing null leaves the property and clears all its state. */
  setZelmarConfig(document: PageTreeDocument | null): void {
    if (document) return this.onSetJsonData(document);
    this.newerLoad.next();
    this.propertyId = '';
    this.session.propertyLeft();
    this.document.next(null);
  }

  /** The caption of the node with an id or a service code. */
  getCaption(reference: string | number): string | undefined {
    const node = findNode(this.document.value, reference);
    return node && captionOf(node);
  }

  getTemplate(reference: string | number): 'social' | '' {
    const node = findNode(this.document.value, reference);
    return node && 'hasTemplate' in node && node.hasTemplate ? 'social' : '';
  }

  /** A document that carries its sister's id stays the chosen one after a restart. */
  private pickEmbedded(): PageTreeDocument | undefined {
    const [propertyId, chosen] = [this.propertyToLoad(), embedded(chosenHotel())];
    return String(chosen?.globals.hotelId) === propertyId ? chosen : (embedded(propertyId) ?? chosen);
  }

  private enterProperty(id: NumberOrText): void {
    // A guest who chooses the same hotel again keeps what was begun there.
    if (this.document.value && chosenHotel() === String(id)) return;
    this.leaveProperty();
    localStorage.setItem(LocalStorage.groupHotelId, String(id));
    localStorage.setItem(LocalStorage.hotelId, String(id));
    claimTab();
  }

  private request(propertyId: NumberOrText): Observable<PageTreeDocument> {
    const context = new HttpContext().set(KEEPS_FAILURE, true);
    return this.http.get<unknown>(guestApi`public/pagetree/extract/${propertyId}/iphone/${languageCode()}`, { context }).pipe(
      map((reply) => {
        const document = readPageTree(reply);
        if (!document) throw new UnknownProperty('No page tree');
        return document;
      }),
      catchError((failure: unknown) => {
        const isUnknown = failure instanceof HttpErrorResponse && failure.status === 404;
        return throwError(() => (isUnknown ? new UnknownProperty('No such property') : failure));
      }),
    );
  }

  private storeDocument(document: PageTreeDocument, language = appLanguage()): void {
    const propertyId = String(document.globals.hotelId);
    // The guest's choice in a group stays: a property's document may carry another id than the one it was chosen by.
    if (this.propertyId && this.propertyId !== propertyId) this.session.propertyLeft(LocalStorage.groupHotelId);
    this.propertyId = propertyId;
    localStorage.setItem(LocalStorage.hotelId, propertyId);
    keepForSession(document, language);
    this.document.next(document);
  }
}
