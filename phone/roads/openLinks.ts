import type { Phone } from '../phone';
import { getStarted } from '../steps';

/** Links lead into the app, whether they start it or reach it while it runs. */
export default async function openLinks(phone: Phone): Promise<void> {
  await getStarted(phone);
  await phone.restart({ link: 'zenqoraapp://reravozoz/CKIN02/GARCIA' });
  await phone.see('# CKIN02');
  await phone.restart({ link: 'zenqoraapp://ckn/CKIN02/GARCIA' });
  await phone.see('Who’s checking in?');

  await phone.openLink('zenqoraapp://more/flight-status');
  await phone.see('Which flight are you looking for?');
  await phone.openLink('zenqoraapp://baggage/BAGS15/GARCIA');
  await phone.press('Find my trip');
  await phone.see('What are you taking?');
}
