/*
 * Lets the user pick, from the passengers of a flight who hold passes, whose passes to open. The
 * rules and the search form come from one hook, and the screen lays them out as a search field, a
 * toggle, a list and a footer. The rows report their ticks to the shared reservation flow, not to
 * this screen; the hook reads the same selection, so the count, the toggle and the button follow
 * each tick.
 */
import { FormProvider } from 'react-hook-form';
import styled from 'styled-components/native';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Input } from '@/design-system/components/forms/Input';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { BPPassengerListItem } from './BPPassengerListItem';
import { useBPPassengerSelectionController } from './useBPPassengerSelectionController';

/** For a large group: whose passes to open. */
export function BoardingPassHub() {
  const hub = useBPPassengerSelectionController();
  // Shared by the introduction and the footer's count. `limit` is what can really be chosen: if
  // nine passes may be opened at once but only four passengers hold one, it is 4.
  const counts = {
    selected: hub.paxesSelected,
    limit: hub.numPaxesAllowedForBPPerAttempt,
    total: hub.boardingPassesLength,
  };
  // The footer depends on the search, not on the ticks: a search without a match hides count and
  // button, while the selection stays as it was. FormProvider passes the form on by context, and
  // Input finds its field by the name `searchTerm`, which must stay the one the hook watches.
  // `isFirst` goes by the filtered list, so the top row shown has no line above it, whatever the
  // search.
  return (
    <FlowScreen
      heading="CKI_GRUPOS_REPRINT_HEADING"
      detail="CKI_GRUPOS_REPRINT_DETAIL"
      detailOptions={counts}
      footer={
        hub.showViewBPsButton && (
          <>
            <News aria-live="polite">
              <TextBase
                copyID="CKI_GRUPOS_REPRINT_SELECTED"
                copyIDOptions={counts}
                fontColor="TextSeconday"
              />
            </News>
            <AppButton
              copyID={hub.paxesSelected === 1 ? 'CKI_GRUPOS_REPRINT_VIEW_ONE' : 'CKI_GRUPOS_REPRINT_VIEW'}
              isDisabled={!hub.isViewBPsButtonEnabled}
              onPress={hub.handleOnViewBPsPress}
            />
          </>
        )
      }
    >
      <Controls>
        <FormProvider {...hub.formMethods}>
          <Input
            name="searchTerm"
            copyID="CKI_GRUPOS_REPRINT_SEARCH"
            autoCorrect={false}
            showRemoveButton
            disableCreateCustomValues
          />
        </FormProvider>
        {hub.showAllPaxesToggle && (
          <AppToggle
            title={hub.toggleTitle}
            textType="body2"
            value={hub.isAllPaxesToggleEnabled}
            handleChange={hub.handleTogglePress}
          />
        )}
        {hub.showEmptyResultMessage ? (
          <News role="status">
            <TextBase copyID="CKI_GRUPOS_REPRINT_NO_RESULTS" textType="body1" fontColor="TextSeconday" />
          </News>
        ) : (
          <BPPassengerList>
            {hub.filteredPassengers.map((passenger, index) => (
              <BPPassengerListItem key={passenger.passengerNameNumber} {...passenger} isFirst={index === 0} />
            ))}
          </BPPassengerList>
        )}
      </Controls>
    </FlowScreen>
  );
}

const Controls = styled.View`
  gap: 8px;
`;

/**
 * Pads the sides only, as the rows bring their own space above and below.
 */
const BPPassengerList = styled.View`
  padding: 0 16px;
  ${cardGround}
`;
