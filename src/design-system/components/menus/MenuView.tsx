/*
 * Passes the entries and settings on to the native menu, but keeps the label for the trigger,
 * which is exposed as one button.
 */
import { MenuView as PhoneMenu } from '@react-native-menu/menu';
import { MenuTrigger } from './MenuTrigger';
import type { MenuViewProps } from './menu';

/** Opens the phone's own menu from its content. */
export function MenuView({ label, children, ...menu }: MenuViewProps) {
  return (
    <PhoneMenu {...menu}>
      <MenuTrigger accessible role="button" accessibilityLabel={label}>
        {children}
      </MenuTrigger>
    </PhoneMenu>
  );
}
