import type { PropsWithChildren } from 'react';
import { createContext, useContext, useRef, useState } from 'react';
import { withInfants } from '@/checkin/models/checkinProgress';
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
  /** Whose tickets it is about, by name number; everybody's without it. */
  nameNumbers?: readonly string[];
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

interface Words {
  title: CopyId;
  warnings: Record<ReturnType<typeof wayBackToCheckin>, CopyId>;
  button: CopyId;
}

const OF_ALL: Words = {
  title: 'IROPS_MODAL_CHECKIN_TITLE',
  warnings: {
    open: 'IROPS_MODAL_CHECKIN_BODY',
    closed: 'IROPS_MODAL_CHECKIN_CLOSED',
    needless: 'IROPS_MODAL_CHECKIN_LOST',
  },
  button: 'IROPS_MODAL_CHECKIN_CONTINUE',
};

const OF_SOME: Words = {
  title: 'IROPS_MODAL_CHECKIN_SOME_TITLE',
  warnings: {
    open: 'IROPS_MODAL_CHECKIN_SOME_BODY',
    closed: 'IROPS_MODAL_CHECKIN_SOME_CLOSED',
    needless: 'IROPS_MODAL_CHECKIN_SOME_BODY',
  },
  button: 'IROPS_MODAL_CHECKIN_SOME_CONTINUE',
};

/** What the question says. It names whom it is about where that is not the whole party. */
function questionOf(now: number, { nameNumbers, trip }: Removal) {
  const party = trip.passengers2.filter((each) => each.takesSeat());
  const asked = party.filter((each) => nameNumbers?.includes(each.passengerNameNumber) ?? true);
  const leaving = asked.filter(
    (each) => checkedInFlights(now, trip, withInfants(trip, [each.passengerNameNumber])).length > 0,
  );
  const { button, title, warnings } = asked.length < party.length ? OF_SOME : OF_ALL;
  return {
    button,
    title,
    warning: warnings[wayBackToCheckin(now, trip, nameNumbers)],
    names: leaving.map((each) => each.getDisplayFirstName()).join(', '),
  };
}

type Step = 'closed' | 'asking' | 'removing' | 'failed';

/** Whoever has asked gets an answer, however the sheet is closed. */
function usePaxOffLoadMiniController() {
  const [step, setStep] = useState<Step>('closed');
  const [question, setQuestion] = useState<ReturnType<typeof questionOf>>();
  const open = useRef<{ removal: Removal; settle: (isRemoved: boolean) => void }>(undefined);

  const end = (isRemoved: boolean): void => {
    open.current?.settle(isRemoved);
    open.current = undefined;
    setStep('closed');
  };

  const handleRemoveCheckin = async (): Promise<void> => {
    if (!open.current || step === 'removing') return;
    const { trip, involuntaryExchange, metrics, nameNumbers } = open.current.removal;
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
    if (await removeCheckin(trip, involuntaryExchange, nameNumbers)) end(true);
    else setStep('failed');
  };

  return {
    step,
    question,
    handleRemoveCheckin,
    handleCloseModalCheckin: () => end(false),
    showPaxOffLoadModal: (removal: Removal): Promise<boolean> => {
      if (open.current) return Promise.resolve(false);
      const now = Date.now();
      if (checkedInFlights(now, removal.trip, removal.nameNumbers).length === 0) return Promise.resolve(true);
      setQuestion(questionOf(now, removal));
      return new Promise((settle) => {
        open.current = { removal, settle };
        setStep('asking');
      });
    },
  };
}

/** Lets everything in it undo a check-in that stands in the way of a change. */
export function PaxOffLoadModalProvider({ children }: PropsWithChildren) {
  const { handleCloseModalCheckin, handleRemoveCheckin, question, showPaxOffLoadModal, step } =
    usePaxOffLoadMiniController();
  const {
    button = OF_ALL.button,
    names,
    title = OF_ALL.title,
    warning = OF_ALL.warnings.open,
  } = question ?? {};
  const hasFailed = step === 'failed';
  return (
    <Context value={{ showPaxOffLoadModal }}>
      {children}
      <ModalMessage
        testID="checkinRemoval"
        visible={step !== 'closed'}
        titCopyID={hasFailed ? 'IROPS_MODAL_CHECKIN_FAILED_TITLE' : title}
        desCopyID={hasFailed ? 'IROPS_MODAL_CHECKIN_FAILED_BODY' : warning}
        copyOptions={{ names }}
        buttonCopyID={hasFailed ? 'GENERAL_ERROR_BUTTON_TRY' : button}
        isLoading={step === 'removing'}
        onPress={handleRemoveCheckin}
        onRequestClose={handleCloseModalCheckin}
      />
    </Context>
  );
}
