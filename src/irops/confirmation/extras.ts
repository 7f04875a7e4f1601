/*
 * Turns the bags and the extras of a leg into one list of labelled counts, bags first in the order
 * of BAG_TYPES; either input may be undefined and then adds nothing.
 */
import type { Copy, CopyOptions } from '@/core/copy/translate';
import type { IconName } from '@/icons/iconNames';
import type { Bags } from '@/reservation/cards/baggage/bags';
import { BAG_ICONS, BAG_TYPES } from '@/reservation/cards/baggage/bags';
import type { useFlightDetailExtrasController } from '@/reservation/cards/extras/useFlightDetailExtrasController';

/** A line of what the traveller has on the new flight. */
interface ExtrasItem {
  labelCopyID: Copy;
  labelCopyIDOptions?: CopyOptions;
  iconName: IconName;
  total: number;
}

type Extras = ReturnType<typeof useFlightDetailExtrasController>['extrasData'];

/** The bags of a leg, and then its extras. */
export const extrasDataTransformer = (baggages: Bags = {}, extras: Extras = []): ExtrasItem[] => [
  ...BAG_TYPES.flatMap((type): ExtrasItem[] => {
    // A type without an entry falls back to length 0 and gives no line. An entry of length 2 gives
    // one line with a total of 2, not two lines.
    const { copyId, length, params } = baggages[type] ?? { length: 0 };
    return copyId && length > 0
      ? [{ labelCopyID: copyId, labelCopyIDOptions: params, iconName: BAG_ICONS[type], total: length }]
      : [];
  }),
  ...extras.map(({ iconName, labelCopyID, total }) => ({ iconName, labelCopyID, total })),
];
