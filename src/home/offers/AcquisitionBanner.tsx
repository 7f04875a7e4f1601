import styled from 'styled-components/native';
import type { HomeParams } from '@/app/routes';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Texts } from '@/design-system/components/flow/cards';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { openAddress } from '@/platform/links';
import { buildDynamicID } from '@/reservation/leg-card/test-ids/generateAutomatedID';
import { logSelectPromotionEvent, logViewPromotionEvent } from '@/telemetry/analytics/loginEvents';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useGetAcquisitionBannersViewModel } from './acquisitionBanners';
import { TrackVisibility } from './TrackVisibility';

/** Invites to a co-brand card, or tells its holders what it gives them. */
export default function AcquisitionBanner() {
  const navigation = useNavigation<HomeParams>();
  const isLargeText = useBreakpoint() === 'high';
  const { banner, cobrand, content } = useGetAcquisitionBannersViewModel();
  if (!banner || !content) return null;
  const { actionable, description, image, title } = content;
  const { nidTitle, showTermsAndConditions, type, tycUrlAcquisition } = banner;
  const reported = {
    itemId: type,
    subFunnel: SubFunnels.CONTACT_HOME,
    title: `${nidTitle}|${title}`.trim(),
  };

  const onPress = (): void => {
    if (!actionable) {
      navigation.navigate('CobrandBenefits');
      return;
    }
    logSelectPromotionEvent(reported);
    void openAddress(actionable);
  };
  return (
    <TrackVisibility onVisible={() => logViewPromotionEvent(reported)}>
      <Card testID={buildDynamicID(cobrand, cobrand ? 'Info' : 'Acq', 'acquiHome')}>
        <Press onPress={onPress} $isLargeText={isLargeText}>
          {image !== '' && !isLargeText && (
            <Picture source={{ uri: getLinkToCMSImage(image) }} resizeMode="cover" />
          )}
          <Words>
            <TextBase copyID={asIs(title)} textType="body2" />
            <TextBase copyID={asIs(description)} fontColor="TextSeconday" />
          </Words>
          <CustomIcon name={actionable ? 'SystemControlsLinkout24' : 'SystemControlsChevronright24'} />
        </Press>
        {showTermsAndConditions && tycUrlAcquisition !== '' && (
          <Terms role="link" onPress={() => void openAddress(tycUrlAcquisition)}>
            <TextBase copyID="HOME_COBRAND_TERMS" textType="caption1" fontColor="TextSeconday" />
          </Terms>
        )}
      </Card>
    </TrackVisibility>
  );
}

const Card = styled.View`
  overflow: hidden;
  ${cardGround}
`;

/** Large letters take the room of the picture. */
const Press = styled(Touchable)<{ $isLargeText: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 0 16px 0 ${({ $isLargeText }) => ($isLargeText ? 16 : 0)}px;
`;

const Picture = styled(CachedImage)`
  align-self: stretch;
  width: 96px;
  min-height: 96px;
`;

const Words = styled(Texts)`
  padding: 16px 0;
`;

const Terms = styled(Touchable)`
  justify-content: center;
  padding: 0 16px;
`;
