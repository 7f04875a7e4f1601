/*
 * Answers two requests about a member's activity: the movements of the account between two days,
 * and the two notices shown with them. The statement turns both query dates into ISO days, refuses
 * a span it cannot use, and then filters the movements of the member whom forOwner hands over. The
 * notices depend only on the call, through its language and its origin. The exported list also
 * carries the promotion endpoints for cobrand cards, so registering it registers those too.
 */
import type { ActivityTexts } from '@/loyalty/activity/fetchActivity';
import { pageUrl } from '../content/pages';
import { movementsOf } from '../members/movements';
import { accountInQuery, forOwner } from '../members/profile';
import type { Endpoint } from '../service';
import { answer, languageOf, refuse } from '../service';
import { cobrandPromotionEndpoints } from './cobrandPromotions';

/** "05/03/2027" as "2027-03-05". */
const dayOf = (text: string | null): string =>
  /^\d\d\/\d\d\/\d{4}$/.test(text ?? '') ? (text ?? '').split('/').reverse().join('-') : '';

const accountStatement: Endpoint = {
  service: 'fetchActivityProfile',
  family: 'LOYALTY',
  method: 'GET',
  path: 'uc/account-statement',
  handle: forOwner(accountInQuery, (member, { query, world }) => {
    // A missing date and one of another shape both become an empty string, so the check below
    // needs one test for each. ISO days sort as text in calendar order, which makes `end < start`
    // a true comparison of dates.
    const [start, end] = [dayOf(query.get('startDate')), dayOf(query.get('endDate'))];
    if (start === '' || end === '' || end < start) return refuse(400, 'ERR.UC.STATEMENT.BAD_REQUEST');
    return answer({
      transactions: movementsOf(member, world).filter(({ date }) => {
        // Only the day part is compared, so a movement late on the end day still counts. Both ends
        // are included: a span from 2027-03-05 to 2027-03-05 gives that one day.
        const day = date.slice(0, 10);
        return day >= start && day <= end;
      }),
    });
  }),
};

const activityContent: Endpoint = {
  service: 'fetchActivityCMS',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/myactivityapp',
  handle: (call) => {
    const say = (en: string, es: string): string => ({ en, es })[languageOf(call)];
    const pageOf = (page: string): string => pageUrl(new URL(call.request.url).origin, page);
    return answer({
      giftAction: {
        title: say('A gift from us. Call us to use it.', 'Un regalo de nuestra parte. Llámanos para usarlo.'),
        textButton: say('Call us', 'Llamar'),
        actionType: 'phonenumber',
        ctaButton: '+525551334000',
      },
      endCard: {
        title: say('Is a flight missing here?', '¿Falta un vuelo aquí?'),
        textButton: say('Claim its points', 'Reclamar sus puntos'),
        actionType: 'wrapper',
        ctaButton: pageOf('es-mx/zenqora-rewards/acreditacion-retroactiva'),
      },
    } satisfies ActivityTexts);
  },
};

export const activityEndpoints: Endpoint[] = [
  accountStatement,
  activityContent,
  ...cobrandPromotionEndpoints,
];
