/*
 * Shows three modal sheets and one sheet that lives inside a bounded box. The modal sheets are
 * opened from outside through refs, and `BagSheet` closes the sheet around it with `dismiss`. The
 * last sheet has no ref: it follows `isOpen`, which its opener sets and its `onClose` clears. The
 * modal sheets differ in how they get their height and in how they may be closed.
 */
import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GapView } from '@/design-system/components/layout/GapView';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { CustomBottomSheet } from '@/design-system/components/sheets/CustomBottomSheet';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { SheetScrollView } from '@/design-system/components/sheets/SheetScrollView';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { useSheetModal } from '@/design-system/components/sheets/useSheetModal';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Sample } from '../Sample';

const paragraph = asIs(
  'Your bags travel with you. Drop them off until 60 minutes before your flight leaves.',
);

/**
 * `flight` arrives in two ways: the firm sheet sets it on the element, while the small sheet hands
 * it to `present`. The default covers an element that was given none.
 */
function BagSheet({ flight = '' }: { flight?: string }) {
  // `dismiss` comes from the hook, so this has to be rendered inside a modal sheet. The firm sheet
  // turns off closing by backdrop press and by panning, which leaves its closing to this button.
  const { dismiss } = useSheetModal();
  return (
    <Content>
      <TextBase copyID={asIs('Bags')} textType="title3" role="heading">
        {flight}
      </TextBase>
      <TextBase copyID={paragraph} fontColor="TextSeconday" />
      <AppButton copyID="GENERAL_DONE_ALERT" onPress={dismiss} />
    </Content>
  );
}

const Opener = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <AppButton copyID={asIs(name)} appearance="outline" onPress={onPress} />
);

export function SheetsSection() {
  // These refs are null until the sheets are mounted. The `?.` in the openers makes a press before
  // that do nothing.
  const small = useRef<SheetModalControls>(null);
  const tall = useRef<SheetModalControls>(null);
  const firm = useRef<SheetModalControls>(null);
  // `onClose` has to set this back to false. If it stayed true, the opener would set true again,
  // React would see no change, and the sheet couldn't be opened a second time.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Sample name="As high as its content, at 80 %, and one that waits for an answer">
        <GapView verticalSpacing={1}>
          <Opener name="Small sheet" onPress={() => small.current?.present({ flight: 'ZQ 47' })} />
          <Opener name="Tall sheet" onPress={() => tall.current?.present()} />
          <Opener name="Firm sheet" onPress={() => firm.current?.present()} />
        </GapView>
        <CustomBottomSheetModal
          ref={small}
          enableDynamicSizing
          renderChildren={<BagSheet />}
          accessibilityLabel="Bags"
        />
        <CustomBottomSheetModal ref={tall} snapPoints={['80%']} accessibilityLabel="Rules">
          <SheetScrollView>
            <Content>
              {Array.from({ length: 20 }, (_, index) => (
                <TextBase key={index} copyID={paragraph} />
              ))}
            </Content>
          </SheetScrollView>
        </CustomBottomSheetModal>
        <CustomBottomSheetModal
          ref={firm}
          enableDynamicSizing
          pressBehavior="none"
          enablePanDownToClose={false}
          enableContentPanningGesture={false}
          renderChildren={<BagSheet flight="?" />}
          accessibilityLabel="Bags"
        />
      </Sample>
      <Sample name="Within a screen">
        <Screen>
          <Opener name="Sheet of the screen" onPress={() => setIsOpen(true)} />
          <CustomBottomSheet isOpen={isOpen} onClose={() => setIsOpen(false)} height={160}>
            <TextBase copyID={paragraph} />
          </CustomBottomSheet>
        </Screen>
      </Sample>
    </>
  );
}

const Content = styled.View`
  gap: 16px;
  padding: 8px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;

/**
 * The fixed height bounds the sheet that is drawn inside: at 160 high it leaves 80 of the 240
 * free.
 */
const Screen = styled.View`
  height: 240px;
  padding: 16px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
