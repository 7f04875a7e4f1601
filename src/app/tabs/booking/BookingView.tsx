import styled from 'styled-components/native';
import { queryClient } from '@/core/cache/queryClient';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { Screen } from '@/design-system/components/containers/Screen';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { BookingLinkout } from './BookingLinkout';
import { BookingNavigation } from './BookingNavigation';

/** What the storefront decides about the Booking tab. */
export function useBookingController() {
  const { isBookingFlowEnabled, isPromoActive, redirectPersoWeb } = useStorefront();
  return { isBookingFlowEnabled, isPromoActive, redirectPersoWeb };
}

/** The root of the Booking tab. Where the storefront sells no flights in the app, it leads to the website. */
export default function BookingView() {
  const { isBookingFlowEnabled } = useBookingController();
  const { isError, isLoading, isSuccess } = useStorefront();
  if (isBookingFlowEnabled) return <BookingNavigation />;
  // Before its record is there nobody knows what the storefront sells.
  if (isSuccess) return <BookingLinkout />;
  return (
    <Room>
      {isError && !isLoading ? (
        <ScreenNotLoaded retry={() => queryClient.refetchQueries({ queryKey: ['storefront'] })} />
      ) : (
        <CenteredIndicator />
      )}
    </Room>
  );
}

const Room = styled(Screen)`
  padding: ${HORIZONTAL_PADDING}px;
`;
