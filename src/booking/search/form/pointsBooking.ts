/*
 * Takes a search that is to be paid with points out of the app and onto the website. A dialog asks
 * first; after a yes, the route and travellers are written into a translated link, two events are
 * recorded, and the link is opened. The caller gets one of three outcomes and decides on each what
 * becomes of the search.
 */
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { translate } from '@/core/copy/translate';
import { getFormatLink, getFormatRoute, getTravelers } from '@/core/reservation/itineraryTexts';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import { bookingGeneralEvent } from '@/telemetry/booking/events';
import { bookingCustomEvent } from '../../funnel/bookingCustomEvent';
import type { Region } from '../../model/searchAnswer';
import type { SearchForm } from '../../model/searchForm';
import { routeOf } from '../../model/searchForm';

/**
 * The group captures the host, with a port if there is one. Without a `g` flag the pattern keeps
 * no position between calls, so `exec` and `test` can share it.
 */
const WEB_ADDRESS = /^https?:\/\/([^/?#]+)/i;

/**
 * The promise settles only through a button. The dialog is not cancelable, since dismissing it any
 * other way would leave the caller waiting.
 */
const wantsToLeave = (): Promise<boolean> =>
  new Promise((resolve) =>
    showDialog({
      title: translate('BKG_ALPHA_MSG_TITLE'),
      message: translate('BKN_BOOKER_POINTS_ALERT'),
      buttons: [
        { text: translate('GENERAL_CANCEL_BUTTON_CANCEL'), style: 'cancel', onPress: () => resolve(false) },
        { text: translate('GENERAL_BUTTONS_CONTINUE'), onPress: () => resolve(true) },
      ],
      options: { cancelable: false },
    }),
  );

/** Flights are bought with points on the website only: asks the traveller, and opens the search there. */
export async function redirectToPointsPurchase(
  search: SearchForm,
  region: Partial<Region>,
  tier: string,
): Promise<'cancelled' | 'opened' | 'failed'> {
  if (!(await wantsToLeave())) return 'cancelled';
  const web = ConfigManager.getURL(BASEURL.WEB);
  const { itineraryList, passengers, tripType } = search;
  const link = getFormatLink(
    translate('BKN_BOOKER_REDIRECT_POINTS_FO', { web }),
    getFormatRoute(routeOf(search), tripType),
    getTravelers(passengers),
  );
  // Taken from a separate payment text, not from `link`; a text that doesn't start with http or
  // https gives an empty domain.
  const domain = WEB_ADDRESS.exec(translate('BKN_BOOKER_POINTS_PAYMENT_URL_WEB', { web }))?.[1] ?? '';
  bookingGeneralEvent(
    Events.OUTBOUND_CLICK,
    SubFunnels.BOOKER,
    tier,
    itineraryList,
    region,
    tripType,
    domain,
    link,
  );
  bookingCustomEvent('redirectToPointsPurchase', { ...routeOf(search) });
  // The address is a text of the CMS.
  return WEB_ADDRESS.test(link) && (await openAddress(link)) ? 'opened' : 'failed';
}
