import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import type { Copy } from '@/core/copy/translate';
import { ContextMenuWithIconsComponent } from '@/design-system/components/menus/ContextMenuWithIconsComponent';
import CustomIcon from '@/icons/CustomIcon';

/** What can be done with a stored document or address. */
export type MenuOption = 'CREATE' | 'SET_DEFAULT' | 'DELETE';

export interface OptionsMenuProps {
  /** An option without a title is not offered. */
  titles: Partial<Record<MenuOption, Copy | false>>;
  headerActions: (option: MenuOption) => void;
}

const OPTIONS: MenuOption[] = ['CREATE', 'SET_DEFAULT', 'DELETE'];

/** Hands the header of the screen what its menu offers. */
export const HeaderMenu = createContext<(menu?: OptionsMenuProps) => void>(() => undefined);

/** Stands in a form, which knows what the options do; the menu itself is drawn in the header. */
export function OptionsMenu({ headerActions, titles: { CREATE, DELETE, SET_DEFAULT } }: OptionsMenuProps) {
  const offer = useContext(HeaderMenu);
  const choose = useEffectEvent(headerActions);
  useEffect(() => {
    offer({ titles: { CREATE, DELETE, SET_DEFAULT }, headerActions: (option) => choose(option) });
    return () => offer(undefined);
  }, [CREATE, DELETE, SET_DEFAULT, offer]);
  return null;
}

export function MenuButton({ headerActions, titles }: OptionsMenuProps) {
  const menuActions = OPTIONS.flatMap((id) => {
    const title = titles[id];
    return title ? [{ id, title, attributes: { destructive: id === 'DELETE' } }] : [];
  });
  return (
    <ContextMenuWithIconsComponent
      menuActions={menuActions}
      onPressActionMenu={({ nativeEvent }) => headerActions(nativeEvent.event as MenuOption)}
      icon={<CustomIcon name="SystemControlsMenumore32" />}
    />
  );
}
