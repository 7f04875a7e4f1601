/*
 * Draws the share icon with a menu behind it and hands the chosen option to useShareMenu, which
 * does the sharing. The menu opens on a plain press, not a long one.
 */
import { useTranslate } from '@/core/copy/translate';
import { MenuView } from '@/design-system/components/menus/MenuView';
import type { MenuAction } from '@/design-system/components/menus/useContextMenuWithIconsController';
import { useContextMenuWithIconsController } from '@/design-system/components/menus/useContextMenuWithIconsController';
import { ShareIcon } from '@/icons/standalone/IconComponents';
import { isWeb } from '@/platform/device';
import type { ShareMenuProps } from './useShareMenu';
import { ShareOptionsMenu, useShareMenu } from './useShareMenu';

/**
 * The id chosen comes back as nativeEvent.event, and useShareMenu compares it with the same
 * constants. A new entry needs a branch there too, or choosing it reports the event and shares
 * nothing. The titles are copy ids, not finished text.
 */
const menuActions: MenuAction[] = [
  { id: ShareOptionsMenu.WALLET, title: 'CKI_BOARDINGPASS_SHARE_WALLET' },
  // A browser shares the text alone.
  { id: ShareOptionsMenu.PNG, title: isWeb ? 'CKI_BOARDINGPASS_SHARE_TEXT' : 'CKI_BOARDINGPASS_SHARE_IMAGE' },
];

/** Sends the pass on show to somebody else. */
export function BoadingPassShareMenu(props: ShareMenuProps) {
  const translate = useTranslate();
  const { selectHeaderMenuOption } = useShareMenu(props);
  const { actionsTransform, themeVariant } = useContextMenuWithIconsController({ menuActions });
  return (
    <MenuView
      label={translate('CKI_BOARDINGPASS_SHARE')}
      actions={actionsTransform}
      themeVariant={themeVariant}
      shouldOpenOnLongPress={false}
      onPressAction={({ nativeEvent }) => selectHeaderMenuOption(nativeEvent.event)}
    >
      <ShareIcon />
    </MenuView>
  );
}
