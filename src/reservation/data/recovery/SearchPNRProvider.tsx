import type { PropsWithChildren } from 'react';
import { createContext, useContext } from 'react';
import { LazyService } from '@/design-system/components/screens/LazyScreen';
import { useMemberSession } from '@/member/session/memberSession';
import type { Search } from './searchState';
import { useReportedSearch } from './searchState';

export const SearchPNRContext = createContext<(Search & { isLoggedIn: boolean }) | undefined>(undefined);

const NO_SEARCH: Search = {
  allReservationsHasError: false,
  isErrorSearchLogin: false,
  isLoadingGetAllFlights: false,
  isLoadingSearchPnr: false,
  refetch: () => undefined,
  refetchFailedReservations: () => undefined,
};

const loadSearch = () => import('./SearchPNR');

/** Made once: a report of the search must not draw the search again. */
const theSearch = <LazyService load={loadSearch} />;

/** Has the trips of whoever logs in searched for; a guest never loads the search. */
export function SearchPNRProvider({ children }: PropsWithChildren) {
  const isLoggedIn = useMemberSession() !== null;
  const search = useReportedSearch() ?? NO_SEARCH;
  return (
    <>
      {isLoggedIn && theSearch}
      <SearchPNRContext value={{ ...search, isLoggedIn }}>{children}</SearchPNRContext>
    </>
  );
}

/** The search for the member's own trips; nothing outside its provider. */
export const useSearchPnr = () => useContext(SearchPNRContext);
