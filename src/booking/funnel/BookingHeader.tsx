/*
 * Draws the bar above a booking screen, with the title, an optional line for route and days, and
 * an optional step indicator. The second line is built from the search's itinerary, trip type and
 * language, and the remaining props go straight to the general header.
 */
import type { Copy } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { formatItineraryHeader } from '@/core/dates/bookingLabels';
import type { CurrentStep } from '@/core/navigation/routes';
import { Steps } from '@/design-system/components/flow/Steps';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import type { CustomHeaderProps } from '@/design-system/components/header/CustomHeaderController';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useItineraryList, useTripType } from '../store/bookingForm';

const DEFAULT_NUMBER_STEPS = 4;

interface BookingHeaderProps extends CustomHeaderProps {
  title: Copy;
  /** Route and days under the title. */
  hasItineraryHeader?: boolean;
  /** With it the header shows the steps. */
  currentStep?: CurrentStep;
}

/** The bar above a screen of the booking. */
export function BookingHeader({ title, hasItineraryHeader = true, currentStep, ...bar }: BookingHeaderProps) {
  // Only the first entry is read. It is undefined for an empty list, which the check for a
  // departure below also covers.
  const itinerary = useItineraryList()[0];
  const tripType = useTripType();
  const language = useLanguageCode();
  const detail =
    hasItineraryHeader && itinerary?.departure ? formatItineraryHeader(itinerary, language, tripType) : '';
  // The caller's props are spread last, so they win over the settings made here. The bottom border
  // is dropped by default when the steps follow directly beneath.
  return (
    <>
      <CustomHeader
        setHeaderColorWithTheme
        showBorderBottom={!currentStep}
        customHeaderTitle={{
          component: <HeaderTitle title={title} detail={detail} testID="bknHome_lbl_bookingHeader" />,
        }}
        {...bar}
      />
      {currentStep && <Steps step={currentStep} total={DEFAULT_NUMBER_STEPS} />}
    </>
  );
}
