import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { RecoverForm } from '../recovery/RecoverForm';
import { useForgottenNumber, useRecoveryModal } from '../recovery/useForgottenNumber';

/** The ways from a login form to a forgotten password or member number. */
export function useRecoveryModals() {
  const open = useRecoveryModal();
  return {
    openRecoverForm: () => open(<RecoverForm origin={SubFunnels.RECOVER_PASSWORD} />),
    handleForgotFFN: useForgottenNumber(),
  };
}
