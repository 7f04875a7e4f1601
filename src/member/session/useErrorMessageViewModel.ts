import { onlineManager } from '@tanstack/react-query';
import type { CmsError } from '@/core/cms/errors/getCmsError';
import { errorMessage } from '@/core/cms/errors/getCmsError';
import { inLanguage } from '@/core/copy/languages';
import { currentLanguage, translate } from '@/core/copy/translate';
import { shared } from '@/core/store/shared';
import { showDialog } from '@/platform/dialog';
import { handleLogErrorEvent } from '@/telemetry/analytics/serverErrorEvent';
import { Reasons } from './reasons';
import { refusalOf } from './refusal';

const GENERIC = {
  en: {
    title: 'Unexpected Error',
    subtitle: "We couldn't process your request, please try again.",
    buttonTitle: 'Ok',
  },
  es: {
    title: 'Error inesperado',
    subtitle: 'No nos fue posible procesar tu solicitud, por favor intenta de nuevo',
    buttonTitle: 'Aceptar',
  },
};

/** What there is to tell without a text of the editors: that the connection is gone, or else nothing in particular. */
const plainTexts = (language: string) => ({
  ...inLanguage(language, GENERIC),
  ...(!onlineManager.isOnline() && {
    title: translate('GENERAL_ERRORWIFI_NOINTERNET'),
    subtitle: translate('GENERAL_ERRORWIFI_NOINTERNETWI'),
  }),
});

/** An alert with the texts of the first item; without one it is the generic alert, or names the missing connection. */
export function showMessageErrorAlert(items: CmsError[] = [], language: string = currentLanguage()): void {
  const [item] = items;
  const plain = plainTexts(language);
  showDialog({
    title: item?.title || plain.title,
    message: item?.subtitle || plain.subtitle,
    buttons: [{ text: item?.buttonTitle || plain.buttonTitle }],
  });
}

const lastRequest = shared<{ status?: 'fetching' | 'success' | 'error'; answer?: CmsError[] }>({});

async function textsFor(id: string): Promise<CmsError[]> {
  lastRequest.replace({ ...lastRequest.read(), status: 'fetching' });
  try {
    const item = await errorMessage({ id, language: currentLanguage(), isOfProfile: true });
    const answer = item ? [item] : [];
    lastRequest.replace({ status: 'success', answer });
    return answer;
  } catch {
    lastRequest.replace({ status: 'error' });
    return [];
  }
}

/**
 * Tells the member why a service failed: in the editors' words for its reason, else in plain ones. Takes any
 * failure, resolves once the alert is open, and never rejects.
 */
export async function retreiveErrorMessage(
  error: unknown,
  subFunnel: string,
  service?: string,
): Promise<void> {
  const refusal = refusalOf(error);
  if (!refusal.reason || refusal.reason === Reasons.NOT_AVAILABLE) return showMessageErrorAlert();
  handleLogErrorEvent(refusal, subFunnel, service);
  showMessageErrorAlert(await textsFor(refusal.reason));
}

/** `retreiveErrorMessage`, with how its last request for the editors' words went. */
// Kept, though nothing uses it yet.
export function useErrorMessageViewModel() {
  const { answer, status } = lastRequest.useValue();
  return {
    retreiveErrorMessage,
    handleLogErrorEvent,
    dataErrorMessage: answer,
    isError: status === 'error',
    isFetching: status === 'fetching',
    isSuccess: status === 'success',
  };
}
