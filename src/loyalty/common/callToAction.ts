import { BottomTabsScreens, ProfileScreens } from '@/core/navigation/routes';
import { regExps } from '@/core/validation/regExps';
import { isWebAddress, openAddress } from '@/platform/links';

/** What a call to action of the loyalty content does; its value says where to. Every comparison is exact. */
export const ActionTypeEnum = {
  link: 'link',
  phonenumber: 'phonenumber',
  inapp: 'inapp',
  wrapper: 'wrapper',
} as const;

/** Whether an action of this type opens a web page. */
export const leavesTheApp = (type: string): boolean =>
  type === ActionTypeEnum.link || type === ActionTypeEnum.wrapper;

const DESTINATIONS = {
  OPEN_BKN: BottomTabsScreens.BOOKING,
  OPEN_MY_TRIPS: BottomTabsScreens.MY_TRIPS,
  MY_ACTIVITY: ProfileScreens.RewardsActivity,
} as const;

type Destination = (typeof DESTINATIONS)[keyof typeof DESTINATIONS];

/** The route of a destination within the app; the empty text for a code that is none. */
export const getNavigateTo = (code: string): Destination | '' =>
  Object.hasOwn(DESTINATIONS, code) ? DESTINATIONS[code as keyof typeof DESTINATIONS] : '';

/** The pattern is a global one, with which `test` would go on from the last match. */
const looksLikeURL = (text: string): boolean => text.search(regExps.URL) >= 0;

/** Opens the dialler; what is no phone number does nothing. */
export function openPhone(number: string): void {
  if (regExps.PHONE_NUMBER_CTA.test(number)) openAddress(`tel:${number}`);
}

/** Opens the device's browser; what is no web address does nothing. */
export function openNavigator(url: string): void {
  if (looksLikeURL(url) && isWebAddress(url)) openAddress(url);
}

/** The value when it can be the address of a page within the app, else the empty text. */
const getPage = (value?: string | null): string => (value && looksLikeURL(value) ? value : '');

/**
 * What carries out an action of the given type: a function that takes the value, or for a page within the app its
 * address, empty when the value is none. Nothing for an unknown type.
 */
export function getActionByType(type?: string | null, value?: string | null) {
  switch (type) {
    case ActionTypeEnum.link:
      return openNavigator;
    case ActionTypeEnum.phonenumber:
      return openPhone;
    case ActionTypeEnum.inapp:
      return getNavigateTo;
    case ActionTypeEnum.wrapper:
      return getPage(value);
    default:
      return undefined;
  }
}
