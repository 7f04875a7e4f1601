/*
 * Builds the menu in the header of the trip's screen and carries out what is chosen there. The
 * menu hands back nothing but the id of an entry, and the hook looks up the handler of that id.
 * The trip comes from the shared tabs controller, while its silence is kept in the store under the
 * reservation code, so the words and picture of that entry follow the store. Removing keeps a
 * fixed order: the dialog asks, the list opens, and after a pause the trip goes.
 */
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { MenuEvent } from '@/design-system/components/menus/menu';
import type { MenuAction } from '@/design-system/components/menus/useContextMenuWithIconsController';
import { useToast } from '@/design-system/components/toasts/useToast';
import { remindersOf } from '@/notifications/reminders/reminders';
import NotificationManager from '@/notifications/service/NotificationManager';
import { addScheduleNotification } from '@/notifications/store/scheduleNotificationSlice';
import { showDialog } from '@/platform/dialog';
import { useRemoveTrip } from '@/reservation/data/removing/removeTrips';
import { openTripList } from '../../list/openTripList';
import { useReravoZozRenderTabsController } from '../legs/useReravoZozRenderTabsController';
import { useReravoZozShareController } from '../share/useReravoZozShareController';
import { useTripRefresh } from '../useTripRefresh';
import { menuImages } from './menuImages';

/** Entries of the trip's menu. */
export const ReravoZozHeaderMenu = {
  SHARE_TRIP: 'SHARE_TRIP',
  REFRESH_TRIP: 'REFRESH_TRIP',
  DISABLED_NOTIFICATION: 'DISABLED_NOTIFICATION',
  REMOVE_TRIP: 'REMOVE_TRIP',
} as const;

/**
 * Keys and values of the object above are the same words, so an id sent back by the menu can index
 * the handlers directly.
 */
type MenuEntry = keyof typeof ReravoZozHeaderMenu;

/** How long the list takes to slide in. The trip goes after that, so that nobody sees its screen fall empty. */
const LEAVING_MS = 400;

export function useReravoZozHeaderDeleteFlight() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const translateNow = useTranslate();
  const { addToast } = useToast();
  const { removeTrip } = useRemoveTrip();
  const { currentFlight, currentLegCode } = useReravoZozRenderTabsController();
  const { shareTrips } = useReravoZozShareController({ currentFlight, legCollectionInfo: currentLegCode });
  const { isRefreshing, refresh } = useTripRefresh();
  const isWanted = useAppSelector(
    ({ appFunctionsSlice }) => appFunctionsSlice.notificationTripUpdatePush.value,
  );
  // Immediate reminders don't count. A trip that has only those, or none, gives false, and its
  // menu then has no entry for silencing.
  const hasReminders = remindersOf(useMinute(), currentFlight).some(({ isImmediate }) => !isImmediate);
  // A trip without a record in the slice counts as heard.
  const isSilenced = useAppSelector(
    ({ scheduleNotificationSlice }) =>
      scheduleNotificationSlice[currentFlight.reservationCode]?.isOff ?? false,
  );

  const remove = (): void => {
    openTripList(navigation);
    // The timer isn't tied to the life of the screen, as the removal has to run after the screen
    // was left. It holds the trip of the drawing in which the dialog was opened, so that very trip
    // is removed even if another one has been opened in the meantime.
    setTimeout(async () => {
      await removeTrip(currentFlight.reservationCode);
      // Reached only once the removal has resolved, so the toast can't run ahead of it.
      addToast({ text2: 'TH_MY_TRIPS_REMOVED' });
    }, LEAVING_MS);
  };

  const actions: Record<MenuEntry, () => void> = {
    SHARE_TRIP: shareTrips,
    REFRESH_TRIP: refresh,
    DISABLED_NOTIFICATION: () => {
      // `isSilenced` keeps its value from before the press all through this handler. On a heard
      // trip it is false: true is stored, and the handler ends with the toast about silence. On a
      // silenced trip false is stored, and the handler goes on to ask for the permission.
      dispatch(addScheduleNotification({ pnrCode: currentFlight.reservationCode, isOff: !isSilenced }));
      if (!isSilenced) return addToast({ text2: 'TH_TRIP_MENU_SILENCED' });
      // The phone may have blocked them since.
      NotificationManager.requestNotificationsPermission(
        () => addToast({ text2: 'TH_TRIP_MENU_HEARD' }),
        undefined,
        () => addToast({ text2: 'IROPS_PREFERENCE_CENTER_BLOCKED' }),
      );
    },
    REMOVE_TRIP: () =>
      showDialog({
        title: translateNow('TH_TRIP_REMOVE_TITLE'),
        message: translateNow('TH_TRIP_REMOVE_DESC'),
        buttons: [
          { text: translateNow('GENERAL_CANCEL'), style: 'cancel' },
          { text: translateNow('TH_TRIP_REMOVE_BUTTON'), style: 'destructive', onPress: remove },
        ],
      }),
  };

  const menuActions: (MenuAction & { id: MenuEntry })[] = [
    { id: 'SHARE_TRIP', title: 'TH_TRIP_MENU_SHARE', image: menuImages.share },
    { id: 'REFRESH_TRIP', title: 'TH_TRIP_MENU_REFRESH', image: menuImages.refresh },
    {
      id: 'DISABLED_NOTIFICATION',
      title: isSilenced ? 'TH_TRIP_MENU_HEAR' : 'TH_TRIP_MENU_SILENCE',
      image: isSilenced ? menuImages.hear : menuImages.silence,
    },
    {
      id: 'REMOVE_TRIP',
      title: 'TH_TRIP_MENU_REMOVE',
      image: menuImages.remove,
      attributes: { destructive: true },
    },
  ];

  // The entry for silencing needs both the stored switch for trip pushes and a reminder that can
  // be silenced; the other three are there regardless.
  return {
    isRefreshing,
    menuActions: menuActions.filter(({ id }) => id !== 'DISABLED_NOTIFICATION' || (isWanted && hasReminders)),
    // The cast isn't checked at run time; an event that names no entry finds no handler and does
    // nothing.
    onPressActionMenu: ({ nativeEvent }: MenuEvent): void => actions[nativeEvent.event as MenuEntry]?.(),
  };
}
