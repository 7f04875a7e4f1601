import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
import { recordModel } from '@/core/validation/recordModel';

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

  getCobrandingC(): boolean {
    return this.coBrandingC === 'true';
  }

  showCorporateBannerInBP(): boolean {
    return this.b2b2cMessagingC;
  }

  showGenericCopyInBPView(): boolean {
    return this.b2b2cGenericC;
  }

  showGenericCopyInConfirmationView(): boolean {
    return !this.getCobrandingC();
  }

  showLogo(): boolean {
    return this.logoOffOn;
  }
}

interface CorporateRequest {
  corporateAccount: string;
  bookingClass: string;
  region: string;
  flow: string;
  token?: string;
}

/** A company's agreement for a booking class and region. Each flow asks under its own name, with its own token. */
export const corporateBenefits = service<CorporateRequest, Partial<CorporateBenefitsRecord>>({
  name: 'benefitsCoreCorporate',
  family: 'PROFILE',
  method: 'GET',
  path: 'uc/benefitscore/corporate',
  query: ({ corporateAccount, bookingClass, region }) => ({ corporateAccount, bookingClass, region }),
  headers: ({ flow, token }) => ({ flow, pos: 'app', token }),
  expects: aRecord({ id: aText }),
  event: { recorder: 'general', eventType: 'mobileRequestEventsCKI' },
});

export const fetchBenefitsCoreCorporate = (corporateAccount: string, bookingClass: string, region: string) =>
  corporateBenefits({
    corporateAccount,
    bookingClass,
    region,
    flow: 'CHECKIN',
    token: process.env.EXPO_PUBLIC_CORPORATE_BENEFITS_TOKEN,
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
    aRecord({
      boardingpassTitle: maybe(aText),
      boardingpassDescription: maybe(aText),
      title: maybe(aText),
      description: maybe(aText),
      image: maybe(aText),
    }),
  ),
  event: null,
});

export const fetchCobrandBenefitsCMS = (corporate: string, language: string) =>
  requestTexts({ corporate, language });
