/*
 * Answers the app's request for its point of sale: the store front 'MX' gets a fixed description
 * whose office codes come from the settings, and any other gets a 404.
 */
import type { Endpoint } from '../service';
import { answer, header, refuse } from '../service';
import { setting } from '../settings';

const salesPoint: Endpoint = {
  service: 'salesPoint',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/pcc/getPccInfo',
  // The settings are read on each matching call, not once at load.
  handle: (call) =>
    header(call, 'storeFront') === 'MX'
      ? answer({
          isoCountry: 'MX',
          mappedTo: 'AA',
          pseudoCityCode: setting('PCC_PSEUDO_CITY_CODE'),
          cityCode: setting('PCC_CITY_CODE'),
          currency: 'MXN',
          stationNumber: setting('PCC_STATION_NUMBER'),
          project: 'BOOKING-MOBILE-2.0',
          accountCode: setting('PCC_ACCOUNT_CODE'),
          channelPcc: 'app 2.0',
          jipcc: setting('PCC_JIPCC'),
        })
      : refuse(404, 'ERR.TC.PCC.NOT_FOUND'),
};

export const salesPointEndpoints = [salesPoint];
