import { Image } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';

interface QRImageProps {
  qrCodeImage: string;
  size: number;
  /** Where no control around it has a name of its own. */
  accessible?: boolean;
}

/** The airline's picture of a pass's code. Whoever sees it can board with it, so no replay records it. */
export function QRImage({ qrCodeImage, size, ...image }: QRImageProps) {
  const translate = useTranslate();
  return (
    <Image
      {...image}
      {...replayProps({ fsClass: fsClassValues.fsExclude })}
      testID="boardingPass_qr"
      accessibilityLabel={translate('CKI_BOARDINGPASS_QR')}
      source={{ uri: `data:image/png;base64,${qrCodeImage}` }}
      style={{ width: size, height: size }}
      resizeMode="contain"
      fadeDuration={0}
    />
  );
}

/** The code on its white ground; a press shows it alone. */
export function QRContainer({ qrCodeImage, onPress }: { qrCodeImage: string; onPress: () => void }) {
  const translate = useTranslate();
  return (
    <Code aria-label={translate('CKI_BOARDINGPASS_EXPAND')} onPress={onPress}>
      <QRImage qrCodeImage={qrCodeImage} size={204} />
    </Code>
  );
}

/** Stands in the place of a code that is not to be had, and says why. */
export function QRUnavailable({ title, description }: { title: Copy; description?: Copy }) {
  return (
    <Note>
      <Faint>
        <CustomIcon name="SystemQRCodeDefault" forcedLightColor />
      </Faint>
      <TextBase copyID={title} textType="title4" align="center" reverseColor />
      {description && <TextBase copyID={description} textType="callout1" align="center" reverseColor />}
    </Note>
  );
}

/** For a passenger who is checked in and has no pass yet. */
export const PassengerWithoutBoardingPass = () => (
  <QRUnavailable title="CKI_BOARDINGPASS_PENDING_TITLE" description="CKI_BOARDINGPASS_PENDING_APOLOGIES" />
);

const Code = styled(Touchable)`
  align-items: center;
  padding: 8px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.System.SystemWhite};
`;

const Note = styled.View`
  align-items: center;
  justify-content: center;
  gap: 5px;
  min-height: 160px;
  padding: 24px 16px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.System.SystemWhite};
`;

const Faint = styled.View`
  margin-bottom: 4px;
  opacity: 0.3;
`;
