import { readState } from '@/core/store/access';
import type { Itinerary, SearchForm } from '../model/searchForm';
import { routeOf } from '../model/searchForm';
import { useBookingForm, useItineraryActions } from '../store/bookingForm';

/** Inside a booking the form and its pickers work on a copy, which becomes the search only when it is run. */
export interface EditCopy {
  isEditMode?: boolean;
  /** For a picker, the copy as it was when the picker opened. */
  editSearchState?: SearchForm;
  setEditSearchState?: (update: (copy: SearchForm) => SearchForm) => void;
}

/** The search that a field shows, and how the field changes it: the copy in edit mode, else the booking form. */
export function useEditedSearch({ editSearchState, isEditMode, setEditSearchState }: EditCopy) {
  const stored = useBookingForm();
  const { updateItinerary } = useItineraryActions();
  const search: SearchForm = isEditMode && editSearchState ? editSearchState : stored;

  const update = (next: (latest: SearchForm) => SearchForm): void => {
    if (isEditMode) setEditSearchState?.(next);
    else updateItinerary(next(readState().bookingForm));
  };
  return {
    change: (changes: Partial<SearchForm>): void => update((latest) => ({ ...latest, ...changes })),
    changeRoute: (changes: Partial<Itinerary>): void =>
      update((latest) => ({ ...latest, itineraryList: [{ ...routeOf(latest), ...changes }] })),
    route: routeOf(search),
    search,
  };
}
