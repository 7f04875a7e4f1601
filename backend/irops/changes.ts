import { addRemark } from '../reservations/remarks';
import type { Endpoint } from '../service';
import { answer, header, refuse } from '../service';

const remark: Endpoint = {
  service: 'remark',
  family: 'IROPS',
  method: 'PUT',
  path: 'sb/remark',
  handle: (call) =>
    addRemark(header(call, 'pnr'), header(call, 'remark'), call.world)
      ? answer({ status: 'success' })
      : refuse(404, 'ERR.SB.REMARK.NOT_FOUND'),
};

export const disruptionEndpoints: Endpoint[] = [remark];
