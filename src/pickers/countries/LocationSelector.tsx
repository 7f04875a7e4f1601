/*
 * Lets somebody search a list of places on a screen of its own and hands the choice to the
 * callbacks in its params. The controller builds the list once, filters it by the text of a small
 * form that serves the search alone, and decides how the screen is left. There are two ways out: a
 * pressed row closes the screen and reports the place, while the cross reports a dismissal and
 * then closes. The modal variants differ just in the mode they set.
 */
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { AboveKeyboard } from '@/design-system/components/keyboard/AboveKeyboard';
import { PlaceList } from './PlaceList';
import type { Place } from './places';
import { placesOf, searchPlaces } from './places';
import type { LocationParams } from './routes';

/** The full-screen list from which a country, a calling code or a state is chosen. */
export function LocationSelector(props: LocationParams) {
  const {
    countries,
    methods,
    onCloseModal,
    onPressItem,
    title,
    usePhone: isPhone,
  } = useSearchCountryViewController(props);
  return (
    <Screen>
      <CustomHeader
        isModal
        showBackButton={false}
        showCross
        customGoBack={onCloseModal}
        customHeaderTitle={{ component: <HeaderTitle title={title} /> }}
      />
      <AboveKeyboard>
        <FormProvider {...methods}>
          <PlaceList
            searchName="searchCode"
            places={countries}
            showsCallingCode={isPhone}
            onPressItem={onPressItem}
          />
        </FormProvider>
      </AboveKeyboard>
    </Screen>
  );
}

/** The content of the modal type AREA_CODE, on whichever modal route it opens. */
export const AreaCodeModal = (props: LocationParams) => <LocationSelector {...props} usePhone />;

/** The content of the modal type COUNTRY, whose opener may ask for a country's states instead. */
export const CountryModal = (props: LocationParams) => (
  <LocationSelector {...props} useCountry={props.useStateByCountry !== true} />
);

export function useSearchCountryViewController(props: LocationParams) {
  const navigation = useNavigation();
  const languageCode = useLanguageCode();
  // Built on mount and kept, so typing filters a ready list. Later changes of the props or the
  // language do not reach it.
  const [source] = useState(() => placesOf(props, languageCode));
  const methods = useForm({ defaultValues: { searchCode: '' } });
  // The control is passed because this hook runs above the FormProvider that the screen renders.
  const searchCode = useWatch({ control: methods.control, name: 'searchCode' });
  const isPhone = props.usePhone === true;

  const onSearch = (text: string): void => methods.setValue('searchCode', text);
  // An opener that brings its own closeModal takes over the closing entirely; goBack is then not
  // called.
  const close = (): void => (props.closeModal ? props.closeModal() : goBack(navigation));

  return {
    countries: searchPlaces(source, searchCode),
    methods,
    onSearch,
    clearSearchInput: (): void => onSearch(''),
    onPressItem: (item: Place): void => {
      // The second of two quick presses would close the form below too.
      if (!navigation.isFocused()) return;
      // Closes before reporting: if onPress opened another screen first, going back would leave
      // that one instead.
      close();
      // The whole Place or just its value, such as "502"; the opener's onPress must accept what
      // its useFullItemOnPress asks for.
      if (props.useFullItemOnPress) props.onPress(item);
      else props.onPress(item.value);
    },
    // The one place that calls onDismiss. A choice must not do so, because openers use it to
    // validate a field that was left without one.
    onCloseModal: (): void => {
      onSearch('');
      props.onDismiss?.();
      close();
    },
    title: props.title ?? (isPhone ? 'CKI_CHECK_IN_MODAL_AREA_CODE' : 'ZQR_WALLET_COUNTRY'),
    usePhone: isPhone,
  };
}
