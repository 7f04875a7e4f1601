import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { UnavailableContent } from '../../flight-details/UnavailableContent';
import { FlightBaggage } from './FlightBaggage';
import { useFlightBaggageController } from './useFlightBaggageController';

interface BaggageWithLoaderProps {
  legCode: string;
  /** One passenger; everybody without it. */
  nameNumber?: string;
  isNavigatingFromModal?: boolean;
}

/** Height of a card with three kinds of bags. */
const CARD_HEIGHT = 150;

/** The baggage of a leg, its place while it loads, or a word about its failure. */
export function BaggageWithLoader(props: BaggageWithLoaderProps) {
  const { isError, isLoading, ...baggage } = useFlightBaggageController(props);
  if (isError) return <UnavailableContent text="TH_ERROR_INFORMATION_NOT_LOAD" paddingVertical="45px" />;
  return (
    <SkeletonWrapper isLoading={isLoading} width="100%" height={CARD_HEIGHT}>
      <FlightBaggage {...baggage} testID={`baggage_${props.legCode}`} />
    </SkeletonWrapper>
  );
}
