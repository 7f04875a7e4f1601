/*
 * Shows up to two messages after check-in: a corporate banner and an invitation to join the
 * rewards programme. Each sits in its own `FailsAlone`, so an error in one leaves the other
 * standing. The banner depends on the reservation's corporate number and the leg's booking class
 * and region. The invitation depends on who is looking and on the passengers' member numbers, and
 * its estimate of points comes from the reservation's costs.
 */
import styled, { useTheme } from 'styled-components/native';
import { useCalculatorPointsViewModel } from '@/account/join/calculatorPoints';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import type { Copy } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { AuthenticationNavigatorViews, BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { Card, Column, Texts } from '@/design-system/components/flow/cards';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useIsGuest } from '@/member/session/useIsGuest';
import { useBenefitsCorporateViewModel } from '@/reservation/benefits/useBenefitsCorporateViewModel';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CMSPicture } from '@/reservation/flight-details/CMSPicture';

/** What the airline has to say to somebody who has just checked in, besides the outcome. */
export const AfterCheckin = ({ legCode }: { legCode: string }) => (
  <>
    <FailsAlone name="CheckinCorporateBanner">
      <CompanyMessage legCode={legCode} />
    </FailsAlone>
    <FailsAlone name="CheckinEnrollment">
      <EnrollmentCard />
    </FailsAlone>
  </>
);

function CompanyMessage({ legCode }: { legCode: string }) {
  const { currentFlight } = useFlightDetail();
  const corporateNumber = currentFlight.getCorporateNumber();
  // The hook runs before the early return, since hooks must be called in the same order on every
  // render. A leg without segments simply gives no booking class.
  const { description, image, isSuccess, title } = useBenefitsCorporateViewModel({
    automaticFetch: true,
    bookingClass: currentFlight.getSegmentsByLegCode(legCode)[0]?.bookingClass,
    corporateNumber,
    region: currentFlight.getRegion(legCode),
  });
  // While the benefits load, or when they fail, nothing takes the banner's place.
  if (corporateNumber === '' || !isSuccess) return null;
  return <CorporateBanner title={title} description={description} image={image} />;
}

export function CorporateBanner(props: { title: Copy; description: Copy; image?: string }) {
  const { description, image, title } = props;
  // The picture is optional; without one the texts have the row to themselves.
  return (
    <Framed>
      <Texts>
        <TextBase copyID={title} textType="body2" />
        <TextBase copyID={description} textType="callout1" fontColor="TextSeconday" />
      </Texts>
      {!!image && <CMSPicture uri={getLinkToCMSImage(image)} width={60} height={60} />}
    </Framed>
  );
}

/** For a guest, unless every traveller earns points on this trip already. */
function EnrollmentCard() {
  const isGuest = useIsGuest();
  const { passengers } = useFlightDetail().currentFlight;
  // One passenger without a number is enough: of two travellers with one number between them, the
  // trip still counts as missing out.
  const isMissingOut = passengers.some(({ passengerInfo }) => !passengerInfo.ffNumber);
  // `Enrollment` is mounted only under these conditions, and its controller asks for the points,
  // so nobody else causes that request.
  return isGuest && isMissingOut && <Enrollment />;
}

/** What the trip would have earned. */
function Enrollment() {
  const { colors } = useTheme();
  // The heading has three states: a skeleton while the points are pending, the points once there
  // are some, and a general title when the request ended without any. The detail and the button
  // stay throughout, so a failed estimate doesn't take the invitation away.
  const { isPendingOnCalcPoints, navigateToQuickSignUp, pointsFormatted } = useEnrollmentController();
  return (
    <Card>
      <Column $gap={16}>
        <Heading>
          <CustomIcon name="NewSystemZQRewards" />
          <Texts>
            {isPendingOnCalcPoints && <Skeleton width={120} height={34} />}
            {pointsFormatted ? (
              <Points>
                <TextBase textType="largeTitle3" hasEqualFigures style={{ color: colors.CTAs.CTARose }}>
                  {pointsFormatted}
                </TextBase>
                <TextBase copyID="ZQR_JOIN_TRIP_POINTS" textType="body2" />
              </Points>
            ) : (
              !isPendingOnCalcPoints && <TextBase copyID="ZQR_JOIN_TRIP_TITLE" textType="title4" />
            )}
            <TextBase copyID="ZQR_JOIN_TRIP_DETAIL" fontColor="TextSeconday" />
          </Texts>
        </Heading>
        <AppButton appearance="outline" copyID="ZQR_HOME_JOIN_REWARDS" onPress={navigateToQuickSignUp} />
      </Column>
    </Card>
  );
}

/**
 * Turns the reservation's currency amounts into an estimate of points and supplies the way to the
 * sign-up, which carries the reservation code along.
 */
export function useEnrollmentController() {
  const navigation = useNavigation();
  const { currency, reservationCode: pnr } = useFlightDetail().currentFlight;
  const { base, currencyCode, total, totalTaxes } = currency;
  const { basePoints, isPending } = useCalculatorPointsViewModel({
    baseCost: base,
    currencyCode,
    taxesTotal: totalTaxes,
    totalCost: total,
  });
  return {
    pointsFormatted: basePoints,
    isPendingOnCalcPoints: isPending,
    /** Takes the check-in off the history: back must not lead into it again. */
    navigateToQuickSignUp: (): void => {
      // The order matters: the stack is emptied down to its first screen before the tabs are
      // opened. `pop` then returns to tabs already in the stack instead of adding a second set,
      // and `initial: false` keeps the profile's first screen beneath the sign-up, so back has
      // somewhere to go.
      navigation.popToTop();
      navigation.navigate(
        RootStackScreens.BOTTOM_TABS,
        {
          screen: BottomTabsScreens.PROFILE,
          params: {
            screen: AuthenticationNavigatorViews.QUICK_SIGN_UP,
            initial: false,
            params: { reservation: { pnr } },
          },
        },
        { pop: true },
      );
    },
  };
}

/**
 * Turns the card into a row, so that the picture stands beside the texts.
 */
const Framed = styled(Card)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

/**
 * Wraps, so that a long number or large letters push the words to the next line; the shared
 * baseline lines up two text sizes.
 */
const Points = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 6px;
`;
