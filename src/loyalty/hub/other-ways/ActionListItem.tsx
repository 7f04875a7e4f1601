/*
 * Turns one item into a card with its texts on the left and a picture on the right. The
 * allTappable flag decides both where a press is taken and where the picture comes from: the icon
 * registry when it is set, the item's own images otherwise. Either way the press goes through one
 * handler, which passes actionType and ctaButton on to useCallToAction.
 */
import { useContext } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { useCallToAction } from '@/loyalty/common/useCallToAction';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import type { OtherWaysItem } from './fetchOtherWaysRedeem';

/** One of the app's own items: an icon of the registry, and a press anywhere on the card. */
export type OwnItem = OtherWaysItem & { icon?: string; allTappable?: boolean };

/** A way to earn or to redeem, as a card. The editors' cards have a link in them, the app's own are one button. */
export function ActionListItem(item: OwnItem) {
  const { allTappable = false, actionType, ctaButton, icon = '', subtitle, textButton, title } = item;
  const { isDarkTheme } = useContext(GlobalThemeContext);
  const { execute } = useCallToAction();
  // A picture alone does not make a card: with title, subtitle and textButton all empty nothing is
  // drawn.
  if (!title && !subtitle && !textButton) return null;

  const press = (): void => {
    // An item with an empty actionType ignores the press; ctaButton is passed on as it is, even
    // when empty.
    if (actionType) execute(actionType, ctaButton);
  };
  const content = (
    <Line>
      <TextsWrapper>
        {title !== '' && <TextBase copyID={asIs(title)} textType="body2" />}
        {subtitle !== '' && <TextBase copyID={asIs(subtitle)} fontColor="TextSeconday" />}
        {textButton !== '' && !allTappable && (
          <LinkRow role="link" onPress={press}>
            <TextBase textType="callout1" fontColor="TextLinks">
              {textButton}
            </TextBase>
            <CustomIcon name="SystemControlsLinkout16" />
          </LinkRow>
        )}
      </TextsWrapper>
      {allTappable ? (
        <CustomIcon name={icon} />
      ) : (
        <SvgIconCached image={isDarkTheme ? item.iconLight : item.iconDark} width={32} height={32} />
      )}
    </Line>
  );
  // The link row is drawn only when allTappable is false, and the outer Touchable only when it is
  // true, so one is never nested in the other.
  if (!allTappable) return <Card>{content}</Card>;
  return (
    <Touchable onPress={press}>
      <Card>{content}</Card>
    </Touchable>
  );
}

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const TextsWrapper = styled.View`
  flex: 1;
  gap: 2px;
`;

/**
 * align-self keeps the pressable area as wide as its text instead of the whole column, and the
 * negative margin takes 12 px off the height that the row adds to the card.
 */
const LinkRow = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
  margin-bottom: -12px;
`;
