import { fireEvent, screen } from '@testing-library/react-native';

/** A year in which the cards of the tests are still good: "29". */
export const GOOD_YEAR = String(new Date().getFullYear() + 3).slice(2);

/** Fills in the card form with a Mastercard; `changes` are by the fields' labels. */
export async function fillInCard(changes: Record<string, string> = {}): Promise<void> {
  await screen.findByLabelText('Card number');
  const type = (label: string, text: string): void =>
    fireEvent.changeText(screen.getByLabelText(label), changes[label] ?? text);
  // The address shows its fields once the form has missed them.
  fireEvent.press(screen.getByRole('button', { name: /^(Save card|Use this card)$/ }));
  await screen.findByLabelText('Street and number');
  type('Card number', '5200 0000 0005 2222');
  type('Name on the card', 'JOSÉ A O’NEIL–PEÑA ');
  type('Expires (MM/YY)', `7/${GOOD_YEAR}`);
  if (screen.queryByLabelText('Security code')) type('Security code', '123');
  type('Email', 'jose@example.com');
  type('Phone number', '5512345678');
  type('Street and number', 'Calle Pino 4');
  type('Postal code', '37000');
  type('City', 'Leon');
  fireEvent.press(screen.getByRole('button', { name: /^State/ }));
  fireEvent.press(await screen.findByText('Aguascalientes'));
}
