/*
 * Feeds two home screen widgets with the next flight's passes and draws nothing in the app.
 * useAllBoardingPasses decides which of two components is mounted: one clears the widgets, the
 * other loads the flight and check-in result, turns them into pill info and hands that over.
 */
import { useEffect, useEffectEvent } from 'react';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { useMinute } from '@/core/dates/useMinute';
import { BoardinPassWidget2Columns, BoardinPassWidgetV2 } from '@/notifications/widget/boardingPassWidgets';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useConfirmPassengers } from '../../store/useConfirmPassengers';
import { useFareFamilyLook } from '../../trip-card/fareFamilyLook';
import { widgetTransformer } from '../pillInfo';
import { useAllBoardingPasses } from './useAllBoardingPasses';

const WIDGETS = [BoardinPassWidgetV2, BoardinPassWidget2Columns];

/** Keeps the widgets on the phone's home screen at the next flight's boarding passes. */
export default function PassWidgets() {
  const next = useAllBoardingPasses();
  return next.renderStickyBP ? <NextPasses {...next} /> : <NoPasses />;
}

function NoPasses() {
  useEffect(() => {
    for (const widget of WIDGETS) widget.clean();
  }, []);
  return null;
}

type NextPassesProps = ReturnType<typeof useAllBoardingPasses>;

function NextPasses({ currentLastName, legCode: currentLegCode, reservationCode }: NextPassesProps) {
  const { currentFlight } = useFlightDetail({ lastName: currentLastName, pnr: reservationCode });
  const { confirmPassengersUIModel: boardingPassReview } = useConfirmPassengers({
    currentLastName,
    currentLegCode,
    currentPnrCode: reservationCode,
  });
  const fareFamily = currentFlight.getLegByCode(currentLegCode)?.getFareFamily() ?? '';
  const { brandedFares } = useFareFamilyLook(currentFlight, fareFamily);
  const leg = { boardingPassReview, brandedFares, currentFlight, currentLegCode };
  const { pillInfo } = widgetTransformer(useMinute(), leg);

  // Reads the newest info and colours when it is called, so the effect below can depend on the
  // text alone.
  const draw = useEffectEvent(() => {
    // Without info the widgets are cleared, so that old passes do not stay on them.
    for (const widget of WIDGETS) pillInfo.length > 0 ? widget.update(pillInfo) : widget.clean();
    BoardinPassWidgetV2.updateColors(brandedFares?.[fareFamily], fareFamily);
  });
  // Arrays are compared by identity, so the content is made into text: a passing minute that
  // changes nothing causes no redraw. The language is part of it, so that a switch draws again.
  const shown = `${useLanguageCode()} ${JSON.stringify(pillInfo)}`;
  useEffect(() => {
    if (shown) draw();
  }, [shown]);
  return null;
}
