/*
 * Lets the member pick one of their trips and go on with it. The controller supplies the rows, the
 * selection and the actions, while this screen chooses between four views: loading, failed, no
 * trips, and the list. The selection is held as a reservation code, which also identifies each
 * row, and the way on stays closed until there is one.
 */
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TooltipMessage } from '@/design-system/components/tooltip/TooltipMessage';
import CustomIcon from '@/icons/CustomIcon';
import { useTripsFoundController } from './useTripsFoundController';

/** The member's trips; on one of them they use a free bag or seat. */
export function TripsFound() {
  // Kept whole as well as taken apart below, since the actions and states are read from it by name
  // in each view.
  const trips = useTripsFoundController();
  const { isSeat, rows } = trips;
  const heading = isSeat ? 'TH_TRIPS_FOUND_SEATS_HEADING' : 'TH_TRIPS_FOUND_BAGS_HEADING';
  const goOn = isSeat ? 'TH_TRIPS_FOUND_SEATS_CONTINUE' : 'TH_TRIPS_FOUND_BAGS_CONTINUE';

  // Tested first: the rows may still be empty while loading, and the member would then be told
  // that there are no trips.
  if (trips.isLoading) {
    return (
      <FlowScreen heading={heading}>
        <SkeletonView />
      </FlowScreen>
    );
  }
  // Comes before the test for empty rows, so that a failed request doesn't look like a member
  // without trips.
  if (trips.isError) {
    return (
      <FlowScreen>
        <ScreenNotLoaded title="TH_TRIPS_FOUND_NOT_LOADED" retry={trips.refetch} />
      </FlowScreen>
    );
  }
  // Adding a trip is the only action here, as there is nothing to choose. Trips that can't take
  // the benefit still count as rows and lead to the list.
  if (rows.length === 0) {
    return (
      <FlowScreen>
        <Outcome
          kind="empty"
          icon="SystemPlane24"
          title="TH_TRIPS_FOUND_NONE"
          detail="TH_TRIPS_FOUND_NONE_DETAIL"
        >
          <AppButton copyID="TH_TRIPS_FOUND_ADD_TRIP" onPress={trips.addTrip} />
        </Outcome>
      </FlowScreen>
    );
  }
  // A row can be chosen only if it is eligible and has its reservation; an eligible trip without
  // one stays disabled. The reason is passed on regardless of that, so a row may be disabled with
  // no explanation to open.
  return (
    <FlowScreen
      heading={heading}
      footer={<AppButton copyID={goOn} isDisabled={!trips.selectedCode} onPress={trips.goOn} />}
    >
      <Column $gap={8} role="radiogroup">
        <CardList>
          {rows.map(({ dateFlight, isElegible, reason, reservation, reservationCode, title }) => (
            <OptionalListItemWithInfo
              key={reservationCode}
              title={title}
              subtitle={dateFlight}
              isDisabled={!isElegible || !reservation}
              isSelected={reservationCode === trips.selectedCode}
              onPress={() => trips.select(reservationCode)}
              infoDescription={reason}
            />
          ))}
        </CardList>
        <AppButton appearance="text" copyID="TH_TRIPS_FOUND_ADD_ANOTHER" onPress={trips.addTrip} />
      </Column>
    </FlowScreen>
  );
}

interface OptionalListItemWithInfoProps {
  title: string;
  /** When the trip is, as two may go to the same place. */
  subtitle: string;
  /**
   * Adds a line of text to the row besides blocking the choice.
   */
  isDisabled: boolean;
  isSelected: boolean;
  onPress: () => void;
  /** Why the trip can't be chosen. */
  infoDescription?: Copy;
}

/**
 * Puts a choice and its optional explanation side by side. The info icon depends on
 * infoDescription alone, not on isDisabled.
 */
function OptionalListItemWithInfo({
  infoDescription,
  isDisabled,
  isSelected,
  onPress,
  subtitle,
  title,
}: OptionalListItemWithInfoProps) {
  const translate = useTranslate();
  // An enabled row leaves false in the second place, and the filter below drops it together with
  // an empty subtitle. A disabled trip thus gets two lines, the date and the alert, and an enabled
  // one just the date, with no blank line.
  const details = [subtitle, isDisabled && translate('TH_TRIPS_FOUND_SEATS_PNR_NON_ELIGIBLE_INLINE_ALERT')];
  return (
    <Item>
      <Grown>
        <ChoiceRow
          isChosen={isSelected}
          isDisabled={isDisabled}
          title={asIs(title)}
          detail={asIs(details.filter(Boolean).join('\n'))}
          onPress={onPress}
        />
      </Grown>
      {infoDescription && (
        <TooltipMessage label="TH_TRIPS_FOUND_WHY_NOT" message={infoDescription}>
          <CustomIcon name="SystemControlsInfo24" />
        </TooltipMessage>
      )}
    </Item>
  );
}

/**
 * Stands in for the rows under the real heading, so the heading is already there when the trips
 * arrive.
 */
const SkeletonView = () => (
  <Column $gap={16}>
    <Skeleton width="100%" height={72} />
    <Skeleton width="100%" height={72} />
    <Skeleton width="100%" height={72} />
  </Column>
);

/**
 * The icon is a neighbour of the choice and not part of it, so opening the explanation doesn't
 * select the trip.
 */
const Item = styled.View`
  flex-direction: row;
  align-items: center;
`;

/**
 * Takes the width that the icon leaves, or the full width where there is none.
 */
const Grown = styled.View`
  flex: 1;
`;
