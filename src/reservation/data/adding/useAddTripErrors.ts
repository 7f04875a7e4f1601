import { getCmsError } from '@/core/cms/errors/getCmsError';
import { useTranslate } from '@/core/copy/translate';
import { showDialog } from '@/platform/dialog';

/** Tells why a trip could not be added, in the editors' words for that reason or in the app's own. */
export function useAddTripErrors() {
  const translate = useTranslate();

  const displayAddTripError = async (errorId: string): Promise<void> => {
    const texts = await getCmsError(errorId);
    showDialog({
      title: texts?.title || translate('TH_ADD_TRIP_ERROR_TITLE'),
      message: texts?.subtitle || translate('TH_ADD_TRIP_ERROR'),
      buttons: [{ text: texts?.buttonTitle || translate('GENERAL_CLOSE') }],
    });
  };
  return { displayAddTripError };
}
