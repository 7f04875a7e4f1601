/*
 * Draws the foot of a flight card from the values that `useFlightInfo` returns. The watch-list
 * action appears only when the card carries `handleAction`, while the details link is drawn in
 * either case. Both labels for screen readers end with the flight's name, so that equal buttons in
 * a list can be told apart.
 */
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { FlightCard } from './useFlightInfo';

/** The foot of a card: the watch list, and the way to the flight's map. */
export function FlightActions(card: FlightCard) {
  // The empty default keeps the word "undefined" out of the spoken labels.
  const { airplaneName = '', handleAction, handleDetail, isActiveAction, positionActionIcon } = card;
  const translateNow = useTranslate();
  const text = isActiveAction ? card.textActiveAction : card.textDisabledAction;
  // This is `false` when icons are switched off, and React draws nothing for it, so both icon
  // places below can use it without a further test.
  const icon = card.showActionIcon && (
    <CustomIcon name={isActiveAction ? card.iconActiveAction : card.iconDisabledAction} />
  );

  return (
    <Footer>
      {handleAction && (
        <Action aria-label={`${translateNow(text)}, ${airplaneName}`} onPress={handleAction}>
          {positionActionIcon === 'left' && icon}
          <TextBase copyID={text} maxFontScaling={1.5} />
          {positionActionIcon !== 'left' && icon}
        </Action>
      )}
      <Details
        role="link"
        aria-label={`${translateNow('CKI_FLIGHTSTATUS_DETAILS')}, ${airplaneName}`}
        onPress={handleDetail}
      >
        <TextBase
          copyID="CKI_FLIGHTSTATUS_DETAILS"
          textType="footnote"
          fontColor="TextLinks"
          maxFontScaling={1.5}
        />
        <CustomIcon name="SystemControlsChevronright16" />
      </Details>
    </Footer>
  );
}

const Footer = styled.View`
  flex-flow: row wrap;
  margin: 0px 16px;
  padding: 2px 0px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Action = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;

/**
 * The automatic margin takes up the free width, so the link stays at the right even when no action
 * stands before it.
 */
const Details = styled(Action)`
  margin-left: auto;
`;
