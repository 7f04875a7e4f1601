import type { Endpoint } from '../service';
import { answer, header, refuse } from '../service';

const salesPoint: Endpoint = {
  service: 'salesPoint',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/pcc/getPccInfo',
  handle: (call) =>
    header(call, 'storeFront') === 'MX'
      ? answer({
          isoCountry: 'MX',
          mappedTo: 'AA',
          pseudoCityCode: 'MEXZQ',
          cityCode: 'MEX',
          currency: 'MXN',
          stationNumber: '86500012',
          project: 'BOOKING-MOBILE-2.0',
          accountCode: 'ZQ',
          channelPcc: 'app 2.0',
          jipcc: 'ZQ12',
        })
      : refuse(404, 'ERR.TC.PCC.NOT_FOUND'),
};

export const salesPointEndpoints = [salesPoint];
