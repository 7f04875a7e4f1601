/*
 * Checks the reading of phone numbers, the search for places and the two form fields that build on
 * them. Tables of examples cover the pure functions, with each number of the second table read
 * both as a whole and letter by letter, since the field rewrites itself while somebody types. The
 * last two tests go through the real components inside a small form, whose values are read from
 * outside through a shared holder.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { FormProvider, useForm } from 'react-hook-form';
import { renderScreen } from '@/testing/render';
import { CountryField } from './CountryField';
import { DocumentPhoneComponent } from './DocumentPhoneComponent';
import { AreaCodeModal } from './LocationSelector';
import { phonePartsOf } from './phoneParts';
import { placesOf, searchPlaces } from './places';
import type { LocationParams } from './routes';

// Each row holds the text, the expected code and the expected number, with 52 chosen throughout.
// "5212345678" stays whole: it has ten digits already, and without the 52 just eight would be
// left. "+50" waits for another digit, whereas "+1" is a complete code at once.
test.each([
  [undefined, '52', ''],
  ['55 1234-5678', '52', '5512345678'],
  ['+52 55 1234-5678', '52', '5512345678'],
  ['+525512345678', '52', '5512345678'],
  ['52 55 1234 5678', '52', '5512345678'],
  ['+1 (212) 555-0100', '1', '2125550100'],
  ['+12125550100', '1', '2125550100'],
  ['+50222345678', '502', '22345678'],
  ['5212345678', '52', '5212345678'],
  ['+', '52', '+'],
  ['+50', '52', '+50'],
  ['+1', '1', ''],
])('%s beside the code 52 is one of %s: %s', (typed, callingCode, number) => {
  expect(phonePartsOf(typed, '52')).toEqual({ callingCode, number });
});

/** Types a text letter by letter: after each the field holds what was read of it so far. */
const typeBeside = (typed: string, chosenCode: string) =>
  [...typed].reduce(
    ({ callingCode, number }, letter) => phonePartsOf(number + letter, callingCode),
    phonePartsOf('', chosenCode),
  );

/**
 * The parts that the many spellings below must come down to.
 */
const MEXICAN = { callingCode: '52', number: '5512345678' };
const AMERICAN = { callingCode: '1', number: '3055550100' };

// Each row holds the chosen code, the text and the expected parts. Typing the first text beside
// "1" keeps "+52" and then "+521" as begun codes; at "+5215" the code becomes 52 and the number
// "5", and the other digits follow. A prefix such as 044 goes when the tenth digit after it
// arrives, and just beside 52: beside 1 or 54 such digits belong to the number.
test.each([
  ['52', '+52 1 55 1234 5678', MEXICAN],
  ['1', '+52 1 55 1234 5678', MEXICAN],
  ['1', '(+52) 55 1234 5678', MEXICAN],
  ['52', '+52 044 55 1234 5678', MEXICAN],
  ['52', '52 1 55 1234 5678', MEXICAN],
  ['52', '044 55 1234 5678', MEXICAN],
  ['52', '045 55 1234 5678', MEXICAN],
  ['52', '01 55 1234 5678', MEXICAN],
  ['52', '0052 55 1234 5678', MEXICAN],
  ['34', '0052 1 55 1234 5678', MEXICAN],
  ['52', '001 305 555 0100', AMERICAN],
  ['1', '1 305 555 0100', AMERICAN],
  // Nobody knows whether that 1 is Mexico's former one or a calling code.
  ['52', '1 305 555 0100', { callingCode: '52', number: '13055550100' }],
  ['1', '044 55 1234 5678', { callingCode: '1', number: '0445512345678' }],
  ['54', '011 15 2345 6789', { callingCode: '54', number: '0111523456789' }],
  ['55', '011 91234 5678', { callingCode: '55', number: '011912345678' }],
  ['39', '06 1234 5678', { callingCode: '39', number: '0612345678' }],
  ['52', '+39 06 1234 5678', { callingCode: '39', number: '0612345678' }],
])('beside the code %s, %s is read alike whether typed or pasted', (chosenCode, text, parts) => {
  // Compared as a pair, so a failure shows which of the two ways went wrong.
  expect([phonePartsOf(text, chosenCode), typeBeside(text, chosenCode)]).toEqual([parts, parts]);
});

// Each row holds the mode, the search text and the values found. Case, accents and a space at the
// end make no difference; "52" finds nothing, as calling codes are not searched; and a mode that
// asks for nothing gives an empty list.
test.each([
  [{ useCountry: true }, 'peru', ['PER']],
  [{ useCountry: true }, 'PERÚ ', ['PER']],
  [{ useCountry: true, usePhone: true }, 'peru', ['51']],
  [{ usePhone: true }, '52', []],
  [{ useCountry: true, filter: ({ value }: { value: string }) => value !== 'PER' }, 'peru', []],
  [{ useStateByCountry: true }, 'texas', ['TX']],
  [{}, '', []],
])('the list %j finds for "%s" %j', (mode, text, values) => {
  expect(searchPlaces(placesOf(mode, 'es'), text).map(({ value }) => value)).toEqual(values);
});

/**
 * Gives the tests the form that the component below creates, so that they can read the stored
 * values and not just the text shown.
 */
const held: { form?: UseFormReturn<Record<string, string>> } = {};

/**
 * Starts with 52 chosen, so the number in the next test has a code to replace.
 */
function Form({ children }: PropsWithChildren) {
  const form = useForm<Record<string, string>>({ defaultValues: { code: '52', phone: '', nationality: '' } });
  Object.assign(held, { form });
  return <FormProvider {...form}>{children}</FormProvider>;
}

/**
 * Hands the params of the route on as props, as the list of codes expects them.
 */
const Modal = ({ route }: { route: { params: LocationParams } }) => <AreaCodeModal {...route.params} />;

// Goes from 52 to 1 by way of the number, then to 502 by way of the list. The digits must survive
// the second change, since they no longer carry a code of their own.
test('a phone number brings its own code, and another one is chosen from the list', async () => {
  const { navigation } = renderScreen(
    <Form>
      <DocumentPhoneComponent countryCodeName="code" numberName="phone" />
    </Form>,
    { screens: { Modal } },
  );
  fireEvent.changeText(screen.getByLabelText('Phone number'), '+1 212 555 0100');
  // The code is written in an effect after the text has changed, hence the wait.
  await screen.findByDisplayValue('+ 1');
  fireEvent.press(screen.getByRole('button', { name: 'Code' }));
  fireEvent.changeText(await screen.findByLabelText('Search by name'), 'guatem');
  fireEvent.press(screen.getByText('Guatemala'));
  await screen.findByDisplayValue('+ 502');
  expect(held.form?.getValues()).toMatchObject({ code: '502', phone: '2125550100' });
  // The choice has closed the modal and led back to the form.
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
});

test('a nationality is chosen from the sheet: the field shows its name and holds its code', async () => {
  renderScreen(
    <Form>
      <CountryField name="nationality" copyID="GENERAL_PICKER_NATIONALITY" />
    </Form>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Nationality' }));
  fireEvent.changeText(await screen.findByLabelText('Search by name'), 'atlantis');
  // Throws if the message is missing, so it needs no expect.
  screen.getByText(/Nothing by that name/);
  fireEvent.changeText(screen.getByLabelText('Search by name'), 'spa');
  fireEvent.press(screen.getByText('Spain'));
  await screen.findByDisplayValue('Spain');
  // The label is on the screen, the alpha-3 code in the form.
  expect(held.form?.getValues('nationality')).toBe('ESP');
  // The sheet may take a moment to go, so its search field is awaited until it is gone.
  await waitFor(() => expect(screen.queryByLabelText('Search by name')).toBeNull());
});
