import { HttpClient } from '@angular/common/http';
import { inject, Service } from '@angular/core';
import { catchError, Observable } from 'rxjs';

/** A country with its ISO 3166-1 codes. */
export interface IsoCountry {
  readonly name: string;
  readonly alpha_2: string;
  readonly alpha_3: string;
}

/** A language with its ISO 639-2 bibliographic code. */
export interface IsoLanguage {
  readonly English: string;
  readonly alpha3_b: string;
}

const FOLDER = 'assets/data/iso-codes';

/** The countries and languages that forms offer, from lists bundled with the app. */
@Service()
export class IsoCodeService {
  private readonly http = inject(HttpClient);

  getCountryIsoCodes(): Observable<readonly IsoCountry[]> {
    return this.http.get<readonly IsoCountry[]>(`${FOLDER}/country.json`);
  }

  getLanguageIsoCodes(): Observable<readonly IsoLanguage[]> {
    return this.http.get<readonly IsoLanguage[]>(`${FOLDER}/language.json`);
  }

  /** The property's own list of countries; all countries where it has none. */
  getCountryIsoCodesByHotel(hotelName?: string): Observable<readonly IsoCountry[]> {
    if (!hotelName) return this.getCountryIsoCodes();
    return this.http
      .get<readonly IsoCountry[]>(`${FOLDER}/country_${encodeURIComponent(hotelName)}.json`)
      .pipe(catchError(() => this.getCountryIsoCodes()));
  }
}
