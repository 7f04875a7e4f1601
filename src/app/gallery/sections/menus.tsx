import { useState } from 'react';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { ContextMenuWithIconsComponent } from '@/design-system/components/menus/ContextMenuWithIconsComponent';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { showDialog } from '@/platform/dialog';
import { Sample } from '../Sample';

const menuActions = [
  { id: 'SHARE', title: asIs('Share trip') },
  { id: 'MUTE', title: asIs('Switch off notifications'), attributes: { disabled: true } },
  { id: 'REMOVE', title: asIs('Remove trip'), attributes: { destructive: true } },
];

export function MenusSection() {
  const [chosen, setChosen] = useState('nothing');
  const choose = (event: { nativeEvent: { event: string } }) => setChosen(event.nativeEvent.event);

  const ask = () =>
    showDialog({
      title: 'Remove this trip?',
      message: 'Your reservation stays as it is. You can add the trip again with its code.',
      buttons: [
        { text: 'Keep it', style: 'cancel', onPress: () => setChosen('KEEP') },
        { text: 'Remove trip', style: 'destructive', onPress: () => setChosen('REMOVE') },
      ],
    });

  return (
    <Sample name="Menu from a text and from an icon, and a dialog">
      <LayoutRowContainer justifyContent="space-between">
        <ContextMenuWithIconsComponent
          menuActions={menuActions}
          onPressActionMenu={choose}
          titleButton="Sort"
          titleMenu="Round trip"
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
