/*
 * Renders the modal and the in-screen sheet from small host components, opens them by pressing
 * buttons, and judges by whether their content can still be found. `pressBack` plays the system's
 * back; its result tells whether something took the press, so false means that the screen itself
 * would be left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { pressBack } from '@/testing/device';
import { CustomBottomSheet } from './CustomBottomSheet';
import { CustomBottomSheetModal } from './CustomBottomSheetModal';
import { SheetModalHost } from './SheetModalHost';
import type { SheetModalControls } from './sheet';
import { useSheetModal } from './useSheetModal';

/**
 * The default tells the cases apart: "2 bags" can only come from the data given to `present`,
 * while a lost field would show "0 bags".
 */
function Bags({ total = 0 }: { total?: number }) {
  const { dismiss } = useSheetModal();
  return <AppButton copyID={asIs(`${total} bags`)} onPress={dismiss} />;
}

/**
 * `isFirm` turns off both the backdrop press and the drag, since either one alone would still let
 * back close the sheet.
 */
function Screen({ isFirm = false }) {
  const sheet = useRef<SheetModalControls>(null);
  return (
    <>
      <AppButton copyID={asIs('Open')} onPress={() => sheet.current?.present({ total: 2 })} />
      <CustomBottomSheetModal
        ref={sheet}
        renderChildren={<Bags />}
        disableBackdropPress={isFirm}
        enablePanDownToClose={!isFirm}
      />
    </>
  );
}

const show = (element = <Screen />) =>
  render(
    <ThemeScope name="dark">
      <SheetModalHost>{element}</SheetModalHost>
    </ThemeScope>,
  );

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('a modal sheet gives its content the data, and its content can close it', () => {
  show();
  press('Open');
  press('2 bags');
  expect(screen.queryByText('2 bags')).toBeNull();
});

test('going back closes the open sheet first, and leaves the screen after that', () => {
  show();
  expect(pressBack()).toBe(false);
  press('Open');
  expect(pressBack()).toBe(true);
  expect(screen.queryByText('2 bags')).toBeNull();
  expect(pressBack()).toBe(false);
});

test('a sheet that waits for an answer stays when the traveller goes back', () => {
  show(<Screen isFirm />);
  press('Open');
  // True although nothing closes: the press is used up, so the screen stays too.
  expect(pressBack()).toBe(true);
  expect(screen.getByText('2 bags')).toBeTruthy();
});

test('a sheet whose screen goes away while it is open gives the way back free', () => {
  show();
  press('Open');
  // Takes away host, screen and sheet at once, without a `dismiss`; a back handler left behind
  // would still answer true.
  screen.rerender(<ThemeScope name="dark" />);
  expect(pressBack()).toBe(false);
});

/**
 * `onClose` must reset the flag: after a close by back it would otherwise stay true, and the next
 * "Ask" would change nothing.
 */
function Question() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <AppButton copyID={asIs('Ask')} onPress={() => setIsOpen(true)} />
      <CustomBottomSheetModal visible={isOpen} onClose={() => setIsOpen(false)}>
        <AppButton copyID={asIs('No')} onPress={() => setIsOpen(false)} />
      </CustomBottomSheetModal>
    </>
  );
}

test('a sheet that begins closed opens, and again after each way of closing it', () => {
  show(<Question />);
  for (const close of [() => press('No'), pressBack]) {
    press('Ask');
    close();
    expect(screen.queryByText('No')).toBeNull();
  }
  // The second round ended with back, so this opening proves that the flag was reset after it.
  press('Ask');
  expect(screen.getByText('No')).toBeTruthy();
});

function Search({ onClose }: { onClose: () => void }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => {
    onClose();
    setIsOpen(false);
  };
  return (
    <>
      <AppButton copyID={asIs('Edit')} onPress={() => setIsOpen(true)} />
      <CustomBottomSheet isOpen={isOpen} onClose={close}>
        <Text>Dates</Text>
      </CustomBottomSheet>
    </>
  );
}

test('an in-screen sheet follows its flag and tells once when it has closed', () => {
  const onClose = jest.fn();
  show(<Search onClose={onClose} />);
  expect(screen.queryByText('Dates')).toBeNull();
  press('Edit');
  expect(screen.getByText('Dates')).toBeTruthy();
  expect(pressBack()).toBe(true);
  expect(screen.queryByText('Dates')).toBeNull();
  // Closing also turns `isOpen` false, which asks an already closed sheet to close; that must not
  // be told a second time.
  expect(onClose).toHaveBeenCalledTimes(1);
});
