import type { ByLanguage } from '@/core/copy/languages';
import type { Copy } from '@/core/copy/translate';
import { service } from '@/core/requests/service';
import { aFlag, aList, aRecord, aText, maybe } from '@/core/validation/expected';

/** What a traveller reads when the partner that flies the leg cannot check them in. */
export interface SeamlessErrorTexts {
  reason: string;
  title: string;
  description: string;
  icon: string;
  link: string;
  /** The icon is one of the app's own, not a picture of the CMS. */
  hasLocalImage: boolean;
}

const PREFIX = 'sds_provider_';

/** The partner that a reason names: "sds_provider_XX", with whatever the partner adds after the airline's code. */
export function validateReasonSeamlessCKIError(raw?: string | null) {
  const airline = /sds_provider_([a-z0-9]{2})(?![a-z0-9])/i.exec(raw ?? '')?.[1]?.toUpperCase();
  return { hasSeamlessAirline: airline !== undefined, reason: airline ?? raw ?? '' };
}

/** Under which reason the CMS keeps the texts of a partner. */
export const seamlessReasonOf = (airlineCode: string): string => PREFIX + airlineCode;

export const GENERIC_SEAMLESS_ERROR: SeamlessErrorTexts = {
  reason: '',
  title: '',
  description: 'CKI_CONFIRMATION_NOT_ELIGIBLE_DIGITAL_CKI' satisfies Copy,
  icon: '',
  link: '',
  hasLocalImage: false,
};

const builtIn = (airlineCode: string, title: string, description: string): SeamlessErrorTexts => ({
  reason: seamlessReasonOf(airlineCode),
  title,
  description,
  icon: 'BrandedStoriesEarlycheckin60',
  link: '',
  hasLocalImage: true,
});

/** What a traveller reads of a partner's refusal when the CMS has nothing to say. */
export const genericSeamlessErrors: ByLanguage<Partial<Record<string, SeamlessErrorTexts>>> = {
  en: {
    XX: builtIn(
      'XX',
      'Check in with our partner',
      'Our partner operates this flight and couldn’t finish your check-in here. Go to its counter at the airport.',
    ),
  },
  es: {
    XX: builtIn(
      'XX',
      'Haz check-in con nuestro aliado',
      'Nuestro aliado opera este vuelo y no pudo terminar tu check-in aquí. Acude a su mostrador en el aeropuerto.',
    ),
  },
};

const requestTexts = service<{ reason: string; language: string; status: number }, SeamlessErrorTexts[]>({
  name: 'seamlessErrorCKICMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/seamlesserrorapp',
  query: ({ reason, language, status }) => ({ reason, language, status }),
  expects: aList(
    maybe(
      aRecord({
        reason: aText,
        title: maybe(aText, ''),
        description: maybe(aText, ''),
        icon: maybe(aText, ''),
        link: maybe(aText, ''),
        hasLocalImage: maybe(aFlag, false),
      }),
    ),
  ),
  event: { recorder: 'general', eventType: 'mobileRequestEventsCKI' },
});

/** The CMS's texts for a partner's refusal. `status` is 1 for the dark theme and 0 for the light one. */
export const fetchSeamlessCKIErrorsCMS = (reason: string, language: string, status: number) =>
  requestTexts({ reason, language, status });
