import type { ComponentType, ReactElement } from 'react';
import { ExpandedBoardingPassQR } from '@/checkin/boarding-pass/ExpandedBoardingPassQR';
import { BoardingPassHub } from '@/checkin/boarding-pass/hub/BoardingPassHub';
import { loadDocuments } from '@/checkin/documents/screens/loadDocuments';
import { loadLists } from '@/checkin/lists/loadLists';
import { CheckinHeader, DocumentsHeader, ReviewHeader } from '@/checkin/navigation/CheckinHeader';
import {
  BoardingPassHubHeader,
  CheckinFlightInfoHeaderText,
  CheckinInelegibleHeader,
  HazmatPolicyHeader,
  PassengerListHeader,
} from '@/checkin/navigation/headerTitles';
import type { CheckinParams } from '@/checkin/routes';
import type { road } from '@/checkin/screens/road';
import { CheckinInelegibleScreen } from '@/checkin/trip-card/ineligible/CheckinInelegibleContent';
import type { CopyId } from '@/core/copy/dictionary';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { LoadComponent } from '@/core/navigation/registry';
import { PassWithBanner } from './PassWithBanner';

type Props<Name extends keyof CheckinParams> = ScreenProps<CheckinParams, Name>;

type CheckinScreen<Name extends keyof CheckinParams> = {
  /** The title of the browser's page. */
  title: CopyId;
  /** Stands above the body; a screen that gives none draws its own. */
  header?: ReactElement;
} & (
  | {
      /** The body, usually a `FlowScreen`. The stack puts the header above it and the error boundary around it. */
      load: LoadComponent<Props<Name>>;
    }
  | {
      /** A body that comes with the stack instead of a download. */
      component: ComponentType<Props<Name>>;
    }
);

const step =
  <Name extends keyof typeof road>(name: Name) =>
  async () => ({
    default: (await import('@/checkin/screens/road')).road[name],
  });

/**
 * The screens of check-in. The steps of the road, the forms and the lists are each a download of their own: a boarding
 * pass must not wait for them.
 */
export const checkinScreens: { [Name in keyof CheckinParams]: CheckinScreen<Name> } = {
  PassengersToCKI: {
    title: 'CKI_CHECKINHUB_TITLE',
    header: <CheckinHeader title={<PassengerListHeader />} cross="exit" step={1} />,
    load: step('PassengersView'),
  },
  ConfirmationCarryOn: {
    title: 'CKI_CHECKINHUB_TITLE',
    header: <CheckinHeader title={<PassengerListHeader />} cross="exit" />,
    load: step('ConfirmationCarryOn'),
  },
  ReservationHold: {
    title: 'CKI_CHECKINHUB_TITLE',
    header: <CheckinHeader title={<PassengerListHeader />} cross="exit" />,
    load: step('ReservationOnHold'),
  },
  Documents: {
    title: 'CKI_PASSENGERINFO_PASSENGERS_INFO_PAGE',
    header: <DocumentsHeader cross="ask" />,
    load: loadDocuments,
  },
  HazmatPolicy: {
    title: 'CKI_HAZMATS_AGREEMENT',
    header: <CheckinHeader title={<HazmatPolicyHeader />} cross="ask" step={2} />,
    load: step('HazmatPolicyView'),
  },
  CheckinReview: {
    title: 'CKI_CONFIRMATION_TITLE_CONFIRMATION',
    header: <ReviewHeader title={<CheckinFlightInfoHeaderText />} />,
    load: step('CheckinReview'),
  },
  CheckinInelegible: {
    title: 'CKI_REDIRECTION_LOGIC_CKI_NOT_AVAILABLE',
    header: <CheckinHeader title={<CheckinInelegibleHeader />} hasBackArrow={false} cross="exit" />,
    component: CheckinInelegibleScreen,
  },
  STAND_BY_UPGRADE_LIST: {
    title: 'TH_TRAVEL_HUB_UPG_STDB_LIST',
    load: loadLists,
  },
  BoardingPassHub: {
    title: 'CKI_GRUPOS_REPRINT_BP_TITLE',
    header: <CheckinHeader title={<BoardingPassHubHeader />} />,
    component: BoardingPassHub,
  },
  BoardingPassReview: {
    title: 'CKI_BOARDINGPASS_TITLE',
    component: () => <PassWithBanner />,
  },
  ExpandedBoardingPassQR: {
    title: 'CKI_BOARDINGPASS_TITLE',
    component: ExpandedBoardingPassQR,
  },
};
