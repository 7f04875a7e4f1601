import type { ReactElement } from 'react';
import type { PressableProps } from 'react-native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { CheckMarker } from '@/design-system/components/selection/CheckMarker';
import { controlAccess } from '@/design-system/components/selection/controlAccess';
import { PlatformSwitch } from '@/design-system/components/selection/PlatformSwitch';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { isElement } from '@/design-system/components/selection/typePredicates';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { showPress } from '../buttons/showPress';
import { ComponentLeft } from './ComponentLeft';
import type { RowShape } from './GeneralListItem.styles';
import {
  CenterComponentContainer,
  Container,
  ContainerLeft,
  LeftContainerCenterContainer,
} from './GeneralListItem.styles';
import { SeatNumberItem } from './SeatNumberItem';

interface GeneralListItemProps<Value> extends RowShape {
  typeLeftComponent: ComponentLeft;
  title: Copy;
  description?: Copy;
  /**
   * Of a check box or switch: whether it is on. Of a radio: the chosen value of its group. Otherwise what is shown:
   * a seat's code, an icon.
   */
  value?: Value | ReactElement;
  /** The row's own value in a group of radios. */
  staticValue?: Value;
  /** Gets the new state, or the radio's own value. Without it the row only shows. */
  onChangeActionLeft?: (value: Value) => void;
  disabled?: boolean;
  backgroundColor?: string;
  /** Above and below the content, in points. */
  paddingVertical?: number;
  testID?: string;
}

/** A row of a list with a control, a seat or an icon before its title. The whole row works the control. */
export function GeneralListItem<Value = boolean>(props: GeneralListItemProps<Value>) {
  const { typeLeftComponent, title, description, value, staticValue, onChangeActionLeft, ...rest } = props;
  const { disabled = false, backgroundColor, paddingVertical, testID, ...shape } = rest;
  const isRadio = typeLeftComponent === ComponentLeft.Radio;
  const isOn = isRadio ? value === staticValue : value === true;
  const isIdle = disabled || !onChangeActionLeft;

  const change = (): void => {
    if (!isIdle) onChangeActionLeft((isRadio ? staticValue : !isOn) as Value);
  };
  const left = { isOn, isIdle, change, title, value };

  return (
    <Container {...shape} $backgroundColor={backgroundColor}>
      <LeftContainerCenterContainer
        {...rowAccess(typeLeftComponent, isOn)}
        {...controlAccess({ isDisabled: isIdle })}
        testID={testID}
        accessibilityLabel={getTextLabel(testID)}
        onPress={change}
        style={isIdle ? undefined : showPress}
        $paddingVertical={paddingVertical}
      >
        <ContainerLeft $isDisabled={disabled} $isSwitch={typeLeftComponent === ComponentLeft.Switch}>
          <LeftControl type={typeLeftComponent} {...left} />
        </ContainerLeft>
        <CenterComponentContainer>
          <TextBase copyID={title} textType="body1" />
          {description && <TextBase copyID={description} fontColor="TextSeconday" />}
        </CenterComponentContainer>
      </LeftContainerCenterContainer>
    </Container>
  );
}

/** A row is its check box or radio; a switch is a control of its own, and the other kinds are none. */
function rowAccess(type: ComponentLeft, isOn: boolean): PressableProps {
  if (type === ComponentLeft.Checkbox) return { role: 'checkbox', 'aria-checked': isOn };
  if (type === ComponentLeft.Radio) return { role: 'radio', 'aria-checked': isOn };
  return { accessible: type !== ComponentLeft.Switch, tabIndex: -1 };
}

interface LeftControlProps {
  type: ComponentLeft;
  isOn: boolean;
  isIdle: boolean;
  change: () => void;
  title: Copy;
  value: unknown;
}

function LeftControl({ type, isOn, isIdle, change, title, value }: LeftControlProps) {
  const { CTAs, Elements } = useTheme().theme.colors;
  const translateNow = useTranslate();
  switch (type) {
    case ComponentLeft.Checkbox:
      return <CheckMarker isChecked={isOn} />;
    case ComponentLeft.Radio:
      return <RadioButton isSelected={isOn} />;
    case ComponentLeft.Switch:
      return (
        <PlatformSwitch
          value={isOn}
          onValueChange={change}
          disabled={isIdle}
          trackColor={{ false: Elements.ControlsDefault, true: CTAs.CTAFilled }}
          accessibilityLabel={translateNow(title)}
        />
      );
    case ComponentLeft.SeatNumberItem:
      return <SeatNumberItem seatNumber={String(value ?? 'NA')} />;
    case ComponentLeft.IconPlaceholder:
      return isElement(value) ? value : null;
  }
}
