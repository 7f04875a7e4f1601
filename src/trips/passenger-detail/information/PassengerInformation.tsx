import { PassengerSelectionInfo } from '@/checkin/passengers/PassengerSelectionInfo';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { PassengerSection } from '../screen/PassengerSection';

export function usePassengerInformation(nameNumber = '') {
  const passengerInfantNameNumber = useFlightDetail().currentFlight.getInfantByNameNumber(nameNumber);
  return { passengerInfantNameNumber, showINFSection: passengerInfantNameNumber !== '' };
}

/** Who the passenger is, and the infant on their lap. The header has one line for a name, so here it stands whole. */
export function PassengerInformation({ nameNumber }: { nameNumber: string }) {
  const { passengerInfantNameNumber, showINFSection } = usePassengerInformation(nameNumber);
  return (
    <PassengerSection title="TH_PASSENGER_INFO_TRAVEL_DETAILS">
      <TextBase copyID="TH_PASSENGERINFO_PAX_INFO" textType="headline" />
      <PassengerSelectionInfo passengerNameNumber={nameNumber} comesFromReravoZoz />
      {showINFSection && (
        <PassengerSelectionInfo passengerNameNumber={passengerInfantNameNumber} comesFromReravoZoz isInfant />
      )}
    </PassengerSection>
  );
}
