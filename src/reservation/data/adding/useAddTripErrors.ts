import type { CmsError } from '@/core/cms/errors/getCmsError';
import { getCmsError } from '@/core/cms/errors/getCmsError';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { isRefusal } from '@/core/requests/failure';
import { showDialog } from '@/platform/dialog';

const NOT_FOUND = /\bNOT_FOUND$/;

/**
 * Tells why a trip could not be added; a refusal in the editors' words for its reason, if they have some. Theirs for a
 * reservation that is not found speak of its code, which who looked for a ticket has never typed.
 */
export function useAddTripErrors({ isOfTicket = false } = {}) {
  const translate = useTranslate();
  const navigation = useNavigation();

  /** `onRetry` is offered where the airline has not said no. */
  const displayAddTripError = async (
    failure: unknown,
    onClose?: () => void,
    onRetry?: () => void,
  ): Promise<void> => {
    const isLostTicket = isOfTicket && isRefusal(failure) && NOT_FOUND.test(failure.reason);
    const textsOf = async (): Promise<CmsError | undefined> => {
      // Only the airline can say that it has no such trip.
      if (!isRefusal(failure))
        return {
          title: translate('TH_ADD_TRIP_NO_ANSWER_TITLE'),
          subtitle: translate('TH_ADD_TRIP_NO_ANSWER'),
        };
      if (!isLostTicket) return getCmsError(failure.reason);
      return { title: translate('TH_ADD_TICKET_ERROR_TITLE'), subtitle: translate('TH_ADD_TICKET_ERROR') };
    };
    const texts = await textsOf();
    const close = { text: texts?.buttonTitle || translate('GENERAL_CLOSE'), onPress: onClose };
    const contact = isLostTicket && {
      text: translate('TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON'),
      onPress: () => openContact(navigation),
    };
    const retry = !isRefusal(failure) &&
      onRetry && { text: translate('GENERAL_ERROR_BUTTON_TRY'), onPress: onRetry };
    const wayOn = contact || retry;
    showDialog({
      title: texts?.title || translate('TH_ADD_TRIP_ERROR_TITLE'),
      message: texts?.subtitle || translate('TH_ADD_TRIP_ERROR'),
      buttons: wayOn ? [{ ...close, style: 'cancel' }, wayOn] : [close],
    });
  };
  return { displayAddTripError };
}
