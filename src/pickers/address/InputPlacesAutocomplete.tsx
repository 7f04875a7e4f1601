import type { Copy } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { Input } from '@/design-system/components/forms/Input';
import type { PlacesAutocompleteParams } from './routes';

interface InputPlacesProps extends Omit<PlacesAutocompleteParams, 'countryCode'> {
  /** Alpha-3 code of the country to search in. */
  country: string;
  label?: Copy;
  disabled?: boolean;
  isInactive?: boolean;
  /** For a form that stands in the root's modal itself, whose place the search would take. */
  enableNavigateWithPush?: boolean;
}

/** The field of an address form that opens the address search. */
export function InputPlacesAutocomplete(props: InputPlacesProps) {
  const { isInactive, label, openAddressAutocompleteModal } = useInputPlacesAutocomplete(props);
  return (
    <Input
      name="addressAutocomplete"
      copyID={label ?? 'ZQR_AUTOCOMPLETE_INPUT_PLACEHOLDER'}
      icon="pin"
      iconPosition="left"
      editable={false}
      handleOnBlur={false}
      isInactive={isInactive}
      onPressIn={openAddressAutocompleteModal}
    />
  );
}

export function useInputPlacesAutocomplete(props: InputPlacesProps) {
  const navigation = useNavigation();
  const { country, disabled, enableNavigateWithPush, isInactive, label: _label, ...search } = props;

  const openAddressAutocompleteModal = (): void => {
    // A second press may come when the search is open already.
    if (disabled || isInactive || !navigation.isFocused()) return;
    const params = { ...search, countryCode: country, type: ModalCatalog.PLACES_AUTOCOMPLETE };
    if (enableNavigateWithPush) navigation.getParent(ROOT_STACK_ID)?.push(RootStackScreens.MODAL, params);
    else navigation.navigate(RootStackScreens.MODAL, params);
  };

  return { ...props, openAddressAutocompleteModal };
}
