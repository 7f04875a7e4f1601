import { ModalCatalog } from '@/core/navigation/modals';
import { rootNavigation } from '@/core/navigation/rootNavigation';
import { RootStackScreens } from '@/core/navigation/routes';

/** What the step-up is told of the login that it completes. */
export interface StepUpUserData {
  biometric?: string;
  email: string;
  origin?: string;
  risk: string;
}

const { MODAL } = RootStackScreens;

const frontModal = (): string | undefined =>
  (rootNavigation()?.currentRoute()?.params as { type?: string } | undefined)?.type;

export const isStepUpOpen = (): boolean => frontModal() === ModalCatalog.ZQR_REWARDS_OTP;

function redirectHightRisk(userData: StepUpUserData): void {
  if (isStepUpOpen()) return;
  const root = rootNavigation();
  const place = { name: MODAL, params: { type: ModalCatalog.ZQR_REWARDS_OTP, userData } };
  // It follows upon a login. What else is open, such as a form whose saving needs the code, waits below.
  if (frontModal() === ModalCatalog.MODAL_PROFILE) root?.replace(place);
  else root?.push(place);
}

const redirectAccountBlocked = (): void =>
  rootNavigation()?.navigate({ name: MODAL, params: { type: ModalCatalog.TMX_UNLIMITED_BLOCKED } });

const redirectLimitsEx = (): void =>
  rootNavigation()?.navigate({ name: MODAL, params: { type: ModalCatalog.TMX_TEMPORARY_BLOCKED } });

export const redirects = { redirectHightRisk, redirectAccountBlocked, redirectLimitsEx };

/** Opens the screen that each outcome of the fraud screening calls for. */
// Kept, though nothing uses it yet.
export const useRedirectHightRisk = () => redirects;
