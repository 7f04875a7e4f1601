/*
 * Shows the reservation code and copies it to the clipboard when it is pressed. The component only
 * lays things out; the controller hook below gives it the code, the press handler and the
 * storefront's switch for the slogan. The outcome of a copy is told in a toast, which goes to the
 * scope that the caller passes in.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ToastScope } from '@/design-system/components/toasts/useToast';
import { useToast } from '@/design-system/components/toasts/useToast';
import CustomIcon from '@/icons/CustomIcon';
import { copyText } from '@/platform/clipboard';

interface BPConfirmationMessageProps {
  pnrCode: string;
  toastScope: ToastScope;
}

/** The reservation code, which a press copies, and the airline's farewell. */
export function BPConfirmationMessage(props: BPConfirmationMessageProps) {
  const translate = useTranslate();
  const { clipboardSetString, currentPnrCode, showZQSlogan } = useBPConfirmationMessageController(props);
  return (
    <Message>
      <Code onPress={clipboardSetString}>
        <TextBase copyID="CKI_BOARDINGPASS_CONFIRMATION" fontColor="TextSeconday" />
        <Copied>
          <TextBase textType="headline">{currentPnrCode}</TextBase>
          <View role="img" aria-label={translate('CKI_BOARDINGPASS_COPY_CODE')}>
            <CustomIcon name="SystemControlsCopy16" />
          </View>
        </Copied>
      </Code>
      {showZQSlogan && (
        <TextBase
          copyID="CKI_BOARDINGPASS_SLOGAN"
          textType="caption1"
          fontColor="TextSeconday"
          align="center"
        />
      )}
    </Message>
  );
}

function useBPConfirmationMessageController({ pnrCode, toastScope }: BPConfirmationMessageProps) {
  const { addToast } = useToast(toastScope);
  const { showZQSlogan } = useStorefront();
  return {
    currentPnrCode: pnrCode,
    showZQSlogan,
    clipboardSetString: async (): Promise<void> => {
      // The clipboard can refuse, so the answer is awaited before anything is said. Success and
      // refusal lead to different toasts, and a press is not told as copied before it is.
      if (await copyText(pnrCode))
        addToast({
          text2: 'CKI_BOARDINGPASS_CODE_COPIED',
          textType2: 'body3',
          iconType: 'copy',
          isLeftIconCentered: true,
        });
      else addToast({ text2: 'TH_CLIPBOARD_REFUSED', type: 'error', iconType: 'alert' });
    },
  };
}

const Message = styled.View`
  align-items: center;
`;

/**
 * Wraps, so that with a long label or large letters the code moves to a line of its own.
 */
const Code = styled(Touchable)`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  align-content: center;
  justify-content: center;
  column-gap: 8px;
`;

/**
 * Keeps the code and its icon in one piece, so that a wrap in the row above falls between the
 * label and the pair.
 */
const Copied = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;
