/*
 * Shows the member's card with its code and facts, and offers to add it to the phone's wallet. The
 * controller hook joins the card query, the storefront's switches and the wallet requests into one
 * object, and the component only chooses what to draw from it. A card that is there wins over
 * loading and failure, so a repeated request does not take it off the screen. Presses of the
 * wallet button pass through a ref that lets one request run at a time.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { FlightFormat } from '@/core/dates/bookingLabels';
import { localLabel } from '@/core/dates/wallClock';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { formatAccountNumber } from '@/member/session/accountNumber';
import { usesGoogleWallet } from '@/platform/walletPass';
import { capitalize } from '@/reservation/model/vocabulary';
import { addProfileWalletEvent } from './addProfileWalletEvent';
import { SquareCode } from './SquareCode';
import { useScreenshotPrevent } from './useScreenshotPrevent';
import { useWalletProfileViewModel } from './useWalletProfileViewModel';

/**
 * Width of the whole drawing, blank margin included. A code of 25 modules is drawn 25 + 2 * 4 = 33
 * units wide, so each module gets 232 / 33, about 7 points.
 */
const CODE_SIZE = 232;

/**
 * Keeps query and wallet details out of the component. What it returns beyond the card and its
 * loading state reaches the component as the rest object named wallet.
 */
function useDigitalCardContentController() {
  const { accountNumber, digitalCardUiModel: card, ...request } = useDigitalCardViewModel();
  const { androidWallet, iosWallet } = useStorefront();
  const wallet = useWalletProfileViewModel();
  // A ref and not state: it changes at once, so a second press is stopped even before the button
  // has been drawn as loading.
  const isAdding = useRef(false);
  // The screen stays mounted below another tab.
  useScreenshotPrevent({
    enabled: useIsFocused(),
    eventName: 'digitalCardScreenshot',
    accountNumber,
    tier: card.tier,
  });

  // Loading ends with the first failure, even while the query is still trying: a failureCount of 1
  // already brings up the error screen with its retry button.
  return {
    accountNumber,
    card,
    hasCard: request.isCacheData,
    // After a failure the query waits long for its next try; the member need not wait with it.
    isLoading: request.isRequesting && request.failureCount === 0,
    // Drops whatever restart returns, so the error screen gets a plain callback.
    retry: (): void => void request.restart(),
    hasWallet: usesGoogleWallet ? androidWallet : iosWallet,
    isAddingToWallet: wallet.appleWalletIsLoading || wallet.androidCreateClassIsLoading,
    hasWalletFailed: wallet.appleWalletIsError || wallet.androidCreateClassIsError,
    addToWallet: (): void => {
      // Further presses do nothing until the callback at the end of this method has cleared the
      // flag.
      if (isAdding.current) return;
      isAdding.current = true;
      const { memberSince, name, qrCodeData, tier } = card;
      const cobrandCards = card.getAllCobrands();
      // Recorded before the request starts, so a press counts whatever becomes of it. The last
      // argument marks it as a button press, and for those the event leaves out the error flag
      // before it.
      addProfileWalletEvent(!usesGoogleWallet, { accountNumber, cobrandCards }, false, true);
      // The same switch picks the wallet here, the storefront's flag above and the button's label
      // below; the three must agree.
      const add = usesGoogleWallet ? wallet.onAndroidWalletPress : wallet.onAppleWalletPress;
      // The flag is released only by this callback, not by add returning, because the request may
      // still be running then.
      add({ accountNumber, cobrandCards, memberSince, name, qrCodeData, tier }, () => {
        isAdding.current = false;
      });
    },
  };
}

/**
 * Exactly one of three blocks is drawn: the card if there is one, else the skeleton while the
 * first try runs, else the error screen with retry.
 */
export function DigitalCardContent() {
  const translateNow = useTranslate();
  const { accountNumber, addToWallet, card, hasCard, isLoading, retry, ...wallet } =
    useDigitalCardContentController();
  // May be missing, in which case the heading falls back to the general card title.
  const tierName = card.getCopyTier();

  // The content grows to the height of the screen when it is short and scrolls when it is long.
  // The card itself sits in a light scope, so the tier's theme colours the surroundings but not
  // the card.
  return (
    <Layout
      testID="pro_elm_digitalcardcontent_digitalcardcomponent_testid"
      contentContainerStyle={{ flexGrow: 1, gap: 24, padding: HORIZONTAL_PADDING }}
    >
      {!hasCard && isLoading && <Skeleton width="100%" height={480} />}
      {!hasCard && !isLoading && <ScreenNotLoaded retry={retry} />}
      {hasCard && (
        <>
          <View>
            <TextBase copyID="ZQR_DIGITAL_CARD_PROGRAMME" textType="title4" />
            <TextBase
              copyID={tierName ?? 'ZQR_DIGITAL_CARD_TITLE'}
              textType="largeTitle2"
              role="heading"
              maxFontScaling={1.3}
            />
          </View>
          <ThemeScope name="light">
            <Card>
              <View>
                <TextBase textType="title3" align="center" isMasked>
                  {capitalize(card.name)}
                </TextBase>
                <TextBase textType="body1" align="center" hasEqualFigures isMasked>
                  {formatAccountNumber(accountNumber)}
                </TextBase>
              </View>
              {card.qrCodeData !== '' && (
                <Code
                  accessible
                  role="img"
                  aria-label={translateNow('ZQR_DIGITAL_CARD_CODE')}
                  {...replayProps({ fsClass: fsClassValues.fsExclude })}
                >
                  <SquareCode text={card.qrCodeData} size={CODE_SIZE} />
                </Code>
              )}
              <Facts>
                <Fact name="ZQR_DIGITAL_CARD_MEMBER_SINCE" value={card.memberSince} />
                <Fact
                  name="ZQR_DIGITAL_CARD_VALID_THROUGH"
                  value={card.validThrough && localLabel(card.validThrough, FlightFormat)}
                />
              </Facts>
              {wallet.hasWalletFailed && (
                <News role="alert">
                  <TextBase copyID="ZQR_DIGITAL_CARD_WALLET_FAILED" align="center" />
                </News>
              )}
              {wallet.hasWallet && (
                <AppButton
                  copyID={
                    usesGoogleWallet ? 'ZQR_DIGITAL_CARD_GOOGLE_WALLET' : 'ZQR_DIGITAL_CARD_APPLE_WALLET'
                  }
                  isLoading={wallet.isAddingToWallet}
                  onPress={addToWallet}
                />
              )}
            </Card>
          </ThemeScope>
        </>
      )}
    </Layout>
  );
}

/**
 * Without a value the label goes too, so no heading stands over nothing. The valid-through date
 * relies on this: when it is missing, the && skips the formatting and passes the missing value on.
 */
const Fact = ({ name, value }: { name: CopyId; value?: string }) =>
  !value ? null : (
    <View>
      <TextBase copyID={name} textType="caption1" fontColor="TextSeconday" />
      <TextBase textType="footnote">{value}</TextBase>
    </View>
  );

const Layout = styled.ScrollView`
  flex: 1;
`;

/**
 * The background comes from the nearest theme above, so moving this out of the light scope would
 * change its colour.
 */
const Card = styled.View`
  gap: 16px;
  padding: 24px 16px 16px;
  border-radius: 15px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Code = styled.View`
  align-self: center;
`;

/**
 * Wraps, so that long translations or large fonts push the second fact onto its own row.
 */
const Facts = styled.View`
  flex-flow: row wrap;
  justify-content: space-between;
  gap: 16px;
`;
