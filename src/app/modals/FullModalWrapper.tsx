import styled from 'styled-components/native';
import type { ModalType } from '@/core/navigation/modals';
import type { ModalRouteProps } from '@/design-system/components/screens/ModalWrapper';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { ToastsNotificationsModalProvider } from '@/design-system/components/toasts/ToastsNotificationsProvider';

/** The types that are made for the whole screen, with what their content is told besides the route's parameters. */
const FULL_MODALS: Partial<Record<ModalType, object>> = {
  AREA_CODE: { usePhone: true },
  BOARDING_PASS_PERSIST: {},
  COUNTRY: { useCountry: true },
  OPERATING_CARRIER_OPTIONS: {},
  PASSENGER_INFO: {},
  SCAN_TIPS: {},
  SEARCH_AIRPORT: {},
  WHERE_IS_MY_TRAVEL_DOC_INFORMATION: {},
};

/** The modal that covers the whole screen; with any other type it stays empty. */
export function FullModalWrapper({ navigation, route }: ModalRouteProps) {
  const type = route.params?.type;
  const mode = type && FULL_MODALS[type];
  return (
    <ToastsNotificationsModalProvider>
      <FullModalContainer>
        {mode && <ModalWrapper navigation={navigation} route={{ params: { ...route.params, ...mode } }} />}
      </FullModalContainer>
    </ToastsNotificationsModalProvider>
  );
}

const FullModalContainer = styled.View`
  flex: 1;
  overflow: hidden;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
`;
