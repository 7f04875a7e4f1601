/*
 * Draws the address part of a card form, whose values live in the react-hook-form context around
 * it, so it has to stand inside a FormProvider. The controller decides whether the fields show,
 * which country is searched and which states and postal-code rows there are; the markup binds
 * inputs to field names. A chosen or hand-typed address comes back through `onSelectAddress` or
 * `onSetManually`, is written into the form there, and reaches the inputs from the form.
 */
import styled from 'styled-components/native';
import { Input } from '@/design-system/components/forms/Input';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useBreakpoint, useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { CountryField } from '../countries/CountryField';
import { InputPlacesAutocomplete } from './InputPlacesAutocomplete';
import { SuggestionRows } from './SuggestionRows';
import type { AutocompleteSectionProps } from './useAutocompleteSectionFormController';
import { useAutocompleteSectionFormController } from './useAutocompleteSectionFormController';

/** The billing address of the enclosing card form: found by a search, or typed. */
export function AutocompleteSectionForm({ onBehaviourChange, ...search }: AutocompleteSectionProps) {
  // `onBehaviourChange` is split off because `search` is spread into InputPlacesAutocomplete,
  // which passes props it does not use itself on into the route params of the modal.
  const section = useAutocompleteSectionFormController({ onBehaviourChange, ...search });
  const isNarrow = useIsNarrow();
  // Either sign of little room is enough to put the city under the postal code.
  const isStacked = useBreakpoint() !== 'default' || isNarrow;
  return (
    <Container>
      <InputPlacesAutocomplete
        {...search}
        country={section.country}
        title="ZQR_AUTOCOMPLETE_BILLING_ADDRESS"
        enableDropdownCountry
        onSelectAddress={section.onSelectAddress}
        onSetManually={section.onSetManually}
      />
      {section.showsFields && (
        <>
          <CountryField
            name="addressCountry"
            copyID="ZQR_WALLET_COUNTRY"
            onChange={section.onCountryChange}
          />
          <Input name="addressStreet" copyID="ZQR_AUTOCOMPLETE_STREET" autoComplete="street-address" />
          <Input name="addressApartment" copyID="ZQR_AUTOCOMPLETE_APARTMENT" />
          <ContainerRow $isStacked={isStacked}>
            <PartialWidthContainer $isStacked={isStacked}>
              <Input
                name="addressZip"
                copyID="ZQR_AUTOCOMPLETE_ZIP"
                autoComplete="postal-code"
                showRemoveButton={false}
                hideCircledAlertIcon
              />
            </PartialWidthContainer>
            <FullFlexContainer $isStacked={isStacked}>
              <Input name="addressCity" copyID="ZQR_AUTOCOMPLETE_CITY" />
            </FullFlexContainer>
          </ContainerRow>
          {section.zipSuggestions.length > 0 && (
            <SuggestionRows
              suggestions={section.zipSuggestions}
              highlight={section.zipcode}
              hasFailed={section.hasLookUpFailed}
              onSelect={section.onSelectZip}
            />
          )}
          {section.states.length > 0 ? (
            <Dropdown name="addressStateIntl" copyID="ZQR_AUTOCOMPLETE_STATE" items={section.states} />
          ) : (
            <Input name="addressStateIntl" copyID="ZQR_AUTOCOMPLETE_STATE" />
          )}
        </>
      )}
    </Container>
  );
}

const Container = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

/**
 * The `$` marks a transient prop: styled-components uses it for the style and does not hand it to
 * the View.
 */
interface Stacked {
  $isStacked: boolean;
}

/**
 * Stacked fields keep the same distance as the rows of Container, two GAP_SIZE; side by side they
 * are one apart.
 */
const ContainerRow = styled.View<Stacked>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: ${({ $isStacked }) => ($isStacked ? 2 : 1) * GAP_SIZE}px;
`;

const PartialWidthContainer = styled.View<Stacked>`
  width: ${({ $isStacked }) => ($isStacked ? 100 : 45)}%;
`;

/**
 * Side by side it takes what the 45% of the postal code and the gap leave. In a column `flex: 1`
 * would divide height instead of width, so there the field keeps its own size.
 */
const FullFlexContainer = styled.View<Stacked>`
  flex: ${({ $isStacked }) => ($isStacked ? '0 0 auto' : '1')};
`;
