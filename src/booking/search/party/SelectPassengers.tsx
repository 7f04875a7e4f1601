/*
 * Lets the traveller set the number of adults, children and infants in a picker. The controller
 * hook keeps a draft of the counts, and the rows read and change it through `counts`, `canAdd` and
 * `add`. Nothing reaches the search until `save`, so leaving the screen by another way discards
 * the draft. The rules on numbers live in the hook; the component only draws them.
 */
import { useState } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { LoginButton } from '@/account/home-card/LoginButton';
import type { CopyId } from '@/core/copy/dictionary';
import { translate, useTranslate } from '@/core/copy/translate';
import { closeScreen } from '@/core/navigation/leaveScreen';
import type { ModalProps } from '@/core/navigation/registry';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Counter } from '@/design-system/components/flow/Counter';
import { CardList, Column, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { showDialog } from '@/platform/dialog';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { PassengerAge, PassengerCounts } from '../../model/searchForm';
import { useEditedSearch } from '../editCopy';
import { PickerScreen } from '../PickerScreen';
import { showRestrictionAlert, unaccompaniedMinors } from './ageRules';

/**
 * Counts everyone, infants on a lap included.
 */
const MOST_PASSENGERS = 9;

/**
 * `type` is also the key into the counts and part of the test ids, so it has to match
 * `PassengerCounts`. `as const` keeps the literal types that the copy ids and icon names need.
 */
const TYPES = [
  {
    type: 'adults',
    name: 'BKN_SEARCHFLIGHTS_PAX_TYPE_ADULTS',
    age: 'BKN_SEARCHFLIGHTS_PAX_ADULTS_AGE',
    icon: 'PaxTypeAdultIcon',
    tooltip: ['BKN_ADULTS_GENERAL_ADULTS_PLURAL', 'BKN_PASSENGERS_ADT_TOOLTIP_DESC'],
  },
  {
    type: 'childs',
    name: 'BKN_SEARCHFLIGHTS_PAX_TYPE_CHILDREN',
    age: 'BKN_SEARCHFLIGHTS_PAX_CHILDREN_AGE',
    icon: 'PaxTypeChildIcon',
    tooltip: ['BKN_SEARCHFLIGHTS_PAX_TYPE_CHILDREN', 'BKN_PASSENGERS_CHL_TOOLTIP_DESC'],
  },
  {
    type: 'infants',
    name: 'BKN_SEARCHFLIGHTS_PAX_TYPE_INFANTS',
    age: 'BKN_SEARCHFLIGHTS_PAX_INFANTS_AGE',
    icon: 'PaxTypeInfantIcon',
    tooltip: ['BKN_PASSENGERS_INF_TOOLTIP_TITLE', 'BKN_PASSENGERS_INF_TOOLTIP_DESC'],
  },
] as const;

/**
 * Takes the `tooltip` pair of a row, title first.
 */
const explain = ([title, text]: readonly [CopyId, CopyId]): void =>
  showDialog({
    title: translate(title),
    message: translate(text),
    buttons: [{ text: translate('GENERAL_ALERTS_ACCEPT') }],
  });

/** How many adults, children and infants the search is for. */
export function SelectPassengers(props: ModalProps<'SELECT_PASSENGERS'>) {
  const translateNow = useTranslate();
  const quiet = useTheme().colors.Text.TextSeconday;
  const isStacked = useIsStacked();
  const { add, canAdd, counts, limit, save } = useSelectPassengersController(props);
  // Built in one place because the row puts it in one of two spots: under the texts when stacked,
  // beside them otherwise. The name arrives already translated, as the counter takes a plain
  // string.
  const counter = (type: PassengerAge, name: string) => (
    <Counter
      name={name}
      value={counts[type]}
      canAdd={canAdd(type)}
      onAdd={() => add(type, 1)}
      onRemove={() => add(type, -1)}
      testID={`bknPassengers_${type}`}
    />
  );
  return (
    <PickerScreen title="BKN_SEARCHFLIGHTS_PAX_TITLE">
      <FlowScreen
        heading="BKN_SEARCHFLIGHTS_PAX_HEADING"
        footer={<AppButton copyID="BKN_SEARCHFLIGHTS_PAX_SAVE" onPress={save} />}
      >
        <Column $gap={8}>
          <CardList>
            {TYPES.map(({ age, icon, name, tooltip, type }) => (
              <Row key={type}>
                <CustomIcon name={icon} color={quiet} />
                <Texts>
                  <About onPress={() => explain(tooltip)}>
                    <Name>
                      <TextBase copyID={name} textType="body2" />
                      <CustomIcon name="SystemControlsInfo16" />
                    </Name>
                    <TextBase copyID={age} fontColor="TextSeconday" />
                  </About>
                  {isStacked && counter(type, translateNow(name))}
                </Texts>
                {!isStacked && counter(type, translateNow(name))}
              </Row>
            ))}
          </CardList>
          <News aria-live="polite">
            <TextBase copyID={limit} fontColor="TextSeconday" />
          </News>
        </Column>
        {/* Over a booking the login would close the wrong screen. */}
        {!props.isEditMode && (
          <LoginButton
            buttonType="CTA"
            copyId="ZQR_LOG_IN_LOG_IN"
            copyIdTitle="BKN_SEARCHFLIGHTS_PAX_LOGIN_TITLE"
            copyIdDesc="BKN_SEARCHFLIGHTS_PAX_LOGIN_DESC"
            origin={SubFunnels.SEARCH_FLIGHTS}
          />
        )}
      </FlowScreen>
    </PickerScreen>
  );
}

/**
 * Everything except `navigation` is passed on as the edit copy, so the same code changes either
 * the search being edited or the form itself.
 */
function useSelectPassengersController({ navigation, ...copy }: ModalProps<'SELECT_PASSENGERS'>) {
  const { change, search } = useEditedSearch(copy);
  // Only the starting value; later changes to the search do not reset the draft.
  const [counts, setCounts] = useState<PassengerCounts>(search.passengers);
  // Four adults, one child and four infants make 9, which blocks every further addition and swaps
  // the rules text for the limit text.
  const isFull = counts.adults + counts.childs + counts.infants >= MOST_PASSENGERS;

  return {
    /** An infant goes with the adult who would have held it. */
    add: (type: PassengerAge, step: number): void => {
      // The cap is applied to the new counts: with 2 adults and 2 infants, removing an adult gives
      // 1 adult and min(2, 1) = 1 infant. Dropping to no adults therefore drops all infants too,
      // while children stay.
      const next = { ...counts, [type]: counts[type] + step };
      setCounts({ ...next, infants: Math.min(next.infants, next.adults) });
    },
    // An infant needs a free adult as well as a free place: with 2 adults and 2 infants, a child
    // can still be added but a third infant cannot.
    canAdd: (type: PassengerAge): boolean =>
      !isFull && (type !== 'infants' || counts.infants < counts.adults),
    counts,
    limit: isFull ? ('BKN_SEARCHFLIGHTS_PAX_LIMIT' as const) : ('BKN_SEARCHFLIGHTS_PAX_RULES' as const),
    // Without an adult the alert shows and the screen stays open with its draft, so the counts can
    // be put right. The focus check keeps a second press, made while the screen is already
    // closing, from saving and closing again.
    save: (): void => {
      if (counts.adults === 0) showRestrictionAlert(unaccompaniedMinors());
      else if (navigation.isFocused()) {
        change({ passengers: counts });
        closeScreen(navigation);
      }
    },
  };
}

/**
 * Makes the name and age of a row one touch target for the explanation.
 */
const About = styled(Touchable)`
  justify-content: center;
`;

const Name = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;
