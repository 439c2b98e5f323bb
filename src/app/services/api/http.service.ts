import { HttpClient, HttpContext, HttpHeaders } from '@angular/common/http';
import { inject, Service } from '@angular/core';
import { Observable } from 'rxjs';
import { settings } from '../../../environments/settings';
import { LocalStorage } from '../../constants/local-storage';

const FORM = 'application/x-www-form-urlencoded';
export const JSON_TYPE = 'application/json';

const storedToken = (): string | null => localStorage.getItem(LocalStorage.LOYALTY_TOKEN);

/** Sets the headers for each kind of call; request bodies are passed on unchanged. */
@Service()
export class HttpService {
  private readonly http = inject(HttpClient);

  get<T>(url: string, contentType = FORM, context?: HttpContext): Observable<T> {
    return this.http.get<T>(url, { headers: { 'Content-Type': contentType }, context });
  }

  post<T>(url: string, body: unknown, contentType = FORM, basic = false): Observable<T> {
    return this.http.post<T>(url, body, { headers: this.headers(contentType, basic) });
  }

  put<T>(url: string, body: unknown, contentType = FORM, basic = false): Observable<T> {
    return this.http.put<T>(url, body, { headers: this.headers(contentType, basic) });
  }

  postPhalcon<T>(url: string, body: unknown, contentType = JSON_TYPE): Observable<T> {
    return this.post(url, body, contentType);
  }

  getaleno<T>(url: string): Observable<T> {
    return this.http.get<T>(url);
  }

  getLoyalty<T>(url: string, token = storedToken(), contentType = JSON_TYPE): Observable<T> {
    return this.http.get<T>(url, { headers: this.loyaltyHeaders(token, contentType) });
  }

  postLoyalty<T>(url: string, body: unknown, token = storedToken(), contentType = JSON_TYPE): Observable<T> {
    return this.http.post<T>(url, body, { headers: this.loyaltyHeaders(token, contentType) });
  }

  deleteLoyalty<T>(url: string, body: unknown, token = storedToken(), contentType = JSON_TYPE): Observable<T> {
    return this.http.delete<T>(url, { headers: this.loyaltyHeaders(token, contentType), body });
  }

  /** Only the taxi system uses Basic auth, and it accepts no other header. Without an account, its proxy adds that one. */
  private headers(contentType: string, basic: boolean): HttpHeaders {
    const { user, password } = settings.taxi;
    if (!basic) return new HttpHeaders({ 'Content-Type': contentType });
    return new HttpHeaders(user || password ? { Authorization: `Basic ${btoa(`${user}:${password}`)}` } : {});
  }

  private loyaltyHeaders(token: string | null, contentType: string): HttpHeaders {
    return new HttpHeaders({ 'Content-Type': contentType, ...(token && { stayvanetoken: token }) });
  }
}
