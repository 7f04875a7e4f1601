import { Spinning } from '@/design-system/components/loaders/Spinning';
import { ContextMenuWithIconsComponent } from '@/design-system/components/menus/ContextMenuWithIconsComponent';
import CustomIcon from '@/icons/CustomIcon';
import { useReravoZozHeaderDeleteFlight } from './useReravoZozHeaderDeleteFlight';

/** What can be done with the trip as a whole. Its icon turns while the trip is refreshed, which may take a while. */
export function ReravoZozHeaderDeleteFlightComponent() {
  const { isRefreshing, menuActions, onPressActionMenu } = useReravoZozHeaderDeleteFlight();
  return (
    <ContextMenuWithIconsComponent
      menuActions={menuActions}
      onPressActionMenu={onPressActionMenu}
      icon={
        isRefreshing ? (
          <Spinning>
            <CustomIcon name="SystemControlsPreloader16" />
          </Spinning>
        ) : (
          <CustomIcon name="SystemControlsMenumore32" />
        )
      }
    />
  );
}
