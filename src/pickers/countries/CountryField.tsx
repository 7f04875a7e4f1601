import { useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { Keyboard } from 'react-native';
import type { Copy } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { getCountryList } from '@/core/places/countries';
import { Input } from '@/design-system/components/forms/Input';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { NationalitiesBottomSheet } from './NationalitiesBottomSheet';
import type { PlaceListMode } from './places';
import { placesOf } from './places';

interface CountryFieldProps extends Omit<PlaceListMode, 'usePhone'> {
  /** The field of the enclosing form. */
  name: string;
  /** Names the field and its sheet. */
  copyID: Copy;
  /** Told after the field has its new value. */
  onChange?: (value: string) => void;
  isLocked?: boolean;
  testID?: string;
}

/** The field for a nationality, a country or a state: it shows the name, holds the code and opens the sheet. */
export function CountryField({
  name,
  copyID,
  onChange,
  isLocked = false,
  testID,
  ...mode
}: CountryFieldProps) {
  const sheet = useRef<SheetModalControls>(null);
  const { setValue } = useFormContext();
  const places = placesOf(mode, useLanguageCode(), getCountryList);

  const open = (): void => {
    Keyboard.dismiss();
    sheet.current?.present();
  };
  const choose = (value: string): void => {
    setValue(name, value, { shouldDirty: true, shouldTouch: true, shouldValidate: true });
    onChange?.(value);
  };

  return (
    <>
      <Input
        name={name}
        copyID={copyID}
        icon="dropdown"
        editable={false}
        handleOnBlur={false}
        hideCircledAlertIcon
        isInactive={isLocked}
        onPressIn={isLocked ? undefined : open}
        transformData={(code) => places.find(({ value }) => value === code)?.label ?? code}
        testID={testID}
      />
      <NationalitiesBottomSheet ref={sheet} {...mode} title={copyID} onPress={choose} />
    </>
  );
}
