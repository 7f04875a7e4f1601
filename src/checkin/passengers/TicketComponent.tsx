/*
 * Shows a ticket number as a pressable row and copies it to the clipboard. The hook holds the
 * copying and answers each press with a toast, which depends on whether the clipboard took the
 * text.
 */
import styled from 'styled-components/native';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useToast } from '@/design-system/components/toasts/useToast';
import CustomIcon from '@/icons/CustomIcon';
import { copyText } from '@/platform/clipboard';

/** The ticket's number, which a press copies. */
export function TicketComponent({ eticket }: { eticket: string }) {
  const { copyToClipboard } = useTicketController(eticket);
  // Without a number there is no row. The check comes after the hook because hooks must run in the
  // same order on each render.
  if (!eticket) return null;
  return (
    <Row onPress={copyToClipboard}>
      <Label copyID="CKI_BOARDINGPASS_ETICKET" fontColor="TextSeconday" />
      <Digits>
        <TextBase textType="callout1" hasEqualFigures isMasked>
          {eticket}
        </TextBase>
        <CustomIcon name="SystemControlsCopy24" />
      </Digits>
    </Row>
  );
}

function useTicketController(eticket: string) {
  const { addToast } = useToast();
  return {
    copyToClipboard: async (): Promise<void> => {
      // The result is awaited, so the toast never reports a copy that was refused.
      const isCopied = await copyText(eticket);
      addToast(
        isCopied
          ? { iconType: 'copy', isLeftIconCentered: true, text2: 'TH_CLIPBOARD_COPIED' }
          : { iconType: 'alert', text2: 'TH_CLIPBOARD_REFUSED' },
      );
    },
  };
}

/**
 * Wrapping lets the digits drop below the label where both do not fit on one line.
 */
const Row = styled(PressedCard)`
  flex-wrap: wrap;
  gap: 8px;
  padding: 12px 16px;
`;

const Label = styled(TextBase)`
  flex-grow: 1;
`;

const Digits = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;
