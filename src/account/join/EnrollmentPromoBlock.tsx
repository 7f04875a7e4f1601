import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { useIsGuest } from '@/member/session/useIsGuest';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import { outboundAnalyticData } from '@/telemetry/trips/outboundClick';
import { useProgrammePage } from './useProgrammePage';

/** Leads a guest to the programme's page on the website. */
export default function EnrollmentPromoBlock() {
  const isGuest = useIsGuest();
  const { exploreNow } = useEnrollmentPromoBlock();
  if (!isGuest) return null;
  return (
    <EnrollmentPromoBlockContainer>
      <Heading>
        <CustomIcon name="NewSystemZQRewards" />
        <EnrollmentPromoText copyID="ZQR_JOIN_DISCOVER" textType="body1" />
      </Heading>
      <AppButton isSmall appearance="outline" copyID="ZQR_JOIN_EXPLORE" onPress={exploreNow} />
    </EnrollmentPromoBlockContainer>
  );
}

function useEnrollmentPromoBlock() {
  const translate = useTranslate();
  const page = useProgrammePage();
  return {
    exploreNow: (): void =>
      showDialog({
        title: translate('BKG_ALPHA_MSG_TITLE'),
        message: translate('ZQR_ENROLLMENT_DIRECT_ZQ'),
        buttons: [
          { text: translate('GENERAL_CANCEL_BUTTON_CANCEL'), style: 'cancel' },
          {
            text: translate('GENERAL_ALERTS_ACCEPT'),
            onPress: () => {
              void openAddress(page);
              void outboundAnalyticData(undefined, page, 'PROFILE');
            },
          },
        ],
      }),
  };
}

const EnrollmentPromoBlockContainer = styled.View`
  gap: 16px;
  padding: 16px;
  ${cardGround}
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const EnrollmentPromoText = styled(TextBase)`
  flex: 1;
`;
