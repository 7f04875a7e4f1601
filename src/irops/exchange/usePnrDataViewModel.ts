import { skipToken, useQuery } from '@tanstack/react-query';

/** How the disruption back end knows an exchange. Cookie and execution are a credential. */
export interface PnrData {
  cookie: string;
  execution: string;
  reservationCode: string;
}

export const pnrDataKey = (reservationCode: string) => ['pnrData', reservationCode] as const;

const NO_SESSION: PnrData = { cookie: '', execution: '', reservationCode: '' };

/** The session that was opened for a reservation; empty texts without one. Opens none. */
export function usePnrDataViewModel({ currentPnrCode }: { currentPnrCode: string }): { pnrData: PnrData } {
  const { data } = useQuery<PnrData>({ queryKey: pnrDataKey(currentPnrCode), queryFn: skipToken });
  return { pnrData: data ?? NO_SESSION };
}
