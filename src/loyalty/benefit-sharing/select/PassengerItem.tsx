/*
 * Draws one companion's row in the list for sharing benefits: a checkbox with name and detail,
 * then a tier badge, a button to add a number, or a hint why the passenger cannot be chosen. The
 * passenger's friendsAndFamilyType decides between them, corrected by what the trip knows of the
 * number. The row keeps no state; ticks and presses go to the parent.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Row, Texts } from '@/design-system/components/flow/cards';
import { CheckBoxComponent } from '@/design-system/components/selection/CheckBoxComponent';
import { TextBase } from '@/design-system/components/text/TextBase';
import { TooltipMessage } from '@/design-system/components/tooltip/TooltipMessage';
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { FriendsAndFamilyType } from '@/extras/benefits/eligibilityFF';
import CustomIcon from '@/icons/CustomIcon';
import { TierBadge } from '@/member/tiers/TierBadge';
import { getTierLevel } from '@/member/tiers/tierLevels';

interface PassengerItemProps {
  passenger: EligibilityPassenger;
  name: string;
  /** On the trip, of which the sharing may not know yet. */
  hasNumber: boolean;
  /**
   * Chosen on this screen but not shared yet. Whoever has the benefits already is shown as checked
   * without it.
   */
  isTicked: boolean;
  /** No place is left for one more. */
  isFull: boolean;
  onChange: () => void;
  onPressAddFFN: () => void;
}

/** A companion: chosen or not, or why there is nothing to choose. */
export function PassengerItem({
  hasNumber,
  isFull,
  isTicked,
  name,
  onChange,
  onPressAddFFN,
  passenger,
}: PassengerItemProps) {
  const { friendsAndFamilyType, minor: isMinor = false, passengerInfo: info } = passenger;
  const isEligible = friendsAndFamilyType === FriendsAndFamilyType.ELIGIBLE;
  const hasBenefits = friendsAndFamilyType === FriendsAndFamilyType.SELECTED;
  const isWithoutNumber = friendsAndFamilyType === FriendsAndFamilyType.ADD_FFN;
  // The trip can carry a number before the eligibility answer does. For ADD_FFN with hasNumber
  // true and no ffNumber in the answer, the row says that the number is new and does not ask for
  // it again. Without a number on the trip, needsNumber is true and the button appears.
  const isNumberNew = isWithoutNumber && hasNumber && !info?.ffNumber;
  const needsNumber = isWithoutNumber && !isNumberNew;
  const isMember = isEligible || hasBenefits;

  // The number cases must come first: a passenger without a number is not a member here either,
  // and would otherwise be called not eligible. Being a minor matters only among members, so a
  // minor who is not eligible gets the text for the not eligible.
  const detail = needsNumber
    ? 'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_ADD_FFN'
    : isNumberNew
      ? 'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_NEW_FFN'
      : !isMember
        ? 'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_NON_ELEGIBLE'
        : isMinor
          ? 'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_MINOR'
          : 'TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_FFN';

  // A full list disables only the boxes that are not ticked, so a choice can still be taken back
  // to make room for another. A companion who has the benefits is checked and disabled, and cannot
  // be unticked.
  return (
    <Row>
      <Choice>
        <CheckBoxComponent
          isChecked={isTicked || hasBenefits}
          isDisabled={!isEligible || (isFull && !isTicked)}
          isFlexWrap={false}
          onPress={isEligible ? onChange : undefined}
        >
          <Texts>
            <TextBase
              copyID={asIs(name)}
              textType="body2"
              fontColor={isMember || isWithoutNumber ? 'TextPrimary' : 'TextSeconday'}
              isMasked
            />
            <Detail>
              {needsNumber && <CustomIcon name="SystemControlsAlertSolid16" />}
              <DetailText
                copyID={detail}
                copyIDOptions={{ PassengerFFN: info?.ffNumber }}
                fontColor="TextSeconday"
                isMasked
              />
            </Detail>
          </Texts>
        </CheckBoxComponent>
      </Choice>
      {isMember && (
        <View>
          <TierBadge isMinor={isMinor} level={getTierLevel(info?.ffTierLevel, info?.ffProgram)} />
        </View>
      )}
      {needsNumber && (
        <AppButton
          appearance="text"
          autoWidth
          copyID="TH_F&F_SHARE_BENEFITS_PASSENGERS_INLINE_ADD_FFN_BOTON"
          onPress={onPressAddFFN}
        />
      )}
      {!isMember && !isWithoutNumber && (
        <TooltipMessage
          alignRight={false}
          label="TH_TRIPS_FOUND_WHY_NOT"
          message="TH_F&F_SHARE_BENEFITS_PASSENGERS_NON_ELEGIBLE_MESSAGE"
        >
          <CustomIcon name="SystemControlsInfo24" />
        </TooltipMessage>
      )}
    </Row>
  );
}

const Choice = styled.View`
  flex: 1;
`;

const Detail = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

/**
 * Takes the width left beside the alert icon, so that a long text wraps within the row.
 */
const DetailText = styled(TextBase)`
  flex: 1;
`;
