/*
 * Stands in for the booking flow with a picture, a few words and a button that opens the airline's
 * website. Pressing the button first records the event, then opens the address.
 */
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { BASEURL, ConfigManager } from '@/core/config/urls';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { FillingPicture } from '@/design-system/components/images/FillingPicture';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { openAddress } from '@/platform/links';
import { recordCustomEvent } from '@/telemetry/monitoring';

/** Records that the traveller went on to book outside the app. */
export const bookingLinkoutRequest = async (): Promise<void> =>
  recordCustomEvent('bookingLinkoutRequest', 'bookingLinkout', {});

/** Hands booking over to the airline's website. */
export function BookingLinkout() {
  // The record is not awaited, so a slow one does not hold up the website. As
  // `bookingLinkoutRequest` is async, an error thrown while recording turns into a rejected
  // promise and does not keep the next line from running.
  const goToWebsite = (): void => {
    bookingLinkoutRequest();
    // The address is looked up at the press, not when the screen is drawn, so it follows the
    // configuration of that moment.
    openAddress(ConfigManager.getURL(BASEURL.WEB));
  };
  return (
    <Screen>
      <FillingPicture source={images.WELCOME_ONBOARDING} />
      <Words>
        <TextBase copyID="BKN_LINKOUT_TITLE" textType="largeTitle3" role="heading" />
        <TextBase copyID="BKN_LINKOUT_DESC" textType="body1" fontColor="TextSeconday" />
        <AppButton copyID="BKN_LINKOUT_BUTTON" onPress={goToWebsite} />
      </Words>
    </Screen>
  );
}

/**
 * Only the words are padded; the picture above them lies outside this view and is not inset by it.
 */
const Words = styled.View`
  gap: 16px;
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;
