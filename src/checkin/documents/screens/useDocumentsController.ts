/*
 * Drives the documents screen: which passenger's form is open, which comes next, and how the
 * collected drafts are sent. The open step lives in the route's params and the finished ones in
 * `taken`, and from both the next form is worked out. A form ends by calling `savePaxInfoData`,
 * which either puts the next step into the params or starts the send. The send ends in an
 * `Outcome`, and effects watching that state show the alert or leave the screen.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showErrorAlertWithSessionId } from '@/core/alerts/alerts';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs, translate } from '@/core/copy/translate';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation, useRoute } from '@/core/navigation/navigation';
import { isRefusal, ServiceFailure } from '@/core/requests/failure';
import { titleOf } from '@/reservation/passenger-header/HeaderWithPassenger';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { getDocumentsParameters } from '@/telemetry/checkin/events';
import { FormsFlow, Services, setCustomParameters, showFormMedallia } from '@/telemetry/surveys/feedback';
import type { CheckinParams } from '../../routes';
import { validateReasonSeamlessCKIError } from '../../seamless/seamlessErrors';
import { useGetEligibilityViewModel } from '../../store/useGetEligibilityViewModel';
import { validateRequestUpdateDocs } from '../logic/contracts';
import { passengerDraftsOf } from '../logic/draft';
import { draftsToSend } from '../logic/onFile';
import type { PassengerUpdates } from '../logic/updateBody';
import { useAddFFNumber } from '../logic/useAddFFNumber';
import { useHandlerStorageDocs } from '../logic/useHandlerStorageDocs';
import type { LegDocuments } from '../logic/useLegDocuments';
import { useLegDocuments } from '../logic/useLegDocuments';
import { hasArrived, reloadMissingDocuments, useUpdateDocuments } from '../logic/useUpdateDocuments';
import { useLegVerification } from '../logic/useVerifyDocs';
import type { Step } from '../logic/walk';
import { fieldsSent, formOfCode, losesEntries, nextFormOf, waitsForPassport, whoOwes } from '../logic/walk';
import { documentStepEvent, passportScanningEvent } from './documentEvents';
import type { DocumentFormProps } from './formProps';
import { useSaveToProfile } from './useSaveToProfile';

/**
 * Keyed by the form that comes next, not by the one that is open. A kind that is not listed gets
 * the general "continue" text.
 */
const NEXT: Partial<Record<TypesDocuments, CopyId>> = {
  BASIC_DETAILS: 'CKI_DOCUMENTS_NEXT_BASIC',
  PASSPORT: 'CKI_DOCUMENTS_NEXT_PASSPORT',
  VISA: 'CKI_DOCUMENTS_NEXT_VISA',
  VISA_OR_RSDN: 'CKI_DOCUMENTS_NEXT_VISA',
  RESIDENCE: 'CKI_DOCUMENTS_NEXT_RESIDENCE',
  DESTINATION: 'CKI_DOCUMENTS_NEXT_DESTINATION',
  STAY_AND_RETURN: 'CKI_DOCUMENTS_NEXT_STAY',
  EMERGENCY_CONTACT: 'CKI_DOCUMENTS_NEXT_EMERGENCY',
};

/** Where only the profile was saved, its toast gets a moment before the screen goes. */
const TOAST_MS = 1000;

/** How a send stands, or has ended. */
interface Outcome {
  isSending?: boolean;
  /** Milliseconds until the screen goes. */
  returnIn?: number;
  alert?: { title: CopyId; message: Copy };
  /** The documents are saved, although there is an alert. */
  isSaved?: boolean;
  /**
   * The failure's reason where it points to a seamless airline. It is handed to the caller of this
   * hook in place of an alert.
   */
  partnerRefusal?: string;
}

/**
 * Leaves `isSaved` unset, so the alert's retry runs the whole send again.
 */
const notSaved = (message: Copy): Outcome => ({ alert: { title: 'CKI_DOCUMENTS_NOT_SAVED', message } });

/** Names whose forms were refused: an update carries other forms than the open one, and other passengers' too. */
function refusalOf(
  { currentFlight: trip, isInternational }: LegDocuments,
  refused: Record<string, string[]> = {},
): Copy {
  // Several codes can lead to the same form title, and the set names it once for each passenger.
  // Without refused entries only the heading text remains.
  const lines = Object.entries(refused).map(([nameNumber, codes]) => {
    const forms = new Set(codes.map((code) => translate(titleOf(formOfCode(code, isInternational)))));
    return `${trip.getPassengerBasicInfoByNameNumber(nameNumber).fullName}: ${[...forms].join(', ')}`;
  });
  return asIs([translate('CKI_DOCUMENTS_REFUSED'), ...lines].join('\n\n'));
}

/** Walks a passenger, and then their infant, through the forms that they owe; the last one sends. */
export function useDocumentsController() {
  const navigation = useNavigation<CheckinParams, 'Documents'>();
  const { doc, passengerNameNumber, reopensPassengerInfo } = useRoute<CheckinParams, 'Documents'>().params;
  const leg = useLegDocuments();
  const { checkinEvent, currentFlight, currentLegCode, currentPnrCode } = leg;
  const { getElegiblesPaxIds } = useGetEligibilityViewModel(leg);
  const drafts = useHandlerStorageDocs(leg);
  const { retrieveDocuments } = useUpdateDocuments(leg);
  const { handleAddFNNumber } = useAddFFNumber(leg);
  const { verifyingDocuments } = useLegVerification({ isForm: true });
  const saveToProfile = useSaveToProfile(leg);
  const isFocused = useIsFocused();

  const [taken, setTaken] = useState<Step[]>([]);
  const [outcome, setOutcome] = useState<Outcome>({});
  const { isSending = false, partnerRefusal = '', returnIn } = outcome;
  // A ref changes at once, while state waits for the next render, so a second tap in between is
  // stopped as well.
  const isAtWork = useRef(false);

  const step = { doc, passengerNameNumber };
  // On an infant's step this finds the adult they travel with; otherwise it is the passenger's own
  // number. The next form is therefore looked up from the adult, also while the infant's form is
  // open.
  const adult = currentFlight.getPaxByInf(passengerNameNumber)?.nameNumber ?? passengerNameNumber;
  const next = nextFormOf(leg, adult, [...taken, step]);

  // Loads again what is still missing after a save. If that fails, `isSaved` makes the retry
  // repeat this reload alone and not the update.
  async function reload(): Promise<Outcome> {
    // Where check-in could not be asked before the form either, nothing on show depends on its answer.
    if ((await reloadMissingDocuments(leg)) || !leg.documentsUIModel.existData()) return { returnIn: 0 };
    return {
      alert: { title: 'CKI_DOCUMENTS_SAVED_TITLE', message: 'CKI_DOCUMENTS_NOT_CHECKED' },
      isSaved: true,
    };
  }

  async function sendUpdate(passengers: PassengerUpdates): Promise<Outcome> {
    const { error, isSaved, refused } = await retrieveDocuments({ passengers }, true);
    checkinEvent()(documentStepEvent(currentFlight, step, true));
    // Scans are reported whatever the update's result, and then cleared so that a retry does not
    // report them twice.
    for (const scan of drafts.getScannedPassportNR())
      checkinEvent()(passportScanningEvent(currentPnrCode, true, scan));
    drafts.removeScannedPassportNR();

    // A call that ended in an error may still have reached the service, so `hasArrived` is asked
    // before it counts as failed. Only the fields that were sent leave the drafts, which keeps
    // entries that were left out of the update.
    if (isSaved || (error && (await hasArrived(leg, passengers, error)))) {
      drafts.removeDraftDocByPax({ currentPnrCode, passengersData: fieldsSent(passengers) });
      handleAddFNNumber({ passengers });
      return reload();
    }
    // The partner airline is checked first because it replaces the alert. After that, an error
    // that is no refusal asks the traveller to try again, and the rest name the refused forms.
    const reason = error instanceof ServiceFailure ? error.reason : '';
    if (validateReasonSeamlessCKIError(reason).hasSeamlessAirline) return { partnerRefusal: reason };
    return notSaved(error && !isRefusal(error) ? 'CKI_DOCUMENTS_TRY_AGAIN' : refusalOf(leg, refused));
  }

  async function send(): Promise<Outcome> {
    const whole = draftsToSend(leg, passengerDraftsOf(drafts.getChangedData()));
    const isCodeShare =
      leg.isCodeShareByLeg || currentFlight.getLegByCode(currentLegCode)?.codeShare === true;
    const passengers = validateRequestUpdateDocs(whole, leg.isInternational, isCodeShare, checkinEvent);
    // Compares the steps walked and the drafts with the request built from them. It stops here
    // before the profile or the documents are sent.
    if (losesEntries([...taken, step], whole, passengers)) return notSaved('CKI_DOCUMENTS_INCOMPLETE');

    // The profile save starts alongside the update. With no passenger to update, the screen goes
    // after 1000 ms if a profile save was started, and after 0 ms if not.
    const saving = saveToProfile(whole);
    const result =
      Object.keys(passengers).length > 0 ? await sendUpdate(passengers) : { returnIn: saving ? TOAST_MS : 0 };
    // The profile save is waited for only if the screen is about to go; an alert is not held up by
    // it.
    if (result.returnIn !== undefined) await saving;
    return result;
  }

  // Runs one piece of work at a time and turns its end into an outcome. A thrown error opens the
  // survey form and gives an empty outcome, so there is no alert, the screen stays and the buttons
  // unlock.
  const run = (work: () => Promise<Outcome>): void => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    setOutcome({ isSending: true });
    work()
      .catch((): Outcome => {
        showFormMedallia(FormsFlow.CRASH);
        return {};
      })
      .then((result) => {
        // The buttons stay locked while the screen goes.
        isAtWork.current = result.returnIn !== undefined;
        // The lock was decided by `!== undefined` because a `returnIn` of 0 also means leaving; a
        // plain truth test would unlock the buttons in that case.
        setOutcome({ ...result, isSending: isAtWork.current });
      });
  };

  const tell = useEffectEvent(({ alert, isSaved }: Outcome): void => {
    if (alert) showErrorAlertWithSessionId({ ...alert, retryFunction: () => run(isSaved ? reload : send) });
  });
  // Each run stores a new outcome object, so the same failure twice in a row shows its alert
  // twice.
  useEffect(() => tell(outcome), [outcome]);

  // Goes back first, so that the passenger sheet opens over the screen underneath. It is opened
  // for the adult, also after an infant's form.
  const leave = useEffectEvent((): void => {
    goBack(navigation);
    if (reopensPassengerInfo)
      navigation.navigate('FullModal', { type: 'PASSENGER_INFO', passengerNameNumber: adult });
  });
  // Holds the departure until verification is over and the screen has focus. If either changes
  // while the timer runs, the cleanup cancels it, and the full delay starts again later.
  useEffect(() => {
    if (returnIn === undefined || verifyingDocuments || !isFocused) return;
    const timer = setTimeout(() => leave(), returnIn);
    return () => clearTimeout(timer);
  }, [isFocused, returnIn, verifyingDocuments]);

  const tellSurveys = useEffectEvent(() =>
    setCustomParameters(getDocumentsParameters(currentFlight, currentLegCode), Services.CKI_DOCUMENTS),
  );
  useEffect(() => tellSurveys(), []);

  // `elegiblesPaxIds` leaves out the passengers that `getPaxesWithCheckinByLeg` returns for this
  // leg, so a form cannot pass its values on to them.
  const form: DocumentFormProps = {
    ...step,
    elegiblesPaxIds: getElegiblesPaxIds(currentLegCode, true).filter(
      (nameNumber) =>
        !currentFlight
          .getPaxesWithCheckinByLeg(currentLegCode, true)
          .some((each) => each.nameNumber === nameNumber),
    ),
    isEndNavigation: !next,
    nextFormText: next ? (NEXT[next.doc] ?? 'GENERAL_BUTTONS_CONTINUE') : 'CKI_DOCUMENTS_SAVE',
    // Sends if the form asks for it or nothing comes next. Otherwise the step is remembered and
    // `setParams` merges the next one into the same route, so `reopensPassengerInfo` survives the
    // whole walk.
    savePaxInfoData: ({ updateInService }) => {
      if (updateInService || !next) return run(send);
      checkinEvent()(documentStepEvent(currentFlight, step, false));
      setTaken([...taken, step]);
      navigation.setParams(next);
    },
    updateDocumentsIsLoading: isSending,
  };

  // A form is made for what the airline asks, so it waits for the first answer, and for that one only.
  const [hasOpened, setHasOpened] = useState(false);
  // Setting state during render is allowed here because `!hasOpened` lets it happen once. Later
  // loads no longer touch the flag, so a reload after sending does not take the open form away.
  if (!hasOpened && !leg.isLoading && currentPnrCode !== '') setHasOpened(true);

  // The route may come with an empty passenger number. It is filled in only after the first
  // answer, from which `whoOwes` can pick the passenger, and `isLoading` stays true until then.
  const isUnnamed = hasOpened && passengerNameNumber === '';
  const name = useEffectEvent(() => navigation.setParams({ passengerNameNumber: whoOwes(leg, doc) }));
  useEffect(() => {
    if (isUnnamed) name();
  }, [isUnnamed]);

  // Changes the document only; the passenger stays, since `setParams` merges.
  const addPassport = (): void => navigation.setParams({ doc: 'PASSPORT' });

  return {
    addPassport: waitsForPassport(leg, step) ? addPassport : undefined,
    form,
    isLoading: !hasOpened || isUnnamed,
    leg,
    partnerRefusal,
  };
}
