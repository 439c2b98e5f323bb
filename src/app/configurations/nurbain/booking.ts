/*
 * Sets the cards and bank accounts offered for payment. Cards are keyed by property id, but
 * accounts by property code and then by language. The Bulgarian accounts are copies of the English
 * ones with only the texts replaced, so an IBAN or bank code is changed in one place.
 */
import type { BankInfo, BookingRecord, CardType } from '../model';

const beach: BankInfo = {
  accountHolder: 'Nurbain Beach Hotels Ltd',
  bngIBAN: 'BG00 MORV 9000 1000 0001 01',
  eurIBAN: 'BG00 MORV 9000 1400 0001 02',
  bankName: 'Morevna Bank',
  postalAddress: '12 Seagull Street, 9000 Varna',
  bankCountry: 'Bulgaria',
  bankCode: 'MORVBG00',
};

/**
 * Unlike the beach's account, this one has a branch name and a single IBAN.
 */
const gardens: BankInfo = {
  accountHolder: 'Nurbain Gardens Ltd',
  eurIBAN: 'BG00 LIPA 8000 1400 0002 01',
  bankName: 'Lipara Bank',
  postalAddress: '4 Linden Square, 8000 Burgas',
  bankCountry: 'Bulgaria',
  branchName: 'Sea Garden',
  bankCode: 'LIPABG00',
};

/**
 * Shared by both properties: property 1 puts two more in front and offers five, property 2 adds
 * one at the end and offers four.
 */
const cards: readonly CardType[] = [
  { id: 'Maes', label: 'Maestro' },
  { id: 'Visa', label: 'Visa' },
  { id: 'MC', label: 'MasterCard' },
];

export const booking: BookingRecord = {
  roomEntryStyle: { '--photo-height': '200px', color: 'var(--app-accent)' },
  hideTaxNote: true,
  cardTypesPerHotel: {
    1: [{ id: 'DIN', label: 'Diners Club' }, { id: 'Disc', label: 'Discover Card' }, ...cards],
    2: [...cards, { id: 'AmEx', label: 'American Express' }],
  },
  multiplePaymentMethod: true,
  bankInfo: {
    NURBBEACH: {
      en: beach,
      bg: {
        ...beach,
        accountHolder: 'Нурбейн Бийч Хотелс ООД',
        bankName: 'Моревна Банк',
        postalAddress: 'ул. „Чайка“ 12, 9000 Варна',
        bankCountry: 'България',
      },
    },
    NURBGAR: {
      en: gardens,
      bg: {
        ...gardens,
        accountHolder: 'Нурбейн Гардънс ООД',
        bankName: 'Липара Банк',
        postalAddress: 'пл. „Липа“ 4, 8000 Бургас',
        bankCountry: 'България',
        branchName: 'Морска градина',
      },
    },
  },
};
