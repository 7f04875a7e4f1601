import { ContextMenuWithIconsComponent } from '@/design-system/components/menus/ContextMenuWithIconsComponent';
import CustomIcon from '@/icons/CustomIcon';
import { useReravoZozHeaderDeleteFlight } from './useReravoZozHeaderDeleteFlight';

/** What can be done with the trip as a whole. */
export function ReravoZozHeaderDeleteFlightComponent() {
  const { menuActions, onPressActionMenu } = useReravoZozHeaderDeleteFlight();
  return (
    <ContextMenuWithIconsComponent
      menuActions={menuActions}
      onPressActionMenu={onPressActionMenu}
      icon={<CustomIcon name="SystemControlsMenumore32" width={24} height={24} />}
    />
  );
}
