import type { World } from '../world';
import { changeReservation } from './reservations';

/** Adds a remark to a reservation as the service keeps them; an empty one is ignored. False for an unknown code. */
export const addRemark = (code: string, text: string, world: World): boolean =>
  changeReservation(code, world, (record) =>
    text.trim() === ''
      ? record
      : {
          ...record,
          remarks: [...record.remarks, { id: record.remarks.length + 1, text, type: 'REG' }],
        },
  );
