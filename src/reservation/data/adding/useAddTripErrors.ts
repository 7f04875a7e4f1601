import type { CmsError } from '@/core/cms/errors/getCmsError';
import { getCmsError } from '@/core/cms/errors/getCmsError';
import { useTranslate } from '@/core/copy/translate';
import { isRefusal } from '@/core/requests/failure';
import { showDialog } from '@/platform/dialog';

const NOT_FOUND = /\bNOT_FOUND$/;

/**
 * Tells why a trip could not be added; a refusal in the editors' words for its reason, if they have some. Theirs for a
 * reservation that is not found speak of its code, which who looked for a ticket has never typed.
 */
export function useAddTripErrors({ isOfTicket = false } = {}) {
  const translate = useTranslate();

  /** `onRetry` is offered where the airline has not said no. */
  const displayAddTripError = async (
    failure: unknown,
    onClose?: () => void,
    onRetry?: () => void,
  ): Promise<void> => {
    const textsOf = async (): Promise<CmsError | undefined> => {
      // Only the airline can say that it has no such trip.
      if (!isRefusal(failure))
        return {
          title: translate('TH_ADD_TRIP_NO_ANSWER_TITLE'),
          subtitle: translate('TH_ADD_TRIP_NO_ANSWER'),
        };
      if (!isOfTicket || !NOT_FOUND.test(failure.reason)) return getCmsError(failure.reason);
      return { title: translate('TH_ADD_TICKET_ERROR_TITLE'), subtitle: translate('TH_ADD_TICKET_ERROR') };
    };
    const texts = await textsOf();
    const close = { text: texts?.buttonTitle || translate('GENERAL_CLOSE'), onPress: onClose };
    showDialog({
      title: texts?.title || translate('TH_ADD_TRIP_ERROR_TITLE'),
      message: texts?.subtitle || translate('TH_ADD_TRIP_ERROR'),
      buttons:
        onRetry && !isRefusal(failure)
          ? [
              { ...close, style: 'cancel' },
              { text: translate('GENERAL_ERROR_BUTTON_TRY'), onPress: onRetry },
            ]
          : [close],
    });
  };
  return { displayAddTripError };
}
