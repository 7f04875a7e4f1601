/*
 * Draws one warning card for each reason why some of the party can't go along on a leg. The leg's
 * state is looked up by its code, `leftBehindOf` finds the reasons as of the present minute, and
 * `leftBehindWords` puts them into words. Nothing is drawn when there are no reasons.
 */
import { asIs, useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { useNavigation } from '@/core/navigation/navigation';
import { openContact } from '@/core/navigation/openContact';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { NoticeCard } from '@/design-system/components/flow/NoticeCard';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useTripState } from '@/reservation/data/useTripState';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import { leftBehindWords } from '@/reservation/leg-card/leftBehindWords';
import { leftBehindOf } from '@/reservation/model/leftBehind';

/** Who of the party needs help, while the next step is that of the others. */
export function LeftBehindCards({ legCode }: { legCode: string }) {
  const now = useMinute();
  const navigation = useNavigation();
  const translateNow = useTranslate();
  const { currentFlight } = useFlightDetail();
  // Searched by code and not by position, so the caller needn't know the order of the legs. A code
  // that the trip doesn't have draws nothing.
  const state = useTripState().legs.find(({ leg }) => leg.legCode === legCode);
  if (!state) return null;
  return leftBehindOf(now, currentFlight, state).map((left) => {
    const { detail, title } = leftBehindWords(left, translateNow);
    // The reason is also the key, so the list may hold each reason only once. The contact button
    // below belongs to `refused` alone.
    return (
      <NoticeCard
        key={left.why}
        testID="tripDetail_leftBehind"
        icon="SystemControlsWarning24"
        title={asIs(title)}
        detail={asIs(detail)}
        tone={URGENT}
      >
        {left.why === 'refused' && (
          <AppButton
            appearance="outline"
            copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON"
            onPress={() => openContact(navigation)}
          />
        )}
      </NoticeCard>
    );
  });
}
