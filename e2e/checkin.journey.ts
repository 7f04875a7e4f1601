/*
 * Checks in part of a group of four, once per theme, with a refusal for one passenger planted in
 * the backend beforehand. The screens have to account for the group before and after the request,
 * and the way back through them must not send it again.
 */
import { changeCheckin } from '../backend/checkin/state';
import { button, chooseTheme, expect, goBackTo, look, openTrip, THEMES, test } from './journey';

for (const theme of THEMES) {
  test(`a group is told who is checked in and who is not, and why (${theme})`, async ({ backend, page }) => {
    // Has to be in place before the trip is opened, so that the list of passengers is drawn with
    // the refusal in it.
    changeCheckin({ code: 'GRUP26', passenger: '03.01', reason: 'error_seats_exceed' }, backend.world);
    await chooseTheme(page, theme);
    await openTrip(page, 'GRUP26');
    await button(page, /^Check in/)
      .last()
      .click();

    await expect(page.getByText(/^There are no seats left/)).toBeVisible();
    // Everybody who is ready is ticked.
    await page.getByRole('checkbox', { name: 'Diego Garcia' }).press('Space');
    await look(page, 'the passengers');
    // The number in the name proves the selection: with another count ticked there is no such
    // button, and the click times out.
    await button(page, 'Continue with 3 passengers').click();
    await expect(page.getByRole('heading', { name: 'Leave these at home' })).toBeVisible();
    await look(page, 'the dangerous goods');
    await button(page, 'Accept and check in').click();

    await expect(page.getByText(/travel documents of Jorge Mendoza, Lucia Garcia/)).toBeVisible();
    // Three went on and two were checked in, yet the sentence counts against the whole group of
    // four.
    await expect(page.getByText('We checked in 2 of 4 passengers for Los Angeles.')).toBeVisible();
    await look(page, 'the confirmation');

    await goBackTo(
      page,
      page.getByRole('heading', { name: 'Who’s checking in?' }),
      button(page, 'More options'),
    );
    // Counted after the way back from the confirmation, so a check-in that was sent again on the
    // way would show up as a second call.
    expect(backend.calls('docheckin')).toHaveLength(1);
    await goBackTo(page, button(page, 'Add a trip'));
  });
}
