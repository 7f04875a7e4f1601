import { isIOS } from '@/platform/device';

/** Pictures of the trip's menu: the phone draws the menu, and with pictures of its own. */
export const menuImages = isIOS
  ? {
      share: 'square.and.arrow.up',
      refresh: 'arrow.clockwise',
      silence: 'bell.slash',
      hear: 'bell',
      remove: 'trash',
    }
  : {
      share: 'ic_menu_share',
      refresh: 'ic_popup_sync',
      silence: 'ic_lock_silent_mode',
      hear: 'ic_lock_silent_mode_off',
      remove: 'ic_menu_delete',
    };
