import { usePreventRemoveContext } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslate } from '@/core/copy/translate';
import { useRoute } from '@/core/navigation/navigation';
import { Steps } from '@/design-system/components/flow/Steps';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import CustomIcon from '@/icons/CustomIcon';
import { useLeaveWithTrip } from '@/reservation/data/useLeaveWithTrip';
import { HeaderWithPassenger } from '@/reservation/passenger-header/HeaderWithPassenger';
import { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import type { CheckinParams } from '../routes';
import { useExitCheckin } from './useExitCheckin';

/** What the cross does: leave check-in after asking, or at once. */
type Cross = 'ask' | 'exit';

/** Who travels, what may not, and the outcome. */
const STEPS = [1, 2, 3] as const;

interface CheckinHeaderProps {
  title: ReactNode;
  hasBackArrow?: boolean;
  cross?: Cross;
  step?: (typeof STEPS)[number];
}

function useCross(cross: Cross | undefined) {
  const translate = useTranslate();
  const { exitCheckinFlow, handleExitFlow } = useExitCheckin();
  return (
    cross && {
      component: <CustomIcon name="SystemControlsClose32" />,
      accessibilityLabel: translate('GENERAL_CLOSE'),
      onPress: cross === 'ask' ? handleExitFlow : exitCheckinFlow,
    }
  );
}

/** The bar above a screen of check-in, which ends where its trip goes from the device. */
export function CheckinHeader(props: CheckinHeaderProps) {
  useLeaveWithTrip();
  return <Bar {...props} />;
}

function Bar({ title, hasBackArrow = true, cross, step }: CheckinHeaderProps) {
  return (
    <>
      <CustomHeader
        setHeaderColorWithTheme
        showBackButton={hasBackArrow}
        showBorderBottom={!step}
        customHeaderTitle={{ component: title }}
        customRight={useCross(cross)}
      />
      {step && <Steps step={step} total={STEPS.length} />}
    </>
  );
}

/** The bar above the last step, which tells how the check-in has ended: nothing in it leads out before that. */
export function ReviewHeader({ title }: Pick<CheckinHeaderProps, 'title'>) {
  const { key } = useRoute<CheckinParams, 'CheckinReview'>();
  const isShut = usePreventRemoveContext().preventedRoutes[key]?.preventRemove === true;
  return <Bar title={title} hasBackArrow={!isShut} cross={isShut ? undefined : 'exit'} step={3} />;
}

/** The bar above the forms, which all are one route. Outside check-in there is nothing to leave, so it has no cross. */
export function DocumentsHeader({ cross }: { cross?: Cross }) {
  useLeaveWithTrip();
  const { doc, passengerNameNumber } = useRoute<CheckinParams, 'Documents'>().params;
  const customRight = useCross(cross);
  if (doc === TypesDocuments.IMMIGRATION)
    return <Bar title={<HeaderTitle title="CKI_TRAVEL_DOCS_FORM_DETAILS" />} cross={cross} />;
  return (
    <HeaderWithPassenger doc={doc} passengerNameNumber={passengerNameNumber} customRight={customRight} />
  );
}
