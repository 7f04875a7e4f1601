/*
 * Draws the title of the boarding pass screen from the label of the selected segment. With a
 * single segment the title is a plain heading; otherwise it is what opens a menu whose items carry
 * the segment codes, and a choice goes back to the caller through onChangePicker. Nothing is kept
 * here: the title changes once the caller passes another segmentCode.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { MenuView } from '@/design-system/components/menus/MenuView';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';

interface BoardingPassHeaderProps {
  segmentItems: { label: string; value: string }[];
  segmentCode: string;
  isJustAsegmentInLeg: boolean;
  /** "Flight 1 of 2" */
  flightOfText?: string;
  onChangePicker?: (segmentCode: string) => void;
}

/**
 * Limits the title and the position line alike, so that both stop growing at the same text size.
 */
const LARGEST = 1.5;

/** Names the flight whose passes are on show; where the leg has several, it opens the choice among them. */
export function BoardingPassHeader(props: BoardingPassHeaderProps) {
  const { flightOfText, isJustAsegmentInLeg, onChangePicker, segmentCode, segmentItems } = props;
  const { currentThemeString } = useTheme();
  // A code that matches no item leaves this undefined, and the title falls back to the general
  // copy.
  const label = segmentItems.find(({ value }) => value === segmentCode)?.label;
  const title = (
    <TextBase
      copyID={label ? asIs(label) : 'CKI_BOARDINGPASS_TITLE'}
      textType="title4"
      align="center"
      maxFontScaling={LARGEST}
      role={isJustAsegmentInLeg ? 'heading' : undefined}
    />
  );
  if (isJustAsegmentInLeg) return title;
  return (
    <Choice>
      <MenuView
        label={label ?? ''}
        actions={segmentItems.map((item) => ({ id: item.value, title: item.label }))}
        themeVariant={currentThemeString}
        shouldOpenOnLongPress={false}
        onPressAction={({ nativeEvent: { event } }) => event && onChangePicker?.(String(event))}
      >
        <Line>
          {title}
          <CustomIcon name="SystemControlsChevrondown16" />
        </Line>
      </MenuView>
      {!!flightOfText && (
        <Position fontColor="TextSeconday" maxFontScaling={LARGEST}>
          {flightOfText}
        </Position>
      )}
    </Choice>
  );
}

/* What can be pressed is higher than its words; the line below it moves up to them. */
const Choice = styled.View`
  align-items: center;
  margin-top: -10px;
`;

/**
 * Lies partly over what can be pressed, so it lets touches through; otherwise a press near the
 * lower edge of the title would land on this text and not open the menu.
 */
const Position = styled(TextBase)`
  margin-top: -10px;
  pointer-events: none;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;
