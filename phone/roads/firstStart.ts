import type { Phone } from '../phone';
import { getStarted } from '../steps';

/** From the first start to the last block of Home, which must all be there. */
export default async function firstStart(phone: Phone): Promise<void> {
  await getStarted(phone);
  for (const block of [
    'Already have a trip?',
    'Get more from every trip',
    'See what points can do for you',
    'Fly sooner with a Zenqora card',
    'Turn on notifications',
    'Need a hand?',
    'Get to know the app',
  ])
    await phone.scrollTo(block);
  await phone.press('Get to know the app');
  await phone.see('Next');
}
