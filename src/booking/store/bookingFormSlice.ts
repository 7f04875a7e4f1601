import type { PayloadAction } from '@reduxjs/toolkit';
import { createSlice } from '@reduxjs/toolkit';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { setterOf } from '@/core/store/setter';
import type { StoredSlice } from '@/core/store/stored';
import { stateRestored } from '@/core/store/stored';
import { isRecord } from '@/core/validation/recordSchema';
import { resetAtLogout } from '@/member/store/resetAtLogout';
import type {
  CubaForm,
  FlightDirection,
  Itinerary,
  SearchForm,
  SelectedItinerary,
  ViewItemList,
  ViewsByCabin,
} from '../model/searchForm';
import { PaymentType, routeOf, TimerType } from '../model/searchForm';
import type { TravelerPicks } from './travelerPicks';
import { showParty, travelerReducers } from './travelerPicks';

/** The flight search and what the screens of a booking share beside it. */
export interface BookingFormState extends SearchForm, TravelerPicks {
  /** The chosen fare carries the discount of the promo code. */
  isAppliedPromo: boolean;
  /** The search came from a personalised offer. */
  isPersoSearch: boolean;
  transactionId: string;
  isTimerOpen: boolean;
  isTimerLoading: boolean;
  timerType: TimerType;
  /** The notice on travel to Cuba is open. */
  isHAVOpen: boolean;
  passengerCubaForm: CubaForm[];
  itinerarySelected: SelectedItinerary | null;
  viewItemList: ViewItemList;
}

const DAY_MS = 86_400_000;

/** Cabin keys of the results. */
const CABINS = ['MAIN', 'ECONOMY', 'ZQ_PLUS', 'BUSINESS'];

const noViews = (): ViewsByCabin => Object.fromEntries(CABINS.map((cabin) => [cabin, {}]));

const newViewItemList = (tripType: BookingTripType): ViewItemList =>
  tripType === BookingTripType.RT ? { INBOUND: noViews(), OUTBOUND: noViews() } : noViews();

/** What a new search starts from. */
const newSearch = {
  itineraryList: [{ departure: '', arrival: '', departureDate: '', returnDate: '' }],
  tripType: BookingTripType.RT as BookingTripType,
  passengers: { adults: 1, childs: 0, infants: 0 },
  passengersWithProfile: { adults: [], childs: [], infants: [] },
  passengersWithoutProfile: { adults: [], childs: [], infants: [] },
  paymentType: PaymentType.MONEY as PaymentType,
  isAppliedPromo: false,
  isPersoSearch: false,
};

const initialState: BookingFormState = {
  ...newSearch,
  promoCode: '',
  transactionId: '',
  isTimerOpen: false,
  isTimerLoading: false,
  timerType: TimerType.REFRESH,
  isHAVOpen: false,
  passengerCubaForm: [],
  itinerarySelected: null,
  viewItemList: newViewItemList(newSearch.tripType),
};

/** The cabins that the current kind of trip counts its views in. */
const cabinsSeen = (
  { tripType, viewItemList }: BookingFormState,
  direction?: FlightDirection,
): ViewsByCabin | undefined => {
  if (tripType !== BookingTripType.RT) return viewItemList as ViewsByCabin;
  return direction && (viewItemList as Record<FlightDirection, ViewsByCabin>)[direction];
};

const set = setterOf<BookingFormState>();

const slice = createSlice({
  name: 'bookingForm',
  initialState,
  reducers: {
    setItineraryList: set('itineraryList'),
    /** Takes over the search from a copy of the form that was edited apart. */
    setItinerary: (state, { payload }: PayloadAction<SearchForm>) => {
      const { itineraryList, passengers, paymentType, promoCode, tripType } = payload;
      // A search for another destination no longer comes from the personalised offer.
      if (routeOf(payload).arrival !== routeOf(state).arrival) state.isPersoSearch = false;
      Object.assign(state, { itineraryList, passengers, paymentType, promoCode, tripType });
      state.viewItemList = newViewItemList(tripType);
    },
    setDatesFirstItinerary: (
      state,
      { payload }: PayloadAction<Pick<Itinerary, 'departureDate'> & Partial<Pick<Itinerary, 'returnDate'>>>,
    ) => {
      const [first] = state.itineraryList;
      if (!first) return;
      first.departureDate = payload.departureDate;
      // A return day that was not given goes: the old one may lie before the new departure.
      first.returnDate = payload.returnDate ?? '';
    },
    setTripType: (state, { payload: tripType }: PayloadAction<BookingTripType>) => {
      state.tripType = tripType;
      state.viewItemList = newViewItemList(tripType);
    },
    setPassengers: set('passengers'),
    setPaymentType: set('paymentType'),
    setPromoCode: set('promoCode'),
    clearPromoCode: (state) => {
      state.promoCode = '';
    },
    setIsAppliedPromo: set('isAppliedPromo'),
    setIsPersoSearch: set('isPersoSearch'),
    setTransactionId: set('transactionId'),
    setIsHAVOpen: set('isHAVOpen'),
    setIsTimerOpen: set('isTimerOpen'),
    setIsTimerLoading: set('isTimerLoading'),
    setTimerType: set('timerType'),
    setPassengerCubaForm: set('passengerCubaForm'),
    resetPassengersCubaForm: (state) => {
      state.passengerCubaForm = [];
    },
    setItinerarySelected: set('itinerarySelected'),
    resetToInitialState: (state) => ({ ...state, ...newSearch }),

    ...travelerReducers,

    setViewItemList: (
      state,
      { payload }: PayloadAction<{ direction?: FlightDirection; cabin: string; view: string }>,
    ) => {
      const views = cabinsSeen(state, payload.direction)?.[payload.cabin];
      if (views) views[payload.view] = true;
    },
    clearViewItemList: (state) => {
      state.viewItemList = newViewItemList(state.tripType);
    },
  },
  extraReducers: (builder) =>
    builder.addCase(stateRestored, (state, { meta, payload }) => {
      const login = (payload.profileSlice ?? {}) as { isLogeedIn?: boolean; isLoginUnread?: boolean };
      const isOver = Date.parse(routeOf(state).departureDate) < meta.now - DAY_MS;
      const isOfMember = Object.values(state.passengersWithProfile).some((people) =>
        people.some(({ id }) => id),
      );
      if (isOver) Object.assign(state, newSearch);
      // Whoever comes next must not find the people of a member whose login is gone.
      else if (isOfMember && !login.isLogeedIn && !login.isLoginUnread)
        state.passengersWithProfile = newSearch.passengersWithProfile;
      showParty(state);
    }),
});

export const {
  setItineraryList,
  setItinerary,
  setDatesFirstItinerary,
  setTripType,
  setPassengers,
  setPaymentType,
  setPromoCode,
  clearPromoCode,
  setIsAppliedPromo,
  setIsPersoSearch,
  setTransactionId,
  setIsHAVOpen,
  setIsTimerOpen,
  setIsTimerLoading,
  setTimerType,
  setPassengerCubaForm,
  resetPassengersCubaForm,
  setItinerarySelected,
  resetToInitialState,
  setParty,
  setPassengersWithProfile,
  // Kept, though nothing uses it yet.
  addProfileTraveler,
  // Kept, though nothing uses it yet.
  replacePassengerWithProfile,
  // Kept, though nothing uses it yet.
  removeLastTraveler,
  // Kept, though nothing uses it yet.
  removeProfileTravelerByFirstAndLastName,
  // Kept, though nothing uses it yet.
  addPassengerWithoutProfile,
  // Kept, though nothing uses it yet.
  replacePassengerWithoutProfile,
  // Kept, though nothing uses it yet.
  removePassengerWithoutProfile,
  setViewItemList,
  clearViewItemList,
} = slice.actions;

const isTexts = (entry: unknown): boolean =>
  isRecord(entry) && Object.values(entry).every((field) => typeof field === 'string');

const MOST_OF_AN_AGE = 9;

/** What the device keeps of the form: route, days and names. E-mail, phone and all else stay in memory. */
export const bookingFormStored: StoredSlice<BookingFormState> = {
  key: 'bookingForm',
  pick: ({ itineraryList, passengers, passengersWithProfile, tripType }) => ({
    itineraryList,
    passengers,
    passengersWithProfile: Object.fromEntries(
      Object.entries(passengersWithProfile).map(([age, people]) => [
        age,
        people.map(({ firstName, id, lastName, middleName }) => ({
          firstName,
          id,
          lastName: lastName ?? '',
          middleName,
        })),
      ]),
    ),
    tripType,
  }),
  allows: {
    itineraryList: (list) => Array.isArray(list) && list.length === 1 && isTexts(list[0]),
    passengers: (counts) =>
      isRecord(counts) &&
      Object.values(counts).every((count) => Number.isInteger(count) && Number(count) <= MOST_OF_AN_AGE),
    tripType: (type) => type === BookingTripType.OW || type === BookingTripType.RT,
  },
  isEntry: isTexts,
};

/** A logout empties the form but for the transaction id: every call needs one, and only a changed search renews it. */
export const bookingForm = resetAtLogout(slice.reducer, ['transactionId']);
