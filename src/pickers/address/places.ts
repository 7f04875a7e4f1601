/*
 * Defines the two GET calls to the places service: one lists the addresses or postal codes that
 * fit a text, the other gives the parts of one place. The `place_id` of a prediction is what the
 * second call is asked with. Both hand `service` a function for the URL, the shape that the answer
 * must have, and the common settings with their error texts.
 */
import { localAddress } from '@/core/config/localAddress';
import type { Reply } from '@/core/requests/http';
import { joinUrl } from '@/core/requests/http';
import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe, someOf } from '@/core/validation/expected';

export interface Prediction {
  place_id: string;
  structured_formatting?: { main_text?: string };
  /** The parts of the address, from the street to the country. */
  terms?: { value?: string }[];
}

/**
 * An HTTP success may still carry a refusal in `status`. The call accepts 'OK' and 'ZERO_RESULTS',
 * so finding nothing is an ordinary answer and other values are not.
 */
export interface Predictions {
  predictions: Prediction[];
  status: string;
}

export interface PlaceDetails {
  name?: string;
  /**
   * One part may have several types, so readers look for a type within `types` and not for a
   * position in the list.
   */
  address_components: { long_name?: string; types: string[] }[];
}

interface Asked {
  country: string;
  language: string;
}

const key = (): string => process.env.EXPO_PUBLIC_GOOGLE_PLACES_API_KEY ?? '';

/**
 * An empty setting falls back to the local address too, because of `||`. URLSearchParams escapes
 * the typed text, so an '&' in it cannot start another parameter.
 */
const urlOf = (path: string, query: Record<string, string>): string =>
  `${joinUrl(process.env.EXPO_PUBLIC_PLACES_URL || localAddress('PLACES'), path)}?${new URLSearchParams(query)}`;

/**
 * The order matters: without an answer there is no status to name, and the body is read only after
 * an HTTP success. A status of 500 gives 'HTTP error! status: 500'.
 */
function failure({ body, ok, status }: Reply): Error {
  if (status === undefined) return new Error('The places service did not answer');
  if (!ok) return new Error(`HTTP error! status: ${status}`);
  return new Error(
    (body as { error_message?: string } | undefined)?.error_message ?? 'No place in the answer',
  );
}

/** What is typed here is somebody's address: monitoring hears nothing of these calls. */
const common = { method: 'GET', event: null, failure } as const;

/** Addresses or postal codes that fit what was typed. */
export const fetchAddressAutocomplete = service<
  Asked & { input: string; types: 'address' | 'postal_code' },
  Predictions
>({
  ...common,
  name: 'addressAutocomplete',
  url: ({ country, input, language, types }) =>
    urlOf('maps/api/place/autocomplete/json', {
      components: `country:${country}`,
      input,
      key: key(),
      language,
      types,
    }),
  expects: aRecord({
    status: aText.matches(/^(?:OK|ZERO_RESULTS)$/),
    predictions: someOf(
      aRecord({
        place_id: aText,
        structured_formatting: maybe(aRecord({ main_text: maybe(aText) })),
        terms: maybe(aList(aRecord({ value: maybe(aText) }))),
      }),
    ),
  }),
});

/** The parts of one place's address. */
export const fetchAddressDetails = service<
  Asked & { placeId: string },
  { result: PlaceDetails },
  PlaceDetails
>({
  ...common,
  name: 'addressDetails',
  url: ({ country, language, placeId }) =>
    urlOf('maps/api/place/details/json', {
      components: `country:${country}`,
      key: key(),
      language,
      placeid: placeId,
    }),
  expects: aRecord({
    result: aRecord({
      name: maybe(aText),
      address_components: aList(maybe(aRecord({ long_name: maybe(aText), types: aList(aText) }))),
    }),
  }),
  // Unwraps the envelope, so callers get the place itself, as `extractDetails` reads it.
  answer: ({ result }) => result,
});
