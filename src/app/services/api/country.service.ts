import { inject, Service } from '@angular/core';
import { map, Observable } from 'rxjs';
import type { Country } from '../../models/country';
import { phalconApi } from '../utils/backend/addresses';
import { HttpService } from './http.service';

type CountryList = 'all' | 'alpha2' | 'alpha3';

@Service()
export class CountryService {
  private readonly http = inject(HttpService);

  /** Emits the back end's country records, or only their names with the two-letter or three-letter code. */
  getCountries(type: CountryList = 'all'): Observable<readonly Country[]> {
    return this.http.get<{ readonly data: readonly Country[] }>(phalconApi`dictionary/countries`).pipe(
      map(({ data }) => {
        if (type === 'all') return data;
        return data.map(({ name, code, alpha_3_code }) => ({ name, code: type === 'alpha3' ? (alpha_3_code ?? '') : code }));
      }),
    );
  }
}
