import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { isIOS } from '@/platform/device';
import { usePerso } from '../perso/usePerso';
import { CardStrip } from './CardStrip';
import { DestinationOffer } from './DestinationOffer';
import { allDealsUrl } from './offer';
import { useLeaveApp } from './useLeaveApp';

/** Of the heading and a row of cards. */
const HEIGHT = 256;

/** The destinations on offer for the member, side by side. */
export default function HomeOffers() {
  const { data, isLoading, itemsCarousel } = usePerso();
  const { languageCode } = useStorefront();
  const leaveApp = useLeaveApp();
  if (isLoading) return <Skeleton width="100%" height={HEIGHT} />;
  if (itemsCarousel.length === 0) return null;
  return (
    <Column>
      <Row>
        <Title copyID="HOME_OFFERS_TITLE" textType="title4" role="heading" />
        <All role="link" onPress={() => leaveApp(allDealsUrl(languageCode, isIOS ? 'ios' : 'android'))}>
          <TextBase copyID="HOME_OFFERS_ALL" textType="footnote" fontColor="CTATextLinks" />
          <CustomIcon name="SystemControlsLinkout24" />
        </All>
      </Row>
      <CardStrip
        cards={itemsCarousel.map((item) => ({
          key: `${item.iata}/${item.title}`,
          draw: (width) => <DestinationOffer kind="item" data={data} item={item} width={width} />,
        }))}
      />
    </Column>
  );
}

const Column = styled.View`
  gap: 12px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
`;

const Title = styled(TextBase)`
  flex-shrink: 1;
`;

const All = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
