/*
 * Shows the text input empty, filled, in error, secret, as a picker and locked, all within one
 * form. The name of an input ties it to its starting value and, where there is one, to its rule.
 * Changing a name therefore means changing it in the values and the rules as well.
 */
import { asIs } from '@/core/copy/translate';
import { emailValidations } from '@/core/validation/travelerRules';
import { lastNameValidationsAddTripForm, pnrCodeValidations } from '@/core/validation/tripRules';
import { Input } from '@/design-system/components/forms/Input';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import CustomIcon from '@/icons/CustomIcon';
import { GalleryForm } from '../GalleryForm';
import { Sample } from '../Sample';

/**
 * The inputs "empty", "date" and "lastName" have no entry and so start without a value. The values
 * of "pnrCode" and "email" belong to the error sample: if they met their rules, that sample would
 * have no error to show. "address" is used by two inputs, which share this one value.
 */
const values = {
  filled: 'García',
  locked: 'ana.garcia@example.com',
  phoneCode: '593',
  phone: '55 5133 4000',
  secret: 'Salamanca',
  pnrCode: 'ZQ1234',
  email: 'ana@example',
  country: '',
  address: '',
  long: 'María Fernanda Guadalupe de la Santísima Trinidad',
  from: 'Mexico City',
};

/**
 * Only the three inputs of the error sample have rules. Their keys must equal the input names, and
 * "lastName" covers the empty case because it has no starting value.
 */
const rules = {
  pnrCode: pnrCodeValidations,
  lastName: lastNameValidationsAddTripForm,
  email: emailValidations,
};

/**
 * Stands in for opening a picker, so the fields that cannot be typed in still take a press.
 */
const nothing = () => undefined;

export function InputsSection() {
  // The two transforms change the text they are given. A dialling code longer than two characters
  // is shortened, so "593" becomes "+ 59...", while "52" would become "+ 52". The phone number
  // loses everything but its digits, so "55 5133 4000" becomes "5551334000". The widths of 4 and 8
  // put both inputs on one row of twelve columns.
  return (
    <GalleryForm values={values} rules={rules}>
      <GapView verticalSpacing={3}>
        <Sample name="Empty, with a placeholder of its own, filled">
          <Input name="empty" copyID="TH_ADD_TRIP_PC_LAST_NAME" />
          <Input name="date" copyID="TH_PASSENGER_BIRTH_DATE" placeholder="DD/MM/YYYY" type="number" />
          <Input name="filled" copyID="TH_ADD_TRIP_PC_LAST_NAME" isRemoveAccentsAndCapitalize />
          <Input name="long" copyID={asIs('Name')} />
        </Sample>
        <Sample name="In error: empty, filled, without the mark">
          <Input name="lastName" copyID="TH_ADD_TRIP_PC_LAST_NAME" />
          <Input name="pnrCode" copyID={asIs('Reservation code')} autoCapitalize="characters" />
          <Input name="email" copyID="TH_PASSENGER_EMAIL" hideCircledAlertIcon />
        </Sample>
        <Sample name="Secret">
          <Input name="secret" copyID={asIs('Mother’s birthplace')} isHidden canBeShownIfHidden />
        </Sample>
        <Sample name="Picked, side by side, with icons">
          <LayoutRow>
            <Input
              colWidth={4}
              name="phoneCode"
              copyID={asIs('Code')}
              editable={false}
              handleOnBlur={false}
              icon="dropdown"
              onPressIn={nothing}
              transformData={(code) => `+ ${code.length > 2 ? `${code.slice(0, 2)}...` : code}`}
            />
            <Input
              colWidth={8}
              name="phone"
              copyID="TH_PASSENGER_PHONE"
              transformData={(number) => number.replace(/\D/g, '')}
            />
          </LayoutRow>
          <Input
            name="country"
            copyID="ZQR_WALLET_COUNTRY"
            editable={false}
            icon="dropdown"
            onPressIn={nothing}
          />
          <Input
            name="from"
            copyID={asIs('From')}
            editable={false}
            icon="departureAirplane"
            onPressIn={nothing}
          />
          <Input
            name="address"
            placeholderCopyID={asIs('Search your address')}
            copyID={asIs('Address')}
            editable={false}
            icon={<CustomIcon name="SystemControlsInfo24" />}
            iconPosition="left"
            onPressIn={nothing}
          />
        </Sample>
        <Sample name="Locked, inactive">
          <Input name="locked" copyID="TH_PASSENGER_EMAIL" editable={false} opacity={0.5} />
          <Input
            name="address"
            copyID={asIs('Address')}
            editable={false}
            icon="search"
            isInactive
            onPressIn={nothing}
          />
        </Sample>
      </GapView>
    </GalleryForm>
  );
}
