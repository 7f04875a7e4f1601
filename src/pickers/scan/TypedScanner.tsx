/*
 * Lets somebody paste or type a document's lines where there is no camera, with the same props as
 * the native scanner. The text is kept as typed until the scan button is pressed; then `readLines`
 * either gives a capture, which is reported in the shape of a native event, or nothing, which
 * shows a notice. The screen never closes itself: the callbacks in its props decide what follows.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { ZqScanProps } from '@/platform/scan';
import { readLines } from './readLines';

/**
 * Keyed by `documentType`, so a new kind of document needs an entry here. A visa shows the laser
 * visa only, though the tips know two sorts.
 */
const PICTURES = {
  PASSPORT: 'PassportInfographic',
  VISA: 'LaserVisaInfographic',
  RESIDENCE: 'PermanentResidenceInfographic',
} as const;

/** Takes a document's machine-readable lines as text, and reports as the camera would. */
export default function TypedScanner(props: ZqScanProps) {
  const { documentType } = props;
  const translateNow = useTranslate();
  // Kept raw: `readLines` drops white space and puts letters in capitals itself. What counts is
  // the number of signs left, so 88 are cut into two lines of 44, while 87 read as nothing.
  const [text, setText] = useState('');
  const [isUnread, setIsUnread] = useState(false);

  // Runs on the press and not while typing, since half-typed lines would nearly always count as
  // unread.
  const read = (): void => {
    const nativeEvent = readLines(text);
    // Set on success too, which takes away the notice of an earlier try. Changing the text alone
    // does not, so the notice stays until the next press. It comes before the callback because
    // that may close the screen.
    setIsUnread(!nativeEvent);
    // Wrapped as `nativeEvent`, because the receiver unpacks it with `captureOf` just as it does
    // for the camera.
    if (nativeEvent) props.onDocumentCaptured({ nativeEvent });
  };

  return (
    <Screen>
      <CustomHeader
        isModal
        customGoBack={props.onBackButtonPress}
        customHeaderTitle={{
          component: <HeaderTitle title={`CKI_SCANNER_SCAN_${documentType}`} />,
        }}
        customRight={{
          component: <CustomIcon name="SystemControlsInfo24" />,
          accessibilityLabel: translateNow('CKI_SCAN_TIPS_TITLE_MODAL'),
          onPress: props.onInfoButtonPress,
        }}
      />
      <AvoidKeyboard contentContainerStyle={BODY}>
        <Picture>
          <CustomIcon name={PICTURES[documentType]} />
        </Picture>
        <TextBase copyID="CKI_SCANNER_TYPED_HINT" fontColor="TextSeconday" />
        <Lines
          aria-label={translateNow('CKI_SCANNER_TYPED_LINES')}
          {...replayProps({ fsClass: fsClassValues.fsExclude })}
          multiline
          autoCapitalize="characters"
          autoCorrect={false}
          spellCheck={false}
          value={text}
          onChangeText={setText}
        />
        {isUnread && (
          <News role="alert">
            <TextBase copyID="CKI_SCANNER_TYPED_UNREAD" fontColor="TextCanceled" />
          </News>
        )}
        <AppButton copyID="CKI_SCANNER_SCAN" onPress={read} />
        <AppButton
          appearance="text"
          copyID="CKI_SCANNER_ENTER_MANUALLY"
          onPress={props.onEnterManuallyButtonPress}
        />
      </AvoidKeyboard>
    </Screen>
  );
}

const BODY = { gap: 2 * GAP_SIZE, padding: HORIZONTAL_PADDING };

const Screen = styled.View`
  flex: 1;
`;

const Picture = styled.View`
  align-items: center;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;

/**
 * A fixed-width font keeps the signs of both lines in columns, so a missing one shows as a shorter
 * line.
 */
const Lines = styled.TextInput`
  height: 96px;
  padding: ${1.5 * GAP_SIZE}px;
  border: 1px solid ${({ theme }) => theme.colors.Elements.BoarderForm};
  border-radius: ${CORNER_RADIUS}px;
  color: ${({ theme }) => theme.colors.Text.TextPrimary};
  font-family: monospace;
  font-size: 11px;
`;
