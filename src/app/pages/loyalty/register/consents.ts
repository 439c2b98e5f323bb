import type { DocumentLink } from '../../../components/fields/consent/consent.component';
import type { LegalDocument } from '../../../services/utils/account/legal-documents.service';
import { scheme } from '../scheme';

/** The URLs of the scheme's own documents. */
export const DOCUMENTS: Readonly<Record<LegalDocument, string | undefined>> = {
  terms: scheme.termsAndConditionsLink,
  privacy: scheme.privacyPolicyLink,
};

const TERMS: DocumentLink = { text: 'Terms & Conditions', document: 'terms' };
const PRIVACY: DocumentLink = { text: 'Privacy Policy', document: 'privacy' };

/** The consents that the set asks for. Their legal wording is English in every language. */
export const CONSENTS = (
  [
    {
      name: 'termsAndConditions',
      isShown: scheme.showTermsAndConditions,
      text: 'I accept the Terms & Conditions and the Privacy Policy',
      links: [TERMS, PRIVACY],
    },
    {
      name: 'receiveNews',
      isShown: scheme.showReceiveNews,
      text: 'Yes, I would like to receive news and commercial offers as set forth in the Privacy Policy',
      links: [PRIVACY],
    },
    {
      name: 'processingPersonalData',
      isShown: scheme.showProcessingPersonalData,
      text: 'I here by grant my consent to the processing of my personal data as set forth in the Privacy Policy',
      links: [PRIVACY],
    },
  ] as const
)
  .filter(({ isShown }) => isShown)
  .map(({ name, text, links }) => ({ name, text, links: links.filter(({ document }) => DOCUMENTS[document]) }));
