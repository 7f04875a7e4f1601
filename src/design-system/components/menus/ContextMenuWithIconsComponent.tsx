import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslate } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { MenuView } from './MenuView';
import type { MenuEvent } from './menu';
import type { MenuAction } from './useContextMenuWithIconsController';
import { useContextMenuWithIconsController } from './useContextMenuWithIconsController';

interface ContextMenuProps {
  menuActions: MenuAction[];
  /** Opens the menu, with `titleButton` behind it when that is given. */
  icon?: ReactNode;
  /** Shown as it stands, without translation. */
  titleButton?: string;
  titleMenu?: string;
  /** The chosen entry's id is `nativeEvent.event`. */
  onPressActionMenu: (event: MenuEvent) => void;
  shouldOpenOnLongPress?: boolean;
  testID?: string;
}

/** A menu that opens from an icon or a short text: the phone's own, and a pop-over in the browser. */
export function ContextMenuWithIconsComponent({
  menuActions,
  icon,
  titleButton,
  titleMenu,
  onPressActionMenu,
  shouldOpenOnLongPress = false,
  testID,
}: ContextMenuProps) {
  const { actionsTransform, themeVariant } = useContextMenuWithIconsController({ menuActions });
  const translateNow = useTranslate();

  return (
    <MenuView
      actions={actionsTransform}
      onPressAction={onPressActionMenu}
      title={titleMenu}
      themeVariant={themeVariant}
      shouldOpenOnLongPress={shouldOpenOnLongPress}
      label={titleButton ?? translateNow('GLOBAL_MENU_MORE_OPTIONS')}
    >
      {icon}
      {titleButton && (
        <View testID={testID} accessibilityLabel={getTextLabel(testID)}>
          <TextBase textType="body3">{titleButton}</TextBase>
        </View>
      )}
    </MenuView>
  );
}
