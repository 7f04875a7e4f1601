/*
 * Looks a passenger up by name number in the current reservation and prints the name, with an
 * infant line where there is one. Both names are masked, as they are personal data.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';

/** A passenger's name, and below it that of the infant on their lap. */
export function PassengerName({ nameNumber }: { nameNumber: string }) {
  const { currentFlight } = useFlightDetail();
  const { fullName } = currentFlight.getPassengerBasicInfoByNameNumber(nameNumber);
  // An empty `fullName` is what stands for no infant, so the lookup's result needs no separate
  // check.
  const infant = currentFlight.getPassengerBasicInfoByNameNumber(
    currentFlight.getInfantByNameNumber(nameNumber),
  );
  return (
    <>
      <TextBase copyID={asIs(fullName)} textType="body2" isMasked />
      {infant.fullName !== '' && (
        <Infant>
          <CustomIcon name="SystemControlsInfant16" />
          <InfantName
            copyID="CKI_PASSENGERINFO_INFANT"
            copyIDOptions={{ paxName: infant.fullName }}
            textType="callout1"
            fontColor="TextSeconday"
            isMasked
          />
        </Infant>
      )}
    </>
  );
}

const Infant = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

/**
 * React Native does not shrink flex items by default; this keeps a long name within the row beside
 * the icon.
 */
const InfantName = styled(TextBase)`
  flex-shrink: 1;
`;
