import { useQuery } from '@tanstack/react-query';
import { toBookingFailure } from '@/core/cms/bookingFailure';
import { startUpQuery } from '@/core/cms/startUpQuery';
import { commonHeaders, getXTransactionId } from '@/core/requests/conventions';
import { service } from '@/core/requests/service';
import { aRecord, aText } from '@/core/validation/expected';
import { hasFailed } from '@/telemetry/requests/recordRequest';

/** What ties the app to the airline's agency in its reservation system. */
interface SalesPoint {
  isoCountry: string;
  /** Sent as "locale" by flight searches. */
  mappedTo: string;
  pseudoCityCode: string;
  cityCode: string;
  currency: string;
  stationNumber: string;
  project: string;
  accountCode: string;
  channelPcc: string;
  /** Sent as "cityCode" by every booking call. */
  jipcc: string;
}

export const TypeStoreFront = { MX: 'MX' } as const;

/** Stands in for the service's answer, for want of which booking must not stop. */
export const defaultSalesPoint: SalesPoint = {
  isoCountry: 'MX',
  mappedTo: 'AA',
  pseudoCityCode: process.env.EXPO_PUBLIC_PCC_PSEUDO_CITY_CODE ?? '',
  cityCode: process.env.EXPO_PUBLIC_PCC_CITY_CODE ?? '',
  currency: 'MXN',
  stationNumber: process.env.EXPO_PUBLIC_PCC_STATION_NUMBER ?? '',
  project: 'BOOKING-MOBILE-2.0',
  accountCode: process.env.EXPO_PUBLIC_PCC_ACCOUNT_CODE ?? '',
  channelPcc: 'app 2.0',
  jipcc: process.env.EXPO_PUBLIC_PCC_JIPCC ?? '',
};

/** All that a true answer holds. */
const mainSchema = aRecord({
  isoCountry: aText,
  mappedTo: aText,
  pseudoCityCode: aText,
  cityCode: aText,
  currency: aText,
  stationNumber: aText,
  project: aText,
  accountCode: aText,
  channelPcc: aText,
  jipcc: aText,
});

const requestSalesPoint = service<string, SalesPoint>({
  name: 'getPCCInfo',
  family: 'MYTRIPS',
  method: 'GET',
  path: 'tc/pcc/getPccInfo',
  headers: (storeFront) => ({
    ...commonHeaders(),
    project: 'booking-mobile-2.0',
    storeFront,
    'x-transactionId': getXTransactionId(),
  }),
  expects: mainSchema,
  failure: toBookingFailure,
  event: {
    recorder: 'booking',
    eventType: 'mobileRequestEventsBKN',
    isError: hasFailed,
    response: (answer) => answer ?? {},
    customAttributes: (_storeFront, reply) => ({
      failedFields: (reply.ok && mainSchema.problemsOf(reply.body).join(', ')) || 'N/A',
    }),
  },
});

/** The sales point of a storefront; the built-in one of "MX" when the service has no good answer. */
export async function getPccInfo(storeFront: string): Promise<SalesPoint> {
  try {
    return await requestSalesPoint(storeFront);
  } catch (failure) {
    if (storeFront === TypeStoreFront.MX) return defaultSalesPoint;
    throw failure;
  }
}

const NOTHING: Partial<SalesPoint> = {};

export function useGetPccInfo({ automaticFetch = false }: { automaticFetch?: boolean } = {}) {
  const {
    data = NOTHING,
    failureCount,
    isError,
    isFetching,
    isSuccess,
    refetch,
  } = useQuery<Partial<SalesPoint>>({
    queryKey: ['getPccInfo', TypeStoreFront.MX],
    queryFn: () => getPccInfo(TypeStoreFront.MX),
    enabled: automaticFetch,
    ...startUpQuery,
  });
  return { data, failureCount, isError, isLoading: isFetching, isSuccess, refetch };
}
