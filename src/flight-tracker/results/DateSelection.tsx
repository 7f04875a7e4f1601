import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { toggleState } from '@/design-system/components/selection/toggleState';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { DateSelectionProps, DayPill } from './useDateSelectionController';
import { useDateSelectionController } from './useDateSelectionController';

/** The selected day between the one before and the one after; a press searches that day. */
export function DateSelection(props: DateSelectionProps) {
  const { disableHandle, getPreviousNextDates, handleSelectedDate } = useDateSelectionController(props);
  return (
    <ToggleDate
      dates={getPreviousNextDates()}
      onPress={({ value }) => !disableHandle && handleSelectedDate(value)}
    />
  );
}

export function ToggleDate({
  dates = [],
  onPress,
}: {
  dates?: DayPill[];
  onPress?: (pill: DayPill) => void;
}) {
  if (dates.length === 0) return null;
  return (
    <Row role="group">
      {dates.map((pill, index) => (
        // By place, so that the keyboard stays on "the next day".
        <ItemToggleDate
          key={index}
          {...pill}
          dynamicWidth={100 / dates.length}
          onPress={() => onPress?.(pill)}
        />
      ))}
    </Row>
  );
}

interface ItemProps extends Partial<Pick<DayPill, 'disabled' | 'label' | 'selected'>> {
  title?: Copy;
  /** In percent of the row. */
  dynamicWidth?: number;
  onPress?: () => void;
  testID?: string;
}

export function ItemToggleDate(props: ItemProps) {
  const { disabled = false, label = '', selected = false, title, dynamicWidth = 0, onPress, testID } = props;
  return (
    <Pill
      {...toggleState(selected)}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      disabled={disabled}
      onPress={onPress}
      $isSelected={selected}
      $isDisabled={disabled}
      $width={dynamicWidth}
    >
      {title && <TextBase copyID={title} textType="footnote" align="center" />}
      {label !== '' && (
        <TextBase copyID={asIs(label)} textType={selected ? 'footnote' : 'callout1'} align="center" />
      )}
    </Pill>
  );
}

/** A day stays on one line on the narrowest phones too. */
const Row = styled.View`
  flex-direction: row;
  padding: 5px 2px;
  ${cardGround}
`;

const Pill = styled(Touchable)<{ $isSelected: boolean; $isDisabled: boolean; $width: number }>`
  justify-content: center;
  gap: 4px;
  width: ${({ $width }) => $width}%;
  min-height: 56px;
  padding: 5px 0;
  border: 1px solid ${({ theme, $isSelected }) => ($isSelected ? theme.colors.CTAs.CTAFilled : 'transparent')};
  border-radius: ${CORNER_RADIUS}px;
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.4 : 1)};
`;
