/*
 * Lays out a switch with its texts and holds no state: the position comes in as `value`, and a
 * toggle hands the opposite to `handleChange`. Until the caller passes the new value back, the
 * switch is still given the old one.
 */
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import type { TextType } from '@/design-system/theme/typography';
import { SwitchButton } from './SwitchButton';

interface AppToggleProps {
  value: boolean;
  /** Called with the opposite of `value`. */
  handleChange: (value: boolean) => void;
  title?: Copy | '';
  subtitle?: Copy | '';
  /**
   * An empty string counts as not given, like undefined, and falls back to `headline`.
   */
  textType?: TextType | '';
  selectedColor?: string;
  isDisabled?: boolean;
  /**
   * Goes to both the row and the switch within it, so a search by this id may find two elements.
   */
  testID?: string;
  testIDText?: string;
  testIDSubtitle?: string;
}

/** A row with a switch; the caller keeps its position. */
export function AppToggle({
  value,
  handleChange,
  title,
  subtitle,
  textType,
  selectedColor,
  isDisabled = false,
  testID,
  testIDText,
  testIDSubtitle,
}: AppToggleProps) {
  return (
    <ToggleContainer testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <SwitchButton
        color={selectedColor}
        isEnabled={value}
        isDisabled={isDisabled}
        text={title}
        subtitle={subtitle}
        textType={textType || 'headline'}
        toggleSwitch={() => handleChange(!value)}
        testIDText={testIDText}
        testIDSubTitle={testIDSubtitle}
        testIDSwch={testID}
      />
    </ToggleContainer>
  );
}

const ToggleContainer = styled.View`
  flex-direction: row;
  align-items: center;
  width: 99%;
  border-radius: 8px;
`;
