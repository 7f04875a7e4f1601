import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';

export const PassengerListHeader = () => <HeaderTitle title="CKI_CHECKINHUB_CHECK_IN" />;

export const ReservationOnHoldHeader = PassengerListHeader;

export const CheckinFlightInfoHeaderText = () => <HeaderTitle title="CKI_CONFIRMATION_TITLE_CONFIRMATION" />;

export const BoardingPassHubHeader = () => <HeaderTitle title="CKI_GRUPOS_REPRINT_BP_TITLE" />;

export const CheckinInelegibleHeader = () => <HeaderTitle title="CKI_REDIRECTION_LOGIC_CKI_NOT_AVAILABLE" />;
