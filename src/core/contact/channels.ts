/*
 * Opens the ways to reach the airline outside the app: two chats and a phone call. The chat
 * addresses are built once, when the module loads, while the call centre's number is looked up at
 * each call because it follows the current language. The chats go straight to `Linking` and record
 * a rejection as a telemetry event; the call goes through `openAddress` and answers a failure with
 * a dialog.
 */
import { Linking } from 'react-native';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import type { Attributes } from '@/platform/vendors';
import { recordCustomEvent } from '@/telemetry/monitoring';
import type { ByLanguage } from '../copy/languages';
import { inLanguage } from '../copy/languages';
import { currentLanguage, translate } from '../copy/translate';

/**
 * Expo writes `EXPO_PUBLIC_` values into the bundle at build time and finds them only where the
 * full `process.env.NAME` stands in the code. A computed key or destructuring would leave them
 * undefined.
 */
const chatNumber = process.env.EXPO_PUBLIC_CONTACT_CHAT_NUMBER;
const chatPage = process.env.EXPO_PUBLIC_CONTACT_CHAT_PAGE;

/** The airline's chats, each empty in a build without its setting. */
export const urlWhatsApp = chatNumber ? `https://api.whatsapp.com/send?phone=${chatNumber}&text=Hola` : '';
export const urlMessenger = chatPage ? `https://m.me/${chatPage}` : '';

interface LinkFailure {
  eventType: string;
  errorMessage: string;
  errorStack?: string;
  /**
   * Spread last into the event, so a key named `errorMessage` or `errorStack` in here replaces the
   * one above.
   */
  additionalData?: Attributes;
}

/**
 * A missing stack becomes an empty string, so the event carries the attribute even then.
 */
export const openLinkingFailed = ({
  additionalData,
  errorMessage,
  errorStack = '',
  eventType,
}: LinkFailure) =>
  recordCustomEvent(eventType, 'errorEvent', { errorMessage, errorStack, ...additionalData });

/**
 * Binds the name and the address now and returns a handler without parameters, so it can be given
 * to a button as it is. Both handlers share this code, hence the name is passed as text: it tells
 * their events apart. The `catch` keeps a refused address from ending as an unhandled rejection.
 */
const chat = (functionName: string, url: string) => (): void =>
  void Linking.openURL(url).catch(({ message, stack }: Error) =>
    openLinkingFailed({
      eventType: 'openLinkingError',
      errorMessage: message,
      errorStack: stack,
      additionalData: { functionName, url },
    }),
  );

/**
 * Must stay below the addresses: `chat` takes their values at once, and a `const` read before its
 * own line throws.
 */
export const handleOpenWhatsApp = chat('handleOpenWhatsApp', urlWhatsApp);
export const handleOpenMessenger = chat('handleOpenMessenger', urlMessenger);

/**
 * A language added to `LANGUAGES` does not compile until it has a line here. The value may be
 * undefined, which `getCallCenterNumber` turns into an empty string.
 */
const CALL_CENTERS: ByLanguage<string | undefined> = {
  en: process.env.EXPO_PUBLIC_CONTACT_CALL_CENTER_EN,
  es: process.env.EXPO_PUBLIC_CONTACT_CALL_CENTER_ES,
};

/** The number of the call centre that speaks the app's language; empty in a build without its setting. */
export const getCallCenterNumber = (): string => inLanguage(currentLanguage(), CALL_CENTERS) ?? '';

export async function handleOpenCallCenter(): Promise<void> {
  const number = getCallCenterNumber();
  // Without a number the `||` stops at once: nothing is opened and the dialog shows. With one, the
  // dialog shows only if `openAddress` answers with a falsy value.
  if (!number || !(await openAddress(`tel:${number}`)))
    showDialog({ title: translate('GENERAL_MORE_MENU_CONTACT_ERROR_LINK') });
}
