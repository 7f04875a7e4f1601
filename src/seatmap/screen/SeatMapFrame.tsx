/*
 * Lays out a seat map screen from the value that `SeatMapProvider` supplies. A problem takes the
 * place of both the passenger bar and the map, so the children are not rendered then. Without a
 * problem the bar is there from the start, and an indicator fills the map's place until the answer
 * has come. The flow's header and footer stay in each of these cases.
 */
import type { PropsWithChildren } from 'react';
import { Screen } from '@/design-system/components/containers/Screen';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { FlowFooter, FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { CenteredIndicator } from '@/design-system/components/loaders/CenteredIndicator';
import { getFSClass, replayProps } from '@/design-system/components/testing/sessionReplay';
import { SeatMapInfoHeaderPassenger } from './SeatMapInfoHeaderPassenger';
import { useSeatMap } from './SeatMapProvider';
import type { SeatMapProblem } from './seatFlow';

/** What stands around either map; its children are the map, once there is one to show. */
export function SeatMapFrame({ children }: PropsWithChildren) {
  const { footer, header, map, problem } = useSeatMap();
  return (
    <Screen {...replayProps({ fsClass: getFSClass(false) })}>
      {header}
      {problem ? (
        <Problem {...problem} />
      ) : (
        <>
          <SeatMapInfoHeaderPassenger />
          <Screen>{map ? children : <CenteredIndicator />}</Screen>
        </>
      )}
      {!!footer && <FlowFooter>{footer}</FlowFooter>}
    </Screen>
  );
}

/**
 * `retry` decides the form: `notLoaded` gives one and so gets the view that can ask again, while
 * `UNAVAILABLE` and `operatedBy` end in a plain outcome.
 */
export function Problem({ message, operatingCarrier, retry, title }: SeatMapProblem) {
  const words = { title, titleOptions: { operatingCarrier }, detail: message };
  return (
    <FlowScreen>
      {retry ? <ScreenNotLoaded {...words} retry={retry} /> : <Outcome kind="empty" {...words} />}
    </FlowScreen>
  );
}
