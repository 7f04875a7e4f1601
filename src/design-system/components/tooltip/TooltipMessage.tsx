import type { PropsWithChildren } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { Modal } from 'react-native';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { News } from '@/design-system/components/alerts/News';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { subscribeBackButton } from '@/platform/backButton';
import type { Box, TooltipPlace } from './placeTooltip';
import { placeTooltip } from './placeTooltip';

interface TooltipMessageProps extends PropsWithChildren {
  message: Copy;
  optionsDescription?: CopyOptions;
  /** What a screen reader calls the trigger. */
  label: Copy;
  alignRight?: boolean;
  testID?: string;
}

/** A small trigger, such as an icon, that explains itself in a bubble. Any press or going back closes the bubble. */
export function TooltipMessage({
  alignRight = true,
  children,
  label,
  message,
  optionsDescription,
  testID,
}: TooltipMessageProps) {
  const translate = useTranslate();
  const trigger = useRef<View>(null);
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <Trigger
        testID={testID}
        accessibilityLabel={translate(label)}
        aria-expanded={isVisible}
        onPress={() => setIsVisible(true)}
      >
        <Target ref={trigger}>{children}</Target>
      </Trigger>
      {isVisible && (
        <Bubble
          alignRight={alignRight}
          label={translate(label)}
          trigger={trigger}
          close={() => setIsVisible(false)}
        >
          <News role="status">
            <TextBase copyID={message} copyIDOptions={optionsDescription} textType="callout1" />
          </News>
        </Bubble>
      )}
    </>
  );
}

interface BubbleProps extends PropsWithChildren {
  alignRight: boolean;
  label: string;
  trigger: React.RefObject<View | null>;
  close: () => void;
}

const boxOf = (view: View | null): Promise<Box> =>
  new Promise((resolve) => {
    view?.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

function Bubble({ alignRight, children, close, label, trigger }: BubbleProps) {
  const layer = useRef<View>(null);
  const bubble = useRef<View>(null);
  const [place, setPlace] = useState<TooltipPlace>();

  useEffect(
    () =>
      subscribeBackButton(() => {
        close();
        return true;
      }),
    [close],
  );

  /** Only what is on the screen can be measured. In a wide browser the app does not begin at the window's edge. */
  const updateTooltipPosition = async (): Promise<void> => {
    const [frame, size, target] = await Promise.all(
      [layer, bubble, trigger].map((each) => boxOf(each.current)),
    );
    if (!frame || !size || !target) return;
    setPlace(
      placeTooltip({ ...target, x: target.x - frame.x, y: target.y - frame.y }, size, frame, alignRight),
    );
  };

  return (
    <Modal transparent aria-label={label} animationType="fade" onRequestClose={close}>
      <Layer ref={layer} onPress={close} tabIndex={-1}>
        <Content ref={bubble} onLayout={updateTooltipPosition} $place={place}>
          {children}
          {place && <Arrow $place={place} />}
        </Content>
      </Layer>
    </Modal>
  );
}

const Trigger = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

const Target = styled.View``;

const Layer = styled.Pressable`
  flex: 1;
  cursor: auto;
`;

/* Out of sight until it has been measured. */
const Content = styled.View<{ $place?: TooltipPlace }>`
  position: absolute;
  left: ${({ $place }) => $place?.left ?? 0}px;
  top: ${({ $place }) => $place?.top ?? 0}px;
  max-width: 300px;
  padding: 12px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.Elements.ToastSnackbars};
  opacity: ${({ $place }) => ($place ? 1 : 0)};
`;

const Arrow = styled.View<{ $place: TooltipPlace }>`
  position: absolute;
  left: ${({ $place }) => $place.arrowLeft}px;
  ${({ $place }) => ($place.isAbove ? 'bottom' : 'top')}: -10px;
  border: 10px solid transparent;
  border-${({ $place }) => ($place.isAbove ? 'bottom' : 'top')}-width: 0;
  border-${({ $place }) => ($place.isAbove ? 'top' : 'bottom')}-color: ${({ theme }) =>
    theme.colors.Elements.ToastSnackbars};
`;
