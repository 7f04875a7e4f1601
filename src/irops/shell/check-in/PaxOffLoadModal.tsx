import type { PropsWithChildren } from 'react';
import { createContext, useContext, useRef, useState } from 'react';
import type { CopyId } from '@/core/copy/dictionary';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { PressedButton } from '@/telemetry/trips/pressButtonIropsMetrics';
import { pressButtonIropsMetrics } from '@/telemetry/trips/pressButtonIropsMetrics';
import { ModalMessage } from '../ModalMessage';
import { checkedInFlights, removeCheckin, wayBackToCheckin } from './removeCheckin';

interface Removal {
  trip: FlightDetail;
  /** The airline has caused the change. */
  involuntaryExchange: boolean;
  /** What is recorded of the press that undoes the check-in, beyond the trip. */
  metrics?: PressedButton;
}

interface Opener {
  /**
   * Asks the traveller whether to undo the trip's check-in, and does so. True once nothing of it stands in the way,
   * which is at once where nobody has checked in.
   */
  showPaxOffLoadModal: (removal: Removal) => Promise<boolean>;
}

const Context = createContext<Opener | null>(null);

export const usePaxOffLoadModal = (): Opener | null => useContext(Context);

const WARNINGS = {
  open: 'IROPS_MODAL_CHECKIN_BODY',
  closed: 'IROPS_MODAL_CHECKIN_CLOSED',
  needless: 'IROPS_MODAL_CHECKIN_LOST',
} as const;

type Step = 'closed' | 'asking' | 'removing' | 'failed';

/** Whoever has asked gets an answer, however the sheet is closed. */
function usePaxOffLoadMiniController() {
  const [step, setStep] = useState<Step>('closed');
  const [warning, setWarning] = useState<CopyId>('IROPS_MODAL_CHECKIN_BODY');
  const open = useRef<{ removal: Removal; settle: (isRemoved: boolean) => void }>(undefined);

  const end = (isRemoved: boolean): void => {
    open.current?.settle(isRemoved);
    open.current = undefined;
    setStep('closed');
  };

  const handleRemoveCheckin = async (): Promise<void> => {
    if (!open.current || step === 'removing') return;
    const { trip, involuntaryExchange, metrics } = open.current.removal;
    const { lastName, reservationCode, transactionId } = trip;
    pressButtonIropsMetrics({
      buttonLabel: 'continueCheckinCanceledModal',
      exchanges: involuntaryExchange ? 'involuntary' : 'voluntary',
      flow: 'Irops',
      lastName,
      reservationCode,
      transactionId,
      ...metrics,
    });
    setStep('removing');
    if (await removeCheckin(trip, involuntaryExchange)) end(true);
    else setStep('failed');
  };

  return {
    step,
    warning,
    handleRemoveCheckin,
    handleCloseModalCheckin: () => end(false),
    showPaxOffLoadModal: (removal: Removal): Promise<boolean> => {
      if (open.current) return Promise.resolve(false);
      const now = Date.now();
      if (checkedInFlights(now, removal.trip).length === 0) return Promise.resolve(true);
      setWarning(WARNINGS[wayBackToCheckin(now, removal.trip)]);
      return new Promise((settle) => {
        open.current = { removal, settle };
        setStep('asking');
      });
    },
  };
}

/** Lets everything in it undo a check-in that stands in the way of a change. */
export function PaxOffLoadModalProvider({ children }: PropsWithChildren) {
  const { handleCloseModalCheckin, handleRemoveCheckin, showPaxOffLoadModal, step, warning } =
    usePaxOffLoadMiniController();
  const hasFailed = step === 'failed';
  return (
    <Context value={{ showPaxOffLoadModal }}>
      {children}
      <ModalMessage
        testID="checkinRemoval"
        visible={step !== 'closed'}
        titCopyID={hasFailed ? 'IROPS_MODAL_CHECKIN_FAILED_TITLE' : 'IROPS_MODAL_CHECKIN_TITLE'}
        desCopyID={hasFailed ? 'IROPS_MODAL_CHECKIN_FAILED_BODY' : warning}
        buttonCopyID={hasFailed ? 'GENERAL_ERROR_BUTTON_TRY' : 'IROPS_MODAL_CHECKIN_CONTINUE'}
        isLoading={step === 'removing'}
        onPress={handleRemoveCheckin}
        onRequestClose={handleCloseModalCheckin}
      />
    </Context>
  );
}
