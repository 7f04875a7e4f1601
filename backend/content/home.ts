/*
 * Answers two requests: which extras to offer, in the caller's language, and whether meals can be
 * chosen ahead. The first maps a fixed table; the second only checks that the request names at
 * least one segment.
 */
import type { Endpoint, Language } from '../service';
import { answer, fieldsOf, languageOf } from '../service';

interface ExtraCard extends Record<Language, { title: string; description: string }> {
  ancillaryType: 'baggage' | 'seats';
}

const EXTRAS: ExtraCard[] = [
  {
    ancillaryType: 'baggage',
    en: { title: 'Take one more bag', description: 'It costs less now than at the airport.' },
    es: { title: 'Lleva una maleta más', description: 'Ahora cuesta menos que en el aeropuerto.' },
  },
  {
    ancillaryType: 'seats',
    en: { title: 'Choose where to sit', description: 'Someone on your trip has no seat yet.' },
    es: { title: 'Elige dónde sentarte', description: 'Alguien de tu viaje aún no tiene asiento.' },
  },
];

interface MealQuestion {
  /**
   * Left as unknown because only the number of segments counts, never what is in them.
   */
  segments: unknown[];
}

/** What the content service and the kitchen know for the first screen. */
export const homeEndpoints: Endpoint[] = [
  {
    service: 'ancillariesPersoCMS',
    family: 'CMS_URL',
    method: 'GET',
    path: 'api/v1/ancillariesapp',
    // The nid is the row's position from 1, so baggage is "1" and seats "2", and reordering the
    // table changes them. Of the two languages only the chosen one's title and description are
    // spread into the card.
    handle: (call) =>
      answer(
        EXTRAS.map(({ ancillaryType, ...texts }, index) => ({
          nid: String(index + 1),
          ancillaryType,
          ...texts[languageOf(call)],
        })),
      ),
  },
  {
    service: 'eligibilityMealPreselect',
    family: 'MYTRIPS',
    method: 'POST',
    path: 'tb/meals/routemeals',
    handle: (call) => {
      // A body without segments counts as an empty list and so gives isEligible false.
      const { segments = [] } = fieldsOf<MealQuestion>(call);
      return answer({ isEligible: segments.length > 0 });
    },
  },
];
