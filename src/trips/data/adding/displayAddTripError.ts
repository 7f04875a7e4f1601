import { getCmsError } from '@/core/cms/errors/getCmsError';
import { translate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';

/** Tells why a trip could not be added, in the editors' words for that reason or in the app's own. */
export async function displayAddTripError(errorId: string): Promise<void> {
  const texts = (await getCmsError(errorId)) ?? {
    title: translate('TH_ADD_TRIP_ERROR_TITLE'),
    subtitle: translate('TH_ADD_TRIP_ERROR'),
    buttonTitle: translate('GENERAL_CLOSE'),
  };
  showDialog({ title: texts.title, message: texts.subtitle, buttons: [{ text: texts.buttonTitle }] });
}
