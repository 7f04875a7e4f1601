/*
 * Draws the reservation code, its label and a copy icon as one tile that can be pressed anywhere.
 * A press hands the code to `copyText`, and a toast follows only once that reports success.
 */
import styled, { useTheme } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useToast } from '@/design-system/components/toasts/useToast';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { copyText } from '@/platform/clipboard';

/**
 * Label and code take this same cap on font scaling, so neither outgrows the other.
 */
const LARGEST = 1.5;

/** The reservation's code, which a press copies. */
export function Clipboard({ reservationCode }: { reservationCode: string }) {
  const { colors } = useTheme();
  const { addToast } = useToast();
  const copyToClipboard = async (): Promise<void> => {
    // A falsy result ends without a toast, so the message never claims a copy that did not happen.
    if (await copyText(reservationCode))
      addToast({
        iconType: 'copy',
        isLeftIconCentered: true,
        text2: 'TH_CLIPBOARD_COPIED',
        textType2: 'body3',
      });
  };
  return (
    <Tile onPress={copyToClipboard}>
      <Label
        copyID="BKN_CONFIRMATION_CONFIRMATION_NUMBER"
        textType="body1"
        maxFontScaling={LARGEST}
        idTest="bknConfirmation_lbl_numeroConfirmación"
      />
      <Code>
        <TextBase
          textType="title3"
          maxFontScaling={LARGEST}
          hasEqualFigures
          idTest="bknConfirmation_lbl_reservationCode"
        >
          {reservationCode}
        </TextBase>
        <CustomIcon
          name="SystemControlsCopy24"
          color={colors.CTAs.CTATextLinks}
          testID="bknConfirmation_icn_copyClipboard"
        />
      </Code>
    </Tile>
  );
}

/** Where the code has no room beside its name, it goes below. */
const Tile = styled(Touchable)`
  flex-flow: row wrap;
  align-items: center;
  gap: 8px;
  padding: 16px;
  ${cardGround}
`;

/**
 * Code and icon are one item of the tile's row, so they wrap below the label together.
 */
const Code = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * The label grows but never shrinks, which is what makes the row wrap when the code no longer fits
 * beside it. The maximum width keeps a long label inside the tile.
 */
const Label = styled(TextBase)`
  flex: 1 0 auto;
  max-width: 100%;
`;
