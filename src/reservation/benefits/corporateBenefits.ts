import { getUserAgent } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aFlag, aList, aRecord, aRecordWithAny, aText, maybe } from '@/core/validation/expected';
import { recordModel } from '@/core/validation/recordModel';
import { schema } from '@/core/validation/recordSchema';

/** What a company's agreement says about the messages that its travellers see. */
export interface CorporateBenefitsRecord {
  activatedC: string;
  benefitName: string;
  b2b2cCoBrandingC: boolean;
  b2b2cGenericC: boolean;
  b2b2cMessagingC: boolean;
  /** "true" or "false". */
  coBrandingC: string;
  /** The company's name, or "NULL". */
  customizedValueOneC: string;
  id: string;
  logoOffOn: boolean;
  messaginC: string;
}

export class BenefitsCoreCorporateUIModel extends recordModel<CorporateBenefitsRecord>({
  activatedC: '',
  benefitName: '',
  b2b2cCoBrandingC: false,
  b2b2cGenericC: false,
  b2b2cMessagingC: false,
  coBrandingC: '',
  customizedValueOneC: '',
  id: '',
  logoOffOn: false,
  messaginC: '',
}) {
  /** How the CMS calls the company; null where it has no texts of its own. */
  getCorporateNameSnakeCase(): string | null {
    const name = this.customizedValueOneC;
    return name && name !== 'NULL' ? name.toLowerCase().replace(/\s+/g, '_').replace(/\W/g, '') : null;
  }

  /** Messages may name the company beside the airline. */
  getCobrandingC(): boolean {
    return this.coBrandingC === 'true';
  }

  showCorporateBannerInBP(): boolean {
    return this.b2b2cMessagingC;
  }

  showGenericCopyInBPView(): boolean {
    return this.b2b2cGenericC;
  }

  /** The confirmation of a check-in thanks in general words, without the company's name. */
  // Kept, though nothing uses it yet.
  showGenericCopyInConfirmationView(): boolean {
    return !this.getCobrandingC();
  }

  /** The company's logo may be shown. */
  // Kept, though nothing uses it yet.
  showLogo(): boolean {
    return this.logoOffOn;
  }
}

export type CorporateAnswer = Partial<CorporateBenefitsRecord> & {
  corporateBenefits?: { baggage?: unknown; seats?: unknown };
};

interface CorporateRequest {
  corporateAccount: string;
  bookingClass: string;
  region: string;
}

export interface TripCorporateRequest extends CorporateRequest {
  lastName: string;
  reservationCode: string;
  transactionId: string;
}

/** Some agreements write "true" where others have a flag. */
const aWord = schema.string().required();

const anAgreement = aRecordWithAny({
  activatedC: aWord,
  benefitName: aWord,
  b2b2cCoBrandingC: aFlag,
  b2b2cGenericC: aFlag,
  b2b2cMessagingC: aFlag,
  coBrandingC: aWord,
  corporateBenefits: aRecord({}),
  customizedValueOneC: aWord,
  id: aWord,
  logoOffOn: aFlag,
  messaginC: aWord,
});

/** A company's agreement for a booking class and region. Each flow asks under its own name, with its own token. */
const agreement = (flow: string, token: () => string | undefined) =>
  ({
    family: 'PROFILE',
    method: 'GET',
    path: 'uc/benefitscore/corporate',
    query: ({ corporateAccount, bookingClass, region }: CorporateRequest) => ({
      corporateAccount,
      bookingClass,
      region,
    }),
    headers: () => ({ 'User-Agent': getUserAgent(), flow, pos: 'app', token: token() }),
    expects: anAgreement,
  }) as const;

const atCheckin = service<CorporateRequest, CorporateAnswer>({
  name: 'benefitsCoreCorporate',
  ...agreement('CHECKIN', () => process.env.EXPO_PUBLIC_CORPORATE_BENEFITS_TOKEN),
  event: { recorder: 'general', eventType: 'mobileRequestEventsCKI' },
});

export const fetchBenefitsCoreCorporate = (corporateAccount: string, bookingClass: string, region: string) =>
  atCheckin({ corporateAccount, bookingClass, region });

/** A company's agreement for the bags and seats of a trip. */
export const fetchTripCorporateBenefits = service<TripCorporateRequest, CorporateAnswer>({
  name: 'getBenefitsCorporate',
  ...agreement('Profile', () => process.env.EXPO_PUBLIC_CORPORATE_EXTRAS_TOKEN),
  event: {
    recorder: 'tripHub',
    recordedAs: 'POST',
    when: ({ status }) => status !== undefined,
    bodyRQ: (request) => request,
    customAttributes: ({ corporateAccount }) => ({ corporateAccount }),
    names: ({ lastName, reservationCode }) => ({ lastName, reservationCode }),
    transactionId: ({ transactionId }) => transactionId,
  },
});

export interface CorporateTexts {
  boardingpassTitle: string;
  boardingpassDescription: string;
  title: string;
  description: string;
  image: string;
}

const requestTexts = service<{ corporate: string; language: string }, Partial<CorporateTexts>[]>({
  name: 'cobrandBenefitsCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/corporatebenefitsapp',
  query: ({ corporate, language }) => ({ corporate, language, reason: 1 }),
  expects: aList(
    maybe(
      aRecordWithAny({
        boardingpassTitle: aText,
        boardingpassDescription: aText,
        title: aText,
        description: aText,
        image: aText,
      }),
    ),
  ),
  event: null,
});

export const fetchCobrandBenefitsCMS = (corporate: string, language: string) =>
  requestTexts({ corporate, language });
