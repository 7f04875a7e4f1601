/*
 * Heads the baggage screen with a sentence on what the fare includes, the reason if baggage is
 * closed, and a corporate banner where one applies. The hook below writes a sentence for each leg
 * whose fare is known, merges equal ones and returns a single message. An empty message means
 * there is nothing certain to say, and while benefits load a skeleton takes its place.
 */
import { useTranslate } from '@/core/copy/translate';
import { Column } from '@/design-system/components/flow/cards';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { CorporateAnswer } from '@/reservation/benefits/corporateBenefits';
import { carryOnOf } from '@/reservation/benefits/includedBags';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import { CorporateType } from '@/reservation/model/vocabulary';
import { CorporateBenefitBanner } from '../../benefits/CorporateBenefitBanner';
import type { TripBaggage } from '../TripBaggage';

interface HeaderManageBaggageProps {
  baggage: TripBaggage;
  corporate?: CorporateAnswer;
  isLoadingBalance: boolean;
  isLoadingBenefits: boolean;
}

/** What the fare includes, and whether a company has a part in it. */
export function HeaderManageBaggage(props: HeaderManageBaggageProps) {
  const { closed } = props.baggage;
  const { message, showsBanner } = useFareMessageController(props);
  return (
    <>
      <Column $gap={4}>
        <TextBase copyID="TH_BAGS_HEADING" textType="largeTitle3" role="heading" />
        {message !== '' && <TextBase fontColor="TextSeconday">{message}</TextBase>}
        {closed && <TextBase copyID={CLOSED_WORDS[closed]} textType="body2" />}
        {message === '' && props.isLoadingBenefits && <Skeleton height={40} width="100%" />}
      </Column>
      {showsBanner && <CorporateBenefitBanner nameIcon="CorporatePartnerIcon16" section="BAGGAGE" />}
    </>
  );
}

function useFareMessageController({
  baggage,
  corporate,
  isLoadingBalance,
  isLoadingBenefits,
}: HeaderManageBaggageProps) {
  const translate = useTranslate();
  const { fares, trip } = baggage.sources;
  const known = baggage.legs.flatMap(({ legCode }) => fares[legCode] ?? []);
  // The finished sentences are compared, not the fares: two legs with one 23 kg bag and the same
  // carry-on leave one entry, while 23 kg and 32 kg leave two and lead to the general wording.
  const messages = new Set(
    known.map((fare) => {
      const { quantities, weightKg } = fare.checkedBags;
      const { quantity, weightKg: carryOnKg } = carryOnOf(fare);
      return [
        translate(quantities.ADT > 0 ? 'TH_BAGS_FARE_INCLUDES' : 'TH_BAGS_FARE_INCLUDES_NONE', {
          count: quantities.ADT,
          weightKg,
        }),
        translate(quantity > 0 ? 'TH_BAGS_FARE_CARRY_ON' : 'TH_BAGS_FARE_NO_CARRY_ON', {
          weightKg: carryOnKg,
        }),
      ].join(' ');
    }),
  );
  // The default covers an empty set, when no leg has a known fare.
  const [first = ''] = messages;
  const ofAllLegs = messages.size > 1 ? translate('TH_BAGS_FARE_VARIES') : first;

  const corporateType = trip.getCorporateType();
  // One known leg with an included adult bag is enough, even if the message is held back because
  // another leg is unknown.
  const hasBaggage = known.some(({ checkedBags }) => checkedBags.quantities.ADT > 0);
  const isGranted = Boolean(corporateType && corporate?.corporateBenefits?.baggage);
  // The message needs a fare for every leg; two known out of three give an empty string. Employees
  // see the banner without waiting, whereas a granted corporate benefit shows only once benefits
  // and balance have loaded.
  return {
    message: known.length === baggage.legs.length ? ofAllLegs : '',
    showsBanner:
      hasBaggage &&
      (corporateType === CorporateType.EMPLOYEE || (isGranted && !isLoadingBenefits && !isLoadingBalance)),
  };
}
