/*
 * Checks how extras are named and counted, for listed and unlisted codes alike.
 */
import { translate } from '@/core/copy/translate';
import { countsOfExtras, nameOfPaid } from './cartLabels';

it('calls only a bag a bag', () => {
  const lounge = { code: 'LNG', commercialName: 'Lounge pass' };
  const cart = [{ code: '08K' }, lounge, { code: '07X' }, { code: '0LX' }, { code: '0HR' }];
  // Five extras give four lines: listed kinds come first, then the rest by name.
  expect(countsOfExtras(cart, translate).split('\n')).toEqual([
    '2 checked bags',
    'Extra carry-on weight',
    'Lounge pass',
    'Golf equipment',
  ]);
  expect(translate(nameOfPaid(lounge))).toBe('Lounge pass');
  expect(translate(nameOfPaid({ code: '08K' }), { weightKg: 25 })).toBe('Checked bag, 25\u00a0kg');
});
