/*
 * Draws the boarding pass screen from what useBoardingPassReviewController returns: a header, then
 * a loader, an error or a carousel with one card for each pass. The state lives in the controller,
 * and this code decides what appears for it. The carousel reports a change of page to the
 * controller, whose shown pass then drives the share menu, the banners and the actions. The codes
 * inside the cards are chosen pass by pass and do not depend on which one is on show.
 */
import type { ComponentType } from 'react';
import { useDeferredValue, useRef } from 'react';
import { ActivityIndicator, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { useDateLanguage } from '@/core/dates/language';
import { dateWithin, timeFormatReravoZoz } from '@/core/dates/tripLabels';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { ErrorHandlerRetry } from '@/design-system/components/errors/ErrorHandlerRetry';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { ScrollViewWithRefreshing } from '@/design-system/components/refresh/ScrollViewWithRefreshing';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { askToLeaveTheApp } from '../navigation/openExternalLinkWithConfirmation';
import type { PassNames } from '../routes';
import { STATUS_IROPS } from '../trip-card/CheckinFlightInfoBoardingButton';
import { BoardingPassHeader } from './BoardingPassHeader';
import { BPCarousel } from './BPCarousel';
import { BPConfirmationMessage } from './BPConfirmationMessage';
import { BoardingPassCard } from './card/BoardingPassCard';
import { BPInfoBanner, InfoBanner } from './card/InfoBanner';
import { PassengerWithoutBoardingPass, QRContainer, QRUnavailable } from './card/PassCode';
import { PassActions } from './PassActions';
import { BoadingPassShareMenu } from './share/BoadingPassShareMenu';
import type { BoardingPassController } from './useBoardingPassReviewController';
import { useBoardingPassReviewController } from './useBoardingPassReviewController';

interface BoardingPassReviewProps {
  /** The leg, when the bar has opened the screen as a modal. */
  persisted?: PassNames;
  /** What is said, and offered, when the flight is cancelled, late or early. */
  IropsDisclaimer?: ComponentType<{ lastName: string; reservationCode: string; isPersistBP: boolean }>;
}

/** What travellers hold up at the gate. */
export function BoardingPassReview({ IropsDisclaimer, persisted }: BoardingPassReviewProps) {
  const controller = useBoardingPassReviewController(persisted);
  // typeIROPS chooses between two notices. Any value but DEFAULT brings the disclaimer, if the
  // caller supplied one; DEFAULT lets the missed-flight banner appear when the flight is out of
  // reach. The cancelled banner depends on neither and gives way only to a void pass, whose code
  // area already carries the same description.
  const { getFareFamilyColor, getFareFamilyTitle, isPersistBP, shown, toastScope, typeIROPS } = controller;
  const { colors } = useTheme();
  const translate = useTranslate();
  // A pass may be open for hours, and what is drawn of a date would stay as it is.
  const language = useDateLanguage();
  const end = useScrollEnd(0);
  // Is attached only to the card whose entry is the very object in shown, so that the share menu
  // is given that card and no other. The comparison is by identity: shown has to be an element of
  // controller.passes, since a copy would leave the ref empty. The View around the card is not
  // collapsable, as Android may otherwise flatten it away and leave the ref without a native view.
  const bpContainerRef = useRef<View>(null);
  // The code comes first; the menu and what stands below it, a moment later.
  const hasRest = useDeferredValue(true, false);
  // The share menu and the cards get the same two functions, so that a fare has one colour and one
  // title in both.
  const fare = { getFareFamilyColor, getFareFamilyTitle };
  // While shown is undefined the last test passes, which is why the header checks shown as well
  // before it draws the menu.
  const canShare = controller.boardingPassHasData && !controller.isCancelled && !shown?.pass.selectee;
  // One element for two places: the middle of the screen while the loader is on, and the scroll
  // view's own sign of a refresh.
  const spinner = (
    <ActivityIndicator color={colors.Text.TextSeconday} aria-label={translate('GENERAL_LOADER_LOADING')} />
  );

  // Loader and error both rule out the passes, so a pass kept from before is not drawn under
  // either. Two keys below force a fresh start: the segment code remounts the carousel when
  // another flight is chosen, so that no page position is carried over, and the language remounts
  // the cards and the time of the last update, so that their dates are written again.
  return (
    <Screen>
      <CustomHeader
        setHeaderColorWithTheme
        showBorderBottom={false}
        isModal={isPersistBP}
        showCross={isPersistBP}
        showBackButton={!isPersistBP}
        customGoBack={controller.customGoBack}
        customHeaderTitle={{ component: <BoardingPassHeader {...controller} /> }}
        customRight={{
          component: hasRest && shown && canShare && (
            <BoadingPassShareMenu
              {...fare}
              passenger={shown.pass}
              facts={shown.facts}
              checkinEvent={controller.checkinEvent}
              onWalletPress={controller.onWalletPress}
              bpContainerRef={bpContainerRef}
            />
          ),
        }}
      />
      {controller.showLoader && <Middle>{spinner}</Middle>}
      {controller.showError && (
        <Below>
          <ErrorHandlerRetry onRefresh={controller.retry} />
        </Below>
      )}
      {shown && !controller.showLoader && !controller.showError && (
        <ScrollViewWithRefreshing
          onRefresh={controller.onRefreshBoardingPass}
          renderRefresh={() => spinner}
          contentContainerStyle={end}
        >
          <BPCarousel
            key={controller.segmentCode}
            index={controller.index}
            holder={shown.pass.fullName}
            onIndexChange={controller.handleCurrentPassenger}
            pages={controller.passes.map((each) => (
              <View
                key={each.pass.passengerNameNumber}
                ref={each === shown ? bpContainerRef : undefined}
                collapsable={false}
              >
                <BoardingPassCard
                  key={language}
                  {...fare}
                  pass={each.pass}
                  facts={each.facts}
                  isCorporate={controller.isCorporate}
                >
                  <Code {...each} onPress={() => controller.expand(each.pass.passengerNameNumber)} />
                </BoardingPassCard>
              </View>
            ))}
          />
          {hasRest && (
            <Below>
              {IropsDisclaimer && typeIROPS !== STATUS_IROPS.DEFAULT && (
                <IropsDisclaimer
                  lastName={controller.currentLastName}
                  reservationCode={controller.currentPnrCode}
                  isPersistBP={isPersistBP}
                />
              )}
              {controller.isCancelled && !shown.facts.isVoid && (
                <InfoBanner
                  title="TH_NEXT_CANCELLED_ONE"
                  description="CKI_BOARDINGPASS_CANCELLED_DESCRIPTION"
                />
              )}
              {shown.facts.isOutOfReach && typeIROPS === STATUS_IROPS.DEFAULT && (
                <InfoBanner title="TH_NEXT_MISSED" description="CKI_BOARDINGPASS_CANCELLED_DESCRIPTION" />
              )}
              <BPInfoBanner
                isElegibleForBP={!shown.refusal}
                isLoadingElegibilityInfo={controller.isLoadingElegibilityInfo}
                descriptionInelegibleBP={shown.refusal?.description}
                linkInelegibleBP={shown.refusal?.link}
                handleOpenLink={askToLeaveTheApp}
                isSelectee={shown.pass.selectee}
                showBannerRemotePosition={shown.facts.isRemote}
              />
              {shown.isValid && <PassActions {...controller} passenger={shown.pass} />}
              {controller.showCorporateBanner && (
                <FailsAlone name="CorporateBanner">
                  <InfoBanner
                    title={controller.corporateTitle}
                    description={controller.corporateDescription}
                  />
                </FailsAlone>
              )}
              <View>
                <BPConfirmationMessage pnrCode={controller.currentPnrCode} toastScope={toastScope} />
                <Updated>
                  <LastUpdate key={language} at={controller.boardingPassReview.lastUpdated} />
                  <AppButton
                    copyID="CKI_BOARDINGPASS_UPDATE"
                    onlyIcon={<CustomIcon name="SystemControlsRefresh16" />}
                    onPress={controller.onRefreshBoardingPass}
                  />
                </Updated>
              </View>
            </Below>
          )}
        </ScrollViewWithRefreshing>
      )}
    </Screen>
  );
}

function LastUpdate({ at }: { at: string }) {
  const moment = new Date(at);
  // An empty time gives an Invalid Date above. Leaving here keeps it from the two formatters,
  // which run only in the JSX below.
  if (!at) return null;
  return (
    <Time
      copyID="TH_REFRESH_LAST_UPDATED"
      copyIDOptions={{ lastUpdated: `${dateWithin(moment)}, ${timeFormatReravoZoz(moment)}` }}
      textType="caption1"
      fontColor="TextSeconday"
    />
  );
}

/** No code is shown that the gate would refuse. */
function Code({
  facts,
  onPress,
  pass,
  refusal,
}: BoardingPassController['passes'][number] & { onPress: () => void }) {
  // Void is tested before refusal: when both hold, the traveller reads that the pass is void and
  // why, and not the general instructions.
  if (facts.isVoid)
    return (
      <QRUnavailable
        title="CKI_BOARDINGPASS_VOID_TITLE"
        description="CKI_BOARDINGPASS_CANCELLED_DESCRIPTION"
      />
    );
  // A title is enough here, because BPInfoBanner gives the refusal's description and link under
  // the carousel for the pass on show.
  if (refusal) return <QRUnavailable title="CKI_BOARDINGPASS_INSTRUCTIONS_TITLE" />;
  // A pass that is neither void nor refused may still have no image, and then a notice takes the
  // place of the code.
  return pass.qrCodeImage ? (
    <QRContainer qrCodeImage={pass.qrCodeImage} onPress={onPress} />
  ) : (
    <PassengerWithoutBoardingPass />
  );
}

/**
 * Takes the height that is left under the header, so that the spinner stands in the middle of it.
 */
const Middle = styled.View`
  flex: 1;
  justify-content: center;
`;

/**
 * Serves the error and the part under the carousel, so that both keep the side padding of the
 * grid.
 */
const Below = styled.View`
  gap: 12px;
  padding: 16px ${HORIZONTAL_PADDING}px 32px;
`;

const Updated = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

/**
 * Gives way in the row, so that a long date does not push the refresh button off the screen.
 */
const Time = styled(TextBase)`
  flex-shrink: 1;
`;
