/*
 * Lays out the ways to manage a trip as tiles, followed by notices on why some are closed. The
 * controller turns the settings into a keyed list of buttons, and that key also names each tile
 * for tests. The tiles are a component of their own so that their hooks run inside the provider
 * around them.
 */
import styled from 'styled-components/native';
import { Alert } from '@/design-system/components/alerts/Alert';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import { Breakpoint, useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import { PaxOffLoadModalProvider } from '@/irops/shell/check-in/PaxOffLoadModal';
import { ManageTripButton } from './ManageTripButton';
import type { ManageSettings } from './useManageTiles';
import { useReravoZozSliderButtonsController } from './useReravoZozSliderButtonsController';

interface SliderButtonsProps extends Omit<ManageSettings, 'isLoadingRollbackBaggage'> {
  /** Bags that were held and not paid are being given back: the baggage has to wait. */
  isLoadingRollbackBagagge?: boolean;
  typeIROPSDisclaimer?: unknown;
}

/** What the traveller can do with the trip: two tiles in a row, one for large letters and on narrow phones. */
export const ReravoZozSliderButtonsComponents = (props: SliderButtonsProps) => (
  <PaxOffLoadModalProvider>
    <Tiles {...props} />
  </PaxOffLoadModalProvider>
);

/**
 * Takes out the two props that the controller's settings do not know: one is passed on under the
 * settings' own spelling, the other is dropped.
 */
function Tiles({ isLoadingRollbackBagagge, typeIROPSDisclaimer: _unused, ...settings }: SliderButtonsProps) {
  const isNarrow = useIsNarrow();
  const { breakpoint, buttonsList } = useReravoZozSliderButtonsController({
    ...settings,
    isLoadingRollbackBaggage: isLoadingRollbackBagagge,
  });
  // A tile that is still loading gives no reason yet, and one without a reason adds nothing. Two
  // tiles closed for the same reason yield it twice here; the set below shows it once, which also
  // keeps the keys unique.
  const reasons = Object.values(buttonsList).flatMap(({ isLoading, whyNot }) =>
    isLoading ? [] : (whyNot ?? []),
  );
  // A width of 6 puts two tiles side by side and 12 gives each its own row. Both conditions must
  // hold for 6, so a narrow phone gets 12 even at the default breakpoint.
  const colWidth = breakpoint === Breakpoint.default && !isNarrow ? 6 : 12;
  return (
    <>
      <TextBase copyID="TH_RERAVOZOZ_MANAGETRIP" textType="title4" role="heading" />
      <SpacerStyled spacing={2} />
      <LayoutRow>
        {Object.entries(buttonsList).map(([key, { icon, isDisabled, isLoading, onPress, title }]) => (
          <SkeletonWrapper key={key} colWidth={colWidth} isLoading={isLoading} width="100%">
            <ManageTripButton
              icon={icon}
              title={title}
              isDisabled={isDisabled}
              redirectToFlow={onPress}
              testID={`manage_${key}`}
            />
          </SkeletonWrapper>
        ))}
      </LayoutRow>
      {[...new Set(reasons)].map((reason) => (
        <Reason key={reason}>
          <Alert alertType="info" copyID={reason} textType="callout1" fontColor="TextSeconday" />
        </Reason>
      ))}
    </>
  );
}

const Reason = styled.View`
  margin-top: ${GAP_SIZE}px;
`;
