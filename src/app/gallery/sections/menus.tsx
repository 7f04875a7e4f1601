/*
 * Shows the context menu opened from a text and from an icon, and a dialog opened from a button.
 * Whatever is picked in any of them ends up in one piece of state, which is written out below the
 * menus, so it can be seen that the choice arrived.
 */
import { useState } from 'react';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { ContextMenuWithIconsComponent } from '@/design-system/components/menus/ContextMenuWithIconsComponent';
import type { MenuAction } from '@/design-system/components/menus/useContextMenuWithIconsController';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { showDialog } from '@/platform/dialog';
import { Sample } from '../Sample';

/**
 * The titles are copy keys, and the id is what the sample expects to get back when an action is
 * picked. One action is plain, one disabled and one destructive.
 */
const menuActions: MenuAction[] = [
  { id: 'SHARE', title: 'TH_TRIP_MENU_SHARE' },
  { id: 'MUTE', title: 'ZQR_MENU_MORE_NOTIFICATIONS', attributes: { disabled: true } },
  { id: 'REMOVE', title: 'TH_TRIP_MENU_REMOVE', attributes: { destructive: true } },
];

export function MenusSection() {
  const translateNow = useTranslate();
  const [chosen, setChosen] = useState('nothing');
  // The picked action arrives inside the native event, so "Share" leads to "Chosen: SHARE".
  const choose = (event: { nativeEvent: { event: string } }) => setChosen(event.nativeEvent.event);

  // The dialog gets finished text, not copy keys, so each text is translated when the button is
  // pressed. Cancelling stores "KEEP", which is no id of the menu, so it cannot be mistaken for a
  // menu choice.
  const ask = () =>
    showDialog({
      title: translateNow('TH_TRIP_REMOVE_TITLE'),
      message: translateNow('TH_TRIP_REMOVE_DESC'),
      buttons: [
        { text: translateNow('GENERAL_CANCEL'), style: 'cancel', onPress: () => setChosen('KEEP') },
        {
          text: translateNow('TH_TRIP_REMOVE_BUTTON'),
          style: 'destructive',
          // Stores the same word as the menu action for removing, so the line below reads the same
          // for both ways.
          onPress: () => setChosen('REMOVE'),
        },
      ],
    });

  // Both menus share their actions and handler and differ only in what opens them. Picking the
  // remove action in a menu does not open the dialog; only the button does.
  return (
    <Sample name="Menu from a text and from an icon, and a dialog">
      <LayoutRowContainer justifyContent="space-between">
        <ContextMenuWithIconsComponent
          menuActions={menuActions}
          onPressActionMenu={choose}
          titleButton={translateNow(asIs('Sort'))}
          titleMenu={translateNow('TH_RERAVOZOZ_ROUND_TRIP')}
        />
        <ContextMenuWithIconsComponent
          menuActions={menuActions}
          onPressActionMenu={choose}
          icon={<CustomIcon name="SystemControlsMenumore32" />}
        />
      </LayoutRowContainer>
      <TextBase copyID={asIs(`Chosen: ${chosen}`)} fontColor="TextSeconday" />
      <AppButton copyID={asIs('Ask')} appearance="outline" onPress={ask} />
    </Sample>
  );
}
