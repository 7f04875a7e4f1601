/*
 * Checks, with a logged-in member and the real modal contents, that pressing the points on the
 * card opens the view of the member's level.
 */
import { screen } from '@testing-library/react-native';
import { modalContents } from '@/app/modals/contents';
import { provideModalContents } from '@/core/navigation/modalContents';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { LUIS, logIn } from '@/testing/member';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/render';
import TrackerCard from './TrackerCard';

test('the points on Home lead to the member’s level, over Home', async () => {
  // The contents are registered before rendering, because the press opens a modal that draws them.
  provideModalContents(modalContents);
  await logIn(LUIS);
  renderScreen(<TrackerCard />, { screens: { Modal: ModalWrapper } });
  // The pattern is anchored only at the start, so words after the number do not matter.
  await press(/^12,345/);
  await screen.findByText('Your level');
  await screen.findByText('All levels');
});
