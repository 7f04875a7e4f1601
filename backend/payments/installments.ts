import { addAmounts } from '@/core/money/addAmounts';
import type { InstallmentsAnswer } from '@/payments/plan/fetchInstallments';
import type { Endpoint } from '../service';
import { answer, header, refuse } from '../service';
import { terse } from '../terse';
import type { World } from '../world';
import { savedCardOfToken } from './savedCards';

const TAX = 0.16;

/** What each brand's bank offers: the months, and the fee as a share of the total. Other cards have no plans. */
const BANKS: Record<string, { bankName: string; plans: Record<number, number> }> = {
  VI: { bankName: 'Banco del Valle', plans: { 3: 0, 6: 0.05, 12: 0.1 } },
  MC: { bankName: 'Banco Costero', plans: { 3: 0.03, 6: 0.05, 9: 0.08 } },
};

const CODES_BY_FIRST_DIGIT: Record<string, string> = { 2: 'MC', 4: 'VI', 5: 'MC' };

/** The plans for a total, of a saved card's token or of the first digits of a number. */
export function installmentsOf(binCard: string, total: number, world: World): Required<InstallmentsAnswer> {
  const code = savedCardOfToken(binCard, world)?.cardCode ?? CODES_BY_FIRST_DIGIT[binCard.charAt(0)];
  const { bankName = '', plans = {} } = BANKS[code ?? ''] ?? {};
  const installments = Object.entries<number>(plans).map(([months, share]) => {
    const base = Math.round(total * share);
    const taxes = Math.round(base * TAX);
    const totalWithFee = addAmounts([total, base, taxes]);
    return {
      numberOfMonth: Number(months),
      monthlyPayment: addAmounts([totalWithFee / Number(months)]),
      totalWithFee,
      installmentFee: { base, taxes, total: base + taxes },
    };
  });
  return { bankName, installments };
}

export const identifyCard: Endpoint = {
  service: 'fetchInstallments',
  family: 'PAYMENTS',
  method: 'GET',
  path: 'pc/identify-card',
  handle: (call) => {
    const [binCard, total] = [header(call, 'binCard'), Number(header(call, 'total'))];
    return binCard && total > 0
      ? answer(terse(installmentsOf(binCard, total, call.world)))
      : refuse(400, 'ERR.PC.IDENTIFY_CARD.BAD_REQUEST');
  },
};
