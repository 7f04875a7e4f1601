/*
 * Puts one suggested extra on Home, a bag or a seat, as a row with picture or icon, title and
 * price. The outer component decides from the nearest trip's header whether a suggestion is
 * fitting at all; the inner one asks for the extra itself and renders nothing without one. The
 * press handler comes ready-made with the extra.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import type { HeaderKind } from '../trip/headerState';
import { isOpenToExtras } from '../trip/headerState';
import { useNearestHeader } from '../trip/useNearestHeader';
import type { NearestTrip } from '../trip/useNearestTrip';
import { BAGGAGE, SEATS, useAncillariesPerso } from './useAncillariesPerso';

/** Icons for cards without a picture, by the kind of extra. */
const GLYPHS: Record<string, IconName> = {
  [BAGGAGE]: 'BrandedManageBaggage32',
  [SEATS]: 'BrandedManageSeat32',
};

/**
 * Other kinds, such as a delayed or cancelled flight or a boarding pass, get no suggestion.
 */
const IN_PEACE: readonly HeaderKind[] = ['manage', 'checkin'];

/** Suggests a bag or a seat while the traveller can still add one in peace. */
export default function ExtrasCard() {
  // The suggestion is a separate component because its hook needs a trip, and hooks cannot be
  // called after an early return.
  const nearest = useNearestHeader();
  if (!nearest || !IN_PEACE.includes(nearest.header.kind) || !isOpenToExtras(nearest.header)) return null;
  return <Suggestion trip={nearest.trip} />;
}

function Suggestion({ trip }: { trip: NearestTrip }) {
  const extra = useAncillariesPerso(trip);
  if (!extra) return null;
  // An empty image path selects the icon, and a kind without an icon of its own falls back to the
  // baggage one.
  const { imageCms, item, onPress, price } = extra;
  // Without a price or its currency code the amount is falsy, and the row shows the card's
  // description instead. That is the case for seats, which come without a price.
  const amount = price?.currencyCode && formatPriceCurrency(price.total, price.currencyCode);
  return (
    <CardList>
      <FlowRow
        testID="home_extras"
        icon={
          imageCms === '' ? (
            <CustomIcon name={GLYPHS[item.ancillaryType] ?? 'BrandedManageBaggage32'} />
          ) : (
            <Picture source={{ uri: imageCms }} resizeMode="contain" />
          )
        }
        title={asIs(item.title)}
        detail={amount ? 'TH_HOME_EXTRA_PRICE' : asIs(item.description)}
        detailOptions={{ price: amount }}
        onPress={onPress}
      />
    </CardList>
  );
}

const Picture = styled(CachedImage)`
  width: 48px;
  height: 48px;
`;
