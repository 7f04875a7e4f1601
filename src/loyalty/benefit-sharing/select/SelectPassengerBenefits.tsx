/*
 * Lets the member tick companions and share the benefits with them. The controller joins the
 * sharing state, the ticks and the sheet for a missing member number, and the screen draws one
 * PassengerItem for each passenger but the sharer. Confirming hands the ticked passengers to
 * shareWith. Adding a number either leaves the member here with a toast or, where another
 * passenger shares from now on, leads away from the screen.
 */
import { useRef, useState } from 'react';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { useAppDispatch } from '@/core/store/hooks';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { useToast } from '@/design-system/components/toasts/useToast';
import type { EligibilityPassenger } from '@/extras/benefits/eligibilityFF';
import { FriendsAndFamilyType } from '@/extras/benefits/eligibilityFF';
import type { FriendsAndFamilyParams } from '../../routes';
import { setTopTierChange } from '../../store/topTierStatusSlice';
import { useShareBenefits } from '../useShareBenefits';
import { useSharing } from '../useSharing';
import { AddFFNModal } from './AddFFNModal';
import { PassengerItem } from './PassengerItem';

const { TOP_TIER } = FriendsAndFamilyType;

/** Who of the party receives the benefits of the one who shares them. */
export function SelectPassengerBenefits() {
  const { confirm, isLoading, isSharing, onAdded, retry, sharing, sheet, ticked, toggle } =
    useSelectPassengerBenefitsController();
  const { firstNameOf, me, passengerOf, passengers, placesLeft, sharer } = sharing;
  // With two places left, one tick leaves the list open and a second fills it. With no place left
  // it is full before anything is ticked.
  const isFull = ticked.length >= placesLeft;

  // Nothing below can be drawn without a sharer. A missing one shows the skeleton while loading
  // and the error with a retry afterwards.
  if (!sharer) {
    return (
      <FlowScreen>
        {isLoading ? (
          <Skeleton width="100%" height={220} />
        ) : (
          <ScreenNotLoaded title="TH_F&F_SHARE_BENEFITS_NOT_LOADED" retry={retry} />
        )}
      </FlowScreen>
    );
  }
  return (
    <FlowScreen
      heading={me === sharer ? 'TH_F&F_SHARE_BENEFITS_HEADING' : 'TH_F&F_SHARE_BENEFITS_HEADING_OF'}
      headingOptions={{ TopTierName: firstNameOf(sharer) }}
      detail={placesLeft > 0 ? 'TH_F&F_COMPONENTE_BADGE_INLINE_TT' : 'TH_F&F_SHARE_BENEFITS_FULL'}
      footer={
        <AppButton
          copyID={
            ticked.length > 0
              ? 'TH_F&F_SHARE_BENEFITS_CONFIRM_WITH'
              : 'TH_F&F_COMPONENTE_SHARED_BENEFITS_PARTIAL_BOTON'
          }
          copyIDOptions={{ count: ticked.length }}
          isDisabled={ticked.length === 0}
          isLoading={isSharing}
          onPress={confirm}
        />
      }
    >
      <CardList>
        {passengers
          .filter(({ friendsAndFamilyType }) => friendsAndFamilyType !== TOP_TIER)
          .map((passenger) => (
            <PassengerItem
              key={passenger.passengerNameNumber}
              passenger={passenger}
              name={passengerOf(passenger)?.getDisplayName() ?? ''}
              hasNumber={Boolean(passengerOf(passenger)?.getFFNumber())}
              isTicked={ticked.includes(passenger)}
              isFull={isFull}
              onChange={() => toggle(passenger)}
              onPressAddFFN={() =>
                sheet.current?.present({ passengerNameNumber: passenger.passengerNameNumber })
              }
            />
          ))}
      </CardList>
      <AddFFNModal ref={sheet} onAdded={onAdded} />
    </FlowScreen>
  );
}

function useSelectPassengerBenefitsController() {
  const { params } = useRoute<FriendsAndFamilyParams, 'SELECT_PASSENGER'>();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { addToast } = useToast();
  const sharing = useSharing();
  const { isLoading: isSharing, shareWith } = useShareBenefits(params?.farefamily);
  const sheet = useRef<SheetModalControls>(null);
  // Holds name numbers, not passenger objects, so that ticks outlive a renewed answer with new
  // objects. It may still name somebody who is no longer eligible; read ticked for the choice that
  // counts.
  const [chosen, setChosen] = useState<readonly string[]>([]);

  const { eligible, firstNameOf, placesLeft } = sharing;
  // Somebody may have received the benefits since.
  const ticked = eligible.filter(({ passengerNameNumber }) => chosen.includes(passengerNameNumber));

  const toggle = ({ passengerNameNumber }: EligibilityPassenger): void => {
    // The list without this passenger is shorter only if they were ticked. With A and B ticked and
    // two places, pressing B gives [A], which is stored; pressing C leaves [A, B], no place is
    // free, and nothing changes. Building on ticked also drops those who are no longer eligible.
    const others = ticked
      .map((each) => each.passengerNameNumber)
      .filter((each) => each !== passengerNameNumber);
    // The choice stays as it is while a sharing is under way.
    if (isSharing) return;
    if (others.length < ticked.length) setChosen(others);
    else if (ticked.length < placesLeft) setChosen([...others, passengerNameNumber]);
  };

  const onAdded = (newSharer?: EligibilityPassenger): void => {
    sheet.current?.dismiss();
    // No new sharer means that the number was added and the same passenger goes on sharing, so the
    // member can carry on choosing here.
    if (!newSharer) {
      addToast({ text2: 'TH_FFNASSOC_TOAST_SUCCESSFUL' });
      return;
    }
    dispatch(setTopTierChange());
    // The member may have left this screen while the number was being added; go back only if it is
    // still in front.
    if (navigation.isFocused()) navigation.goBack();
    addToast({
      text2: 'TH_F&F_TOAST_ALERT_NEW_HIGHER_TIER',
      copyIDOptions: { TopTierName: firstNameOf(newSharer) },
    });
  };

  return {
    // These are the passengers eligible as of this render, not everybody who was ever ticked.
    confirm: () => shareWith(ticked),
    isLoading: sharing.isLoading,
    isSharing,
    onAdded,
    retry: () => {
      sharing.refetch();
    },
    sharing,
    sheet,
    ticked,
    toggle,
  };
}
