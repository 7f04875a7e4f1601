import type { Phone } from '../phone';
import { getStarted, openTrip } from '../steps';

const news = (code: string) => ({
  title: `News of ${code}`,
  body: 'Your gate has changed',
  data: {
    type: 'irops',
    typeNotification: 'trips',
    action: 'open',
    flight: { lastName: 'GARCIA', reservationCode: code },
  },
});

/** A push leads to its trip, whether its tap starts the app or reaches it while it runs. Its flight is late by a night. */
export default async function tapPushes(phone: Phone): Promise<void> {
  await getStarted(phone);
  await phone.control('/trip', { code: 'CKIN02', delay: 15 * 60, gate: '62' });
  await openTrip(phone, 'CKIN02');
  await phone.press('Details');
  await phone.see('Terminal 2');
  await phone.back();
  await phone.back();
  await phone.tapPush(phone.push(news('CKIN02')));
  await phone.see('# CKIN02');

  const push = phone.push({ ...news('SEAT24'), data: { _od: 'zenqoraapp://reravozoz/SEAT24/GARCIA' } });
  await phone.restart({ tap: phone.tapOf(push) });
  await phone.see('# SEAT24');
}
