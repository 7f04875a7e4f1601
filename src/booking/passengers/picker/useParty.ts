import { useState } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { PassengerTabs } from '@/core/reservation/travelerForms';
import { useProfileData } from '@/member/profile/useProfileData';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useBookingForm } from '../../store/bookingForm';
import { getNewBCPassengerProfile, toFormCountry } from '../buildPassenger';
import { checkIfPaxCompleteProfileInfo } from '../completeness';
import type { PassengerFormValues } from '../form/passengerForm';
import { formValuesOf, isValidPassengerForm, updateNewPassenger } from '../form/passengerForm';
import type { PassengerDraft } from '../passengerDraft';
import { ageOf, displayNamePassenger, enteredName, isContactPassenger } from '../passengerDraft';
import type { PassengerEntry } from '../passengerEntries';
import { isSamePassengersInfo, passengerInfoNotDummyData, statusOf } from '../passengerEntries';
import { datesOf } from '../tripDates';
import { useContactNews } from '../useContactNews';
import { usePassengerEntries } from '../usePassengerEntries';

/** What the traveller has done to one place since the picker opened. */
interface Draft {
  tab?: PassengerTabs;
  values?: PassengerFormValues;
  travelerId?: string;
  /** The chosen traveller, who stays when the login, and with it the profile, does not. */
  chosen?: PassengerDraft;
  /** What the form for a new traveller began with, where that is not the cart's. */
  base?: PassengerDraft;
  /** Travellers of the profile as they were edited for this place, by id. */
  edited?: Record<string, PassengerDraft>;
}

export interface SavedTraveler {
  id: string;
  record: PassengerDraft;
  isComplete: boolean;
}

/** An entry as the picker has it now. */
export interface Place extends PassengerEntry {
  /** The tab on show; `activeTab` is SAVED only once a traveller is chosen there. */
  shownTab: PassengerTabs;
  values: PassengerFormValues;
  /** Those of the profile who are of this place's age and hold no other place. */
  travelers: SavedTraveler[];
  isComplete: boolean;
  /** Something was typed that cannot be sent as it is. */
  isHalfTyped: boolean;
}

/** The cart's passengers with the traveller's changes laid over them. */
export function useParty() {
  const t = useTranslate();
  const language = useLanguageCode();
  const now = useMinute();
  const dates = datesOf(useBookingForm());
  const { isLoggedIn } = useSessionToken();
  const { profileDataUiModel: profile } = useProfileData();
  const initialPaxInfoModal = usePassengerEntries();
  const news = useContactNews();
  const [drafts, setDrafts] = useState<Record<number, Draft>>({});
  const { departureDate, returnDate } = dates;

  const chosenId = (entry: PassengerEntry): string => {
    const draft = drafts[entry.passengerIndex];
    return draft?.tab === PassengerTabs.NEW ? '' : (draft?.travelerId ?? entry.savedPassengerID);
  };

  function recordOf(entry: PassengerEntry, id: string): PassengerDraft | undefined {
    const { passengerIndex, saved } = entry;
    const edited = drafts[passengerIndex]?.edited?.[id];
    if (edited) return edited;
    if (id === entry.savedPassengerID && enteredName(saved?.passengerDetails.firstName)) return saved;
    const passenger = profile.getTravelerById(id);
    if (!passenger) return undefined;
    const type = ageOf(entry.passenger.passengerInfo.type);
    const record = getNewBCPassengerProfile({ departureDate, language, passenger, passengerIndex, type });
    const info = passengerInfoNotDummyData(record.passengerInfo, departureDate);
    return { ...record, passengerInfo: { ...info, countryResidence: toFormCountry(info.countryResidence) } };
  }

  /** Without a login the one who was chosen from the profile is there as if typed. */
  function leftBehind({ passenger, passengerIndex }: PassengerEntry): PassengerDraft | undefined {
    const { chosen, tab, travelerId } = drafts[passengerIndex] ?? {};
    if (isLoggedIn || !chosen || !travelerId || tab !== PassengerTabs.SAVED) return undefined;
    return { ...chosen, passengerInfo: { ...chosen.passengerInfo, type: passenger.passengerInfo.type } };
  }

  function travelersFor(entry: PassengerEntry): SavedTraveler[] {
    if (!isLoggedIn) return [];
    const age = ageOf(entry.passenger.passengerInfo.type);
    const taken = initialPaxInfoModal.filter((other) => other !== entry).map(chosenId);
    const fitting = profile.getTravelersIdsByType(now, age, departureDate, returnDate ?? departureDate);
    // One whose birth date was edited stays on the list, where it can be put right.
    return [...new Set([...fitting, chosenId(entry)])]
      .filter((id) => id !== '' && (id === chosenId(entry) || !taken.includes(id)))
      .flatMap((id) => {
        const record = recordOf(entry, id);
        return record
          ? [{ id, record, isComplete: checkIfPaxCompleteProfileInfo(record, entry.passengerIndex) }]
          : [];
      });
  }

  function placeOf(entry: PassengerEntry): Place {
    const { passengerIndex } = entry;
    const draft = drafts[passengerIndex] ?? {};
    const travelers = travelersFor(entry);
    const chosen = travelers.find(({ id }) => id === chosenId(entry));
    const left = leftBehind(entry);
    const base = left ?? draft.base ?? entry.new;
    const start = { ...formValuesOf(base), ...(isContactPassenger(passengerIndex) && news.wanted) };
    const values = (left ? undefined : draft.values) ?? start;
    const isTyped = JSON.stringify(values) !== JSON.stringify(start);
    const typed = isTyped ? updateNewPassenger({ ...dates, currentPax: base, values }) : base;
    const isValid = isValidPassengerForm(values, passengerIndex, departureDate);
    const isComplete = chosen?.isComplete ?? isValid;
    const isBlank = !isTyped && start.name === '';
    return {
      ...entry,
      ...statusOf(isComplete),
      activeTab: chosen ? PassengerTabs.SAVED : PassengerTabs.NEW,
      isComplete,
      isHalfTyped: !chosen && isTyped && !isValid,
      isInProfile: Boolean(chosen),
      name: displayNamePassenger((chosen?.record ?? typed).passengerDetails, passengerIndex, t),
      new: typed,
      // The place keeps the type that was searched, so that another birth date is noticed at the save.
      saved: chosen && {
        ...chosen.record,
        passengerInfo: { ...chosen.record.passengerInfo, type: entry.passenger.passengerInfo.type },
      },
      savedPassengerID: chosen?.id ?? (left && draft.travelerId) ?? '',
      shownTab:
        draft.tab ?? (chosen || (isBlank && travelers.length > 0) ? PassengerTabs.SAVED : PassengerTabs.NEW),
      travelers,
      values,
    };
  }

  const change = (index: number, make: (draft: Draft) => Draft): void =>
    setDrafts((held) => ({ ...held, [index]: { ...held[index], ...make(held[index] ?? {}) } }));

  const paxInfoModal = initialPaxInfoModal.map(placeOf);
  return {
    paxInfoModal,
    offeredNews: news.offered,
    saveNews: (): void => {
      const contact = paxInfoModal.find(({ passengerIndex }) => isContactPassenger(passengerIndex));
      if (contact) news.save(contact.values);
    },
    isChanged: Object.keys(drafts).length > 0 && !isSamePassengersInfo(initialPaxInfoModal, paxInfoModal),
    chooseTraveler: (index: number, { id, record }: SavedTraveler): void =>
      change(index, () => ({ chosen: record, tab: PassengerTabs.SAVED, travelerId: id })),
    editTraveler: (id: string, record: PassengerDraft): void =>
      change(record.passengerIndex, ({ edited }) => ({
        chosen: record,
        edited: { ...edited, [id]: record },
        tab: PassengerTabs.SAVED,
        travelerId: id,
      })),
    setValues: (entry: PassengerEntry, values: PassengerFormValues): void => {
      const base = leftBehind(entry);
      change(entry.passengerIndex, () => ({ values, ...(base && { base, tab: PassengerTabs.NEW }) }));
    },
    showTab: (entry: PassengerEntry, tab: PassengerTabs): void =>
      change(entry.passengerIndex, ({ travelerId }) => {
        const initial = initialPaxInfoModal.find(
          ({ passengerIndex }) => passengerIndex === entry.passengerIndex,
        );
        const id = travelerId ?? initial?.savedPassengerID;
        // Another place may have taken that traveller meanwhile.
        const isTaken = initialPaxInfoModal.some((other) => other !== initial && chosenId(other) === id);
        return { tab, travelerId: isTaken ? '' : id };
      }),
  };
}
