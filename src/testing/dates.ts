import { fireEvent, screen } from '@testing-library/react-native';
import { dayjs } from '@/core/dates/language';

/** Opens the date field of that label and picks a day, given as "1958-03-14", by year, month and day. */
export async function pickDate(label: string | RegExp, day: string): Promise<void> {
  const date = dayjs.utc(day);
  fireEvent.press(screen.getByRole('button', { name: label }));
  const years = await screen.findByRole('button', { name: /^(Year|Año): / });
  if (!screen.queryByRole('radio', { name: date.format('YYYY') })) fireEvent.press(years);
  for (const pattern of ['YYYY', 'MMMM YYYY', 'LL']) {
    fireEvent.press(await screen.findByRole('radio', { name: date.format(pattern) }));
  }
}
