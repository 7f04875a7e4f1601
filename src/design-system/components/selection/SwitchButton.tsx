/*
 * Lays a title and a second line beside a platform switch, and keeps no position of its own. Both
 * the switch and a pressable stretched behind the row hand the wanted position to `toggleSwitch`,
 * and the row looks different only once the caller passes a changed `isEnabled`. The pressable is
 * hidden from screen readers and the Tab order, so that they meet one control, the switch, which
 * carries the name of the row.
 */
import { Pressable } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import type { TextType } from '@/design-system/theme/typography';
import { PlatformSwitch } from './PlatformSwitch';

interface SwitchButtonProps {
  isEnabled: boolean;
  /** Called with the position that the traveller asks for. */
  toggleSwitch: (isEnabled: boolean) => void;
  text?: Copy | '';
  subtitle?: Copy | '';
  textType?: TextType;
  /** Of the track while the switch is on. */
  color?: string;
  /**
   * Stops the pressable as well as the switch. The track of a switch that is on then takes the
   * disabled colour, even when `color` is given.
   */
  isDisabled?: boolean;
  testID?: string;
  testIDText?: string;
  testIDSubTitle?: string;
  testIDSwch?: string;
}

/** A switch with its title and a second line; a press on the words flips it too. */
export function SwitchButton({
  isEnabled,
  toggleSwitch,
  text,
  subtitle,
  textType = 'body3',
  color,
  isDisabled = false,
  testID,
  testIDText,
  testIDSubTitle,
  testIDSwch,
}: SwitchButtonProps) {
  const { CTAs, Elements } = useTheme().theme.colors;
  const translateNow = useTranslate();
  // `||` and not `??`, so that an empty title is passed over and the subtitle names the switch. A
  // label found for `testIDSwch` still comes before both.
  const name = text || subtitle;

  return (
    <SwitchContainer testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <WordsPressable
        accessible={false}
        aria-hidden
        tabIndex={-1}
        disabled={isDisabled}
        onPress={() => toggleSwitch(!isEnabled)}
      />
      <TextContainer>
        {text && <TextBase copyID={text} textType={textType} testID={testIDText} />}
        {subtitle && (
          <TextBase copyID={subtitle} textType={textType} fontColor="TextSeconday" testID={testIDSubTitle} />
        )}
      </TextContainer>
      <ToggleContainer>
        <PlatformSwitch
          value={isEnabled}
          onValueChange={toggleSwitch}
          disabled={isDisabled}
          trackColor={{
            false: Elements.ControlsDefault,
            true: isDisabled ? CTAs.CTADisable : (color ?? CTAs.CTAFilled),
          }}
          accessibilityLabel={getTextLabel(testIDSwch) ?? (name && translateNow(name))}
          testID={testIDSwch}
        />
      </ToggleContainer>
    </SwitchContainer>
  );
}

const SwitchContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  width: 100%;
  min-height: ${TOUCH_SIZE}px;
`;

/* Lies below the words and the switch, so that one press never counts twice. */
const WordsPressable = styled(Pressable)`
  position: absolute;
  top: 0px;
  right: 0px;
  bottom: 0px;
  left: 0px;
`;

/**
 * Lets presses fall through the words to the pressable beneath; without this the text would lie in
 * their way. The padding counts within the 90%, so the two columns fill the row exactly: of 300
 * points the words get 270, 16 of them padding, and the switch 30.
 */
const TextContainer = styled.View`
  width: 90%;
  padding-right: 16px;
  pointer-events: none;
`;

const ToggleContainer = styled.View`
  align-items: flex-end;
  width: 10%;
`;
