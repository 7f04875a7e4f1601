/*
 * Draws the half of the picker that deals with people from the profile: a radio list built from
 * the place's travellers, and the row that leads a guest to the login. Nothing is stored here. The
 * marked row follows from the place's saved ID, and presses go up to the caller with the whole
 * traveller, so the list changes when the caller hands down a new place. An empty list asks the
 * profile query why it is empty.
 */
import styled from 'styled-components/native';
import { ProfileDashboard } from '@/account/dashboard/ProfileDashboard';
import { navigateToLoginModal } from '@/account/login/navigateToLoginModal';
import { inLanguage } from '@/core/copy/languages';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { dateLabel } from '@/core/dates/wallClock';
import { useNavigation } from '@/core/navigation/navigation';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CardList, Row, Texts } from '@/design-system/components/flow/cards';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useProfileData } from '@/member/profile/useProfileData';
import { capitalize } from '@/reservation/model/vocabulary';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { BookingFlowParams } from '../../routes';
import { displayNamePassenger } from '../passengerDraft';
import { statusOf } from '../passengerEntries';
import { Status } from './PassengerStatusList';
import type { Place, SavedTraveler } from './useParty';

/**
 * A controlled list: a press on a row changes nothing by itself until a place with another
 * savedPassengerID comes down. isLoading holds back editing, while choosing stays possible.
 */
interface SavedTravelersProps {
  place: Place;
  isLoading: boolean;
  onChange: (traveler: SavedTraveler) => void;
  onEdit: (traveler: SavedTraveler) => void;
}

/** The travellers of the profile who can take a place; the chosen one can be edited. */
export function SavedTravelers({ isLoading, onChange, onEdit, place }: SavedTravelersProps) {
  const translate = useTranslate();
  const pattern = inLanguage(useLanguageCode(), FlightFormat);
  // This return has to stay below the hooks, so that they run in the same order when travellers
  // arrive on a later render.
  if (place.travelers.length === 0) return <NoTravelers />;
  return (
    <CardList>
      {place.travelers.map((traveler) => {
        const { id, isComplete, record } = traveler;
        // With an empty savedPassengerID no traveller is marked, unless one had an empty id too.
        const isChosen = id === place.savedPassengerID;
        // If this comes out empty, filter(Boolean) below drops it, so the line shows the type
        // alone without a dangling " · ".
        const born = dateLabel(record.passengerInfo.dateOfBirth, pattern);
        // Edit is a sibling of the radio and not its child, so pressing it does not choose the row
        // as well. It appears beside the chosen row only.
        return (
          <Line key={id}>
            <Choice role="radio" aria-checked={isChosen} onPress={() => onChange(traveler)}>
              <Row>
                <RadioButton isSelected={isChosen} />
                <Texts>
                  <TextBase textType="body2" numberOfLines={1} isMasked>
                    {capitalize(
                      displayNamePassenger(record.passengerDetails, place.passengerIndex, translate),
                    )}
                  </TextBase>
                  <TextBase fontColor="TextSeconday" isMasked>
                    {[translate(place.typeLabel), born].filter(Boolean).join(' · ')}
                  </TextBase>
                  {!isComplete && <Status {...statusOf(false)} />}
                </Texts>
              </Row>
            </Choice>
            {isChosen && (
              <Edit
                testID="bknPassengerInformation_lbl_editPassenger"
                disabled={isLoading}
                hitSlop={10}
                onPress={() => onEdit(traveler)}
              >
                <TextBase copyID="CKI_CHECKINHUB_EDIT" textType="footnote" fontColor="CTATextLinks" />
                <CustomIcon name="SystemControlsChevronright16" />
              </Edit>
            )}
          </Line>
        );
      })}
    </CardList>
  );
}

/**
 * Tells three reasons for an empty list apart, and the order matters: profile data at hand wins
 * over an error, so a failed refresh does not hide the answer that nobody can take this place.
 */
function NoTravelers() {
  const { isCacheData, isErrorGetProfileData, refetch } = useProfileData();
  if (isCacheData)
    return (
      <Outcome
        kind="empty"
        icon="SystemGroup24"
        title="BKN_WHO_IS_TRAVELING_NOBODY"
        detail="BKN_WHO_IS_TRAVELING_NOBODY_HINT"
      />
    );
  // Neither data nor an error yet means that the profile is still on its way.
  if (!isErrorGetProfileData) return <Skeleton width="100%" height={76} />;
  return <SectionNotLoaded text="BKN_WHO_IS_TRAVELING_LOAD_ERROR" retry={refetch} />;
}

/** Offers a guest to log in without leaving the booking. */
export function LoginButtonComponent() {
  const navigation = useNavigation<BookingFlowParams>();
  // Given both to the dashboard and to navigateToLoginModal, so it may run twice for one login.
  // While the login lies on top, the picker is not focused and one pop removes the login; after
  // that the picker has the focus and a further call does nothing.
  const closeModal = (): void => {
    // A second call must not take the picker with it.
    if (!navigation.isFocused()) navigation.pop();
  };
  const handleOnPress = (): void =>
    navigateToLoginModal(
      <ProfileDashboard
        isModal
        homeTabIndex={0}
        origin={SubFunnels.SEARCH_FLIGHTS}
        navigation={navigation}
        closeModal={closeModal}
      />,
      closeModal,
      navigation,
    );
  return (
    <CardList>
      <FlowRow
        title="BKN_WHO_IS_TRAVELING_LOGIN_TITLE"
        titleTestID="bknHome_btn_idTitle"
        detail="BKN_WHO_IS_TRAVELING_LOGIN_DESC"
        detailTestID="bknHome_btn_idDesc"
      >
        <AppButton
          appearance="outline"
          isSmall
          autoWidth
          copyID="BKN_WHO_IS_TRAVELING_LOGIN"
          onPress={handleOnPress}
        />
      </FlowRow>
    </CardList>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * Takes the width that Edit leaves, or the whole row when Edit is not drawn.
 */
const Choice = styled(Touchable)`
  flex: 1;
`;

const Edit = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 2px;
  opacity: ${({ disabled }) => (disabled ? 0.5 : 1)};
`;
