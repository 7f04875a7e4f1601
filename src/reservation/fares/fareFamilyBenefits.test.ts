/*
 * Checks how `aBenefitsRecord` fills in the bag counts that an answer leaves out, and that it
 * throws when it cannot tell them.
 */
import { aBenefitsRecord } from './fareFamilyBenefits';

const bagsIn = (answer: object) => {
  const { carryOn, checkedBags } = aBenefitsRecord.validateSync(answer);
  return [checkedBags.quantity, checkedBags.quantities.ADT, checkedBags.quantities.INF, carryOn.quantity];
};

// Expected order: checked bags, those of an adult, those of an infant, carry-on. A lone quantity
// of 2 gives ADT 2 but INF 0.
test.each([
  [
    'one count is that of every adult',
    { checkedBags: { quantity: 2 }, carryOn: { quantity: 1 } },
    [2, 2, 0, 1],
  ],
  ['a count by passenger is enough', { checkedBags: { quantities: { ADT: 1, INF: 1 } } }, [1, 1, 1, 0]],
  ['null is missing', { checkedBags: { quantity: 1, quantities: null }, carryOn: null }, [1, 1, 0, 0]],
  ['a kind that is missing is not included', { carryOn: { quantity: 1 } }, [0, 0, 0, 1]],
])('of the bags of a fare, %s', (_what, answer, bags) => {
  expect(bagsIn(answer)).toEqual(bags);
});

test('a count that can’t be read is no "none"', () => {
  expect(() => bagsIn({ checkedBags: { quantity: ['one'] } })).toThrow();
  expect(() => bagsIn({ refunds: true })).toThrow();
});
