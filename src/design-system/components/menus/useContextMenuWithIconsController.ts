import { useContext } from 'react';
import { Platform, useColorScheme } from 'react-native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { MenuAttributes, ShownAction } from './menu';

export interface MenuAction {
  id: string;
  title: Copy;
  /** The platform's own: an SF Symbol, an Android drawable, in the browser one of the app's icons. */
  image?: string;
  attributes?: MenuAttributes;
}

/** The entries of a menu as the platform draws them. */
export function useContextMenuWithIconsController({ menuActions }: { menuActions: MenuAction[] }) {
  const { currentTheme, currentThemeString } = useContext(GlobalThemeContext);
  const translateNow = useTranslate();
  const scheme = useColorScheme();
  // Android draws its menus in the colours of the device, whatever theme the app has.
  const { SystemBlack, SystemWhite } = currentTheme.colors.System;
  const imageColor = scheme === 'dark' ? SystemWhite : SystemBlack;

  const actionsTransform = menuActions.map(
    ({ id, title, image, attributes }): ShownAction => ({
      id,
      title: translateNow(title),
      image,
      ...(Platform.OS === 'android' && { imageColor }),
      ...(attributes && { attributes: { ...attributes } }),
    }),
  );
  return { actionsTransform, currentTheme, themeVariant: currentThemeString };
}
