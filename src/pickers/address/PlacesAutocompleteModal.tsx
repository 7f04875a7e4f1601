/*
 * Shows the address search as a modal: the typed text, the rows found for it, one line of status
 * and a button for typing the address by hand. The controller supplies the form methods, the
 * results and the handlers; both inputs reach that form through the FormProvider, so they carry
 * names and no values. What is typed returns from the controller as new rows and flags, and
 * `noteOf` turns the flags into at most one message.
 */
import { FormProvider } from 'react-hook-form';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { ModalProps } from '@/core/navigation/registry';
import type { AlertType } from '@/design-system/components/alerts/Alert';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Screen } from '@/design-system/components/containers/Screen';
import { Input } from '@/design-system/components/forms/Input';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { SuggestionRows } from './SuggestionRows';
import { usePlacesAutocompleteModalController } from './usePlacesAutocompleteModalController';

/**
 * Taken from the hook itself, so that `noteOf` stops compiling when a flag it reads is renamed or
 * dropped.
 */
type Controller = ReturnType<typeof usePlacesAutocompleteModalController>;

/**
 * The first condition that holds wins, so the order is the precedence: a running search hides an
 * older failure, and a failed look-up is told even while rows are listed, which can then be
 * pressed again. With no flag set, three rows give no note and zero rows give the hint.
 */
function noteOf(search: Controller): { alertType: AlertType; copyID: CopyId } | undefined {
  if (search.isSearchingAddress) return { alertType: 'isLoading', copyID: 'ZQR_AUTOCOMPLETE_SEARCHING' };
  if (search.hasLookUpFailed) return { alertType: 'alert', copyID: 'ZQR_AUTOCOMPLETE_DETAILS_ERROR' };
  if (search.autocompleteError) return { alertType: 'alert', copyID: 'ZQR_AUTOCOMPLETE_ERROR' };
  if (search.emptyAutocompleteResults) return { alertType: 'info', copyID: 'ZQR_AUTOCOMPLETE_EMPTY' };
  return search.searchResults.length > 0 ? undefined : { alertType: 'info', copyID: 'ZQR_AUTOCOMPLETE_HINT' };
}

/** Finds an address while it is typed. */
export default function PlacesAutocompleteModal(props: ModalProps<'PLACES_AUTOCOMPLETE'>) {
  const search = usePlacesAutocompleteModalController(props);
  const note = noteOf(search);
  // The header takes an element rather than a copy id, so the title is built here; a caller's own
  // title goes before the general one.
  const title = <HeaderTitle title={props.title ?? 'ZQR_AUTOCOMPLETE_TITLE'} />;
  return (
    <Screen>
      <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
      <AvoidKeyboard contentContainerStyle={PADDED}>
        <FormProvider {...search.formMethods}>
          {props.enableDropdownCountry && (
            <Input
              name="addressCountry"
              copyID="ZQR_WALLET_COUNTRY"
              icon="dropdown"
              editable={false}
              handleOnBlur={false}
              onPressIn={search.handleOnPressInCountry}
              transformData={(code) => search.countryTransform(code) ?? code}
            />
          )}
          <Input
            name="searchAddress"
            copyID="ZQR_AUTOCOMPLETE_STREET"
            icon="search"
            iconPosition="left"
            autoFocus
            autoComplete="off"
            autoCorrect={false}
            enterKeyHint="search"
            handleOnBlur={false}
          />
        </FormProvider>
        <View>
          <SuggestionRows
            suggestions={search.searchResults}
            highlight={search.searchValue}
            onSelect={search.handleSelectAddress}
          />
          <Note role="status">{note && <Alert {...note} textType="body3" fontColor="TextSeconday" />}</Note>
          <AppButton
            appearance="outline"
            copyID="ZQR_AUTOCOMPLETE_ENTER_MANUALLY"
            onPress={search.handleEnterAddressManually}
          />
        </View>
      </AvoidKeyboard>
    </Screen>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const PADDED = { gap: 2 * GAP_SIZE, padding: HORIZONTAL_PADDING };

/**
 * The News element is rendered with or without a note: a live region that is there before its text
 * changes is announced more dependably by screen readers. Its padding also keeps the rows and the
 * button apart when there is nothing to say.
 */
const Note = styled(News)`
  padding: ${GAP_SIZE}px 0px ${2 * GAP_SIZE}px;
`;
