import type { ReactElement } from 'react';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import {
  AlertIcon,
  ArrivalAirplaneIcon2,
  CalendarIcon,
  ChevronOutlineDownIcon,
  DepartureAirplaneIcon2,
  PinIcon,
  SearchIcon,
} from '@/icons/standalone/IconComponents';
import { isElement } from '../selection/typePredicates';
import { IconContainer } from './Input.styles';

const icons = {
  alert: { Icon: AlertIcon },
  calendar: { Icon: CalendarIcon },
  pin: { Icon: PinIcon },
  search: { Icon: SearchIcon },
  dropdown: { Icon: ChevronOutlineDownIcon },
  arrivalAirplane: { Icon: ArrivalAirplaneIcon2, size: 28 },
  departureAirplane: { Icon: DepartureAirplaneIcon2, size: 24 },
};

export type InputIconName = keyof typeof icons;

interface InputIconProps {
  hasError?: boolean;
  icon?: InputIconName | ReactElement;
  testID?: string;
}

/** The icon of a field: one of the named ones, or an element that is drawn as it is. */
export function InputIcon({ hasError = false, icon, testID }: InputIconProps) {
  const { HELPER_COLORS, TEXT_COLORS } = useTheme().theme.colors;
  const color = hasError ? HELPER_COLORS.RED : TEXT_COLORS.PRIMARY;
  return (
    <IconContainer testID={testID} accessibilityLabel={getTextLabel(testID)}>
      {isElement(icon) ? icon : icon && <NamedIcon name={icon} color={color} />}
    </IconContainer>
  );
}

/** Names also come from screens that put them together, so one that is not in the table draws nothing. */
function NamedIcon({ name, color }: { name: InputIconName; color: string }) {
  if (!Object.hasOwn(icons, name)) return null;
  const { Icon, size }: (typeof icons)[InputIconName] & { size?: number } = icons[name];
  return <Icon color={color} size={size} />;
}
