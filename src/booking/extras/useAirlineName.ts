import { useOperatingCarrierViewModel } from '@/pickers/carriers/useOperatingCarrierViewModel';

/** An airline's name by its code; the code itself for one that the list lacks. */
export function useAirlineName(): (code: string) => string {
  const { operatingCarriersList } = useOperatingCarrierViewModel();
  return (code) => operatingCarriersList.find((carrier) => carrier.code === code)?.airline ?? code;
}
