/*
 * Fills a bottom sheet with a title, a search field and the matching places. The controller keeps
 * the search text in a form of its own, apart from the form that the choice is meant for, and
 * filters the places by it on each render. A pressed row reports its value through onPress,
 * empties the search and closes the sheet.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { getCountryList } from '@/core/places/countries';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { PlaceList } from './PlaceList';
import type { Place, PlaceListMode } from './places';
import { placesOf, searchPlaces } from './places';

export interface NationalitiesProps extends PlaceListMode {
  /**
   * Falls back to the title for nationalities.
   */
  title?: Copy;
  /** Gets the alpha-3 code of a country, a calling code without "+", or the code of a state. */
  onPress: (value: string) => void;
}

/**
 * The enclosing sheet supplies onClose, so its users need not.
 */
type ContentProps = NationalitiesProps & { onClose: () => void };

/** What the sheet of countries holds: its title, the search and the rows. */
export function NationalitiesBottomSheetContent(props: ContentProps) {
  const { countries, handlePressItem, methods } = useNationalitiesBottomSheetController(props);
  const title = <HeaderTitle title={props.title ?? 'GENERAL_PICKER_NATIONALITY'} />;
  return (
    <ModalContainer>
      <CustomHeader
        isModal
        showBackButton={false}
        showBorderBottom={false}
        showCross
        customGoBack={props.onClose}
        customHeaderTitle={{ component: title }}
      />
      <FormProvider {...methods}>
        <PlaceList
          searchName="searchInput"
          places={countries}
          showsCallingCode={props.usePhone === true}
          onPressItem={handlePressItem}
        />
      </FormProvider>
    </ModalContainer>
  );
}

/**
 * What remains after taking out the two callbacks is passed to placesOf and decides which places
 * are listed.
 */
export function useNationalitiesBottomSheetController({ onPress, onClose, ...mode }: ContentProps) {
  const languageCode = useLanguageCode();
  const methods = useForm({ defaultValues: { searchInput: '' } });
  // Watching the field renders the sheet again with each letter, which is what filters the rows.
  // The control is named because the provider stands below this hook.
  const searchInput = useWatch({ control: methods.control, name: 'searchInput' });
  const onSearch = (text: string): void => methods.setValue('searchInput', text);

  return {
    countries: searchPlaces(placesOf(mode, languageCode, getCountryList), searchInput),
    // Reports the value alone, not the whole Place. The search is emptied so that its text cannot
    // narrow the list if this same content is shown again.
    handlePressItem: (item: Place): void => {
      onPress(item.value);
      onSearch('');
      onClose();
    },
    methods,
    onSearch,
  };
}

/**
 * Fills the height of the sheet, which gives the list inside a limit to scroll within.
 */
const ModalContainer = styled.View`
  flex: 1;
`;
