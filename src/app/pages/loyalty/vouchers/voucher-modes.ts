import type { Observable } from 'rxjs';
import type { ProfileInfo } from '../../../models/login';
import type { CreateVoucherRequest, LoyaltyVoucher } from '../../../models/loyalty/loyalty-voucher';
import type { LoyaltyService } from '../../../services/api/loyalty.service';
import type { Reply } from '../replies';
import { scheme } from '../scheme';

interface LinkValues {
  readonly code: string;
  readonly token?: string;
  readonly profile: ProfileInfo | null;
}

/** The calls of one voucher back end. */
interface VoucherMode {
  readonly list: (api: LoyaltyService, customerId: string) => Observable<Reply<readonly LoyaltyVoucher[]>>;
  readonly create: (api: LoyaltyService, request: CreateVoucherRequest) => Observable<Reply>;
  /** The status code of a voucher that was created, where the back end has one. */
  readonly createdCode?: number;
  readonly delete: (api: LoyaltyService, voucher: LoyaltyVoucher) => Observable<Reply>;
  /** The URL of a hotel's booking page with the voucher applied; undefined if a value that it needs is missing. */
  readonly link: (page: string, values: LinkValues) => string | undefined;
}

const query = (values: Readonly<Record<string, string | undefined>>): string =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`)
    .join('&');

export const VOUCHER_MODES: Readonly<Record<'bookingEngine' | 'bookOnlineNow', VoucherMode>> = {
  bookingEngine: {
    list: (api, customerId) => api.fetchVoucherList(customerId),
    create: (api, request) => api.createVoucher({ apitype: scheme.createVoucherType, ...request }),
    delete: (api, voucher) => api.deleteVoucher(voucher),
    // The page's URL ends in the query parameter that takes the token.
    link: (page, { token, code }) => (token ? `${page}${encodeURIComponent(token)}&${query({ voucher: code })}` : undefined),
  },
  bookOnlineNow: {
    list: (api, customerId) => api.fetchBookOnlineNowVoucherList(customerId),
    create: (api, request) => api.createBookOnlineNowVoucher(request),
    createdCode: 200,
    delete: (api, voucher) => api.deleteBookOnlineNowVoucher(voucher),
    link: (page, { profile, code }) => {
      const { name, surname, email, mobile } = profile ?? {};
      return `${page}?${query({ name, lastName: surname, theemail: email, mobile, voucher: code, source: '650' })}`;
    },
  },
};
