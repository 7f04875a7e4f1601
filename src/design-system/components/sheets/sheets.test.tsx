import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { CustomBottomSheet } from './CustomBottomSheet';
import { CustomBottomSheetModal } from './CustomBottomSheetModal';
import { SheetModalHost } from './SheetModalHost';
import type { SheetModalControls } from './sheet';
import { useSheetModal } from './useSheetModal';

type OnBack = () => boolean | null | undefined;

const listening = new Set<OnBack>();

/** Presses Android's back button; true when the screen stays. */
function goBack(): boolean {
  let isTaken = false;
  act(() => {
    isTaken = [...listening].reverse().some((onBack) => onBack());
  });
  return isTaken;
}

beforeEach(() => {
  listening.clear();
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, onBack) => {
    listening.add(onBack);
    return { remove: () => listening.delete(onBack) };
  });
});

function Bags({ total = 0 }: { total?: number }) {
  const { dismiss } = useSheetModal();
  return <AppButton copyID={asIs(`${total} bags`)} onPress={dismiss} />;
}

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
  expect(goBack()).toBe(false);
  press('Open');
  expect(goBack()).toBe(true);
  expect(screen.queryByText('2 bags')).toBeNull();
  expect(goBack()).toBe(false);
});

test('a sheet that waits for an answer stays when the traveller goes back', () => {
  show(<Screen isFirm />);
  press('Open');
  expect(goBack()).toBe(true);
  expect(screen.getByText('2 bags')).toBeTruthy();
});

test('a sheet whose screen goes away while it is open gives the way back free', () => {
  show();
  press('Open');
  screen.rerender(<ThemeScope name="dark" />);
  expect(goBack()).toBe(false);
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
  expect(goBack()).toBe(true);
  expect(screen.queryByText('Dates')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});
