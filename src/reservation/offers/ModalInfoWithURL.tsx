import type { Copy } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { openAddress } from '@/platform/links';
import type { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';
import type { FlightDetail } from '../model/FlightDetail';

interface ModalInfoWithURLProps {
  visible: boolean;
  alertTitle: Copy;
  alertDescription: Copy;
  alertButton: Copy;
  /** Without an address there is no button. */
  urlModal?: string;
  dataForMetrics?: FlightDetail;
  /** Analytics hears of the press only where this is given. */
  screenForMetrics?: keyof typeof SubFunnels;
  /** Told however the sheet is closed; opening the page leaves it open. */
  onCloseModal: () => void;
  testID?: string;
}

/** A note with a button that opens a page outside the app. */
export function ModalInfoWithURL(props: ModalInfoWithURLProps) {
  const { alertButton, alertDescription, alertTitle, onCloseModal, testID, visible } = props;
  const { dataForMetrics, screenForMetrics, urlModal } = props;

  const open = (address: string): void => {
    openAddress(address);
    if (!screenForMetrics) return;
    // Analytics learns the page alone: the query may hold all that it takes to open a booking.
    const [page = ''] = address.split('?');
    outboundAnalyticData(screenForMetrics === 'MY_TRIPS' ? '' : dataForMetrics, page, screenForMetrics);
  };

  return (
    <CustomBottomSheetModal visible={visible} enableDynamicSizing testID={testID} onClose={onCloseModal}>
      <SheetBody>
        <TextBase copyID={alertTitle} textType="title3" role="heading" />
        <TextBase copyID={alertDescription} textType="body1" fontColor="TextSeconday" />
        {!!urlModal && (
          <AppButton
            appearance="outline"
            copyID={alertButton}
            iconRight={<CustomIcon name="SystemInverse16" />}
            onPress={() => open(urlModal)}
          />
        )}
        <AppButton appearance="text" copyID="GENERAL_CLOSE" onPress={onCloseModal} />
      </SheetBody>
    </CustomBottomSheetModal>
  );
}
