/*
 * Drives the priority lists of a trip in a browser. Both journeys go through openLists, which adds
 * a trip, opens it and follows its link, and then read the rows that the lists show. The first
 * makes a refresh fail and retries; the second switches between the two flights of one itinerary.
 */
import type { Page } from '@playwright/test';
import { addTrip, button, expect, look, openTrip, test } from './journey';

async function openLists(page: Page, code: string): Promise<void> {
  await page.goto('/trips');
  await addTrip(page, code);
  await openTrip(page, code);
  await page.getByRole('link', { name: 'Upgrade and standby lists' }).click();
}

const rows = (page: Page) => page.getByTestId('priorityLists').getByRole('listitem');

test('the upgrade list masks strangers, and keeps its rows when a refresh fails', async ({
  backend,
  page,
}) => {
  await openLists(page, 'GRUP26');
  // The parts of a row run together in its text: place 1, the masked name LOP/J, seat 2A.
  await expect(rows(page).nth(0)).toHaveText('1LOP/J2A');
  await expect(rows(page).nth(2)).toHaveText('3Ana Sofia Garcia–');
  await look(page, 'the upgrade list');

  backend.next('upgradeList', { status: 500 });
  // Lower down the mouse would mark the names of the list.
  await page.mouse.move(200, 245);
  await page.mouse.down();
  // A pull of 300 pixels, in 12 moves of 25, asks for the refresh that takes the queued 500.
  await page.mouse.move(200, 545, { steps: 12 });
  await page.mouse.up();
  await expect(page.getByText('We couldn’t update this information')).toBeVisible();
  await expect(rows(page)).toHaveCount(5);
  await button(page, 'Try again').click();
  await expect(page.getByText('Up to date')).toBeVisible();
  await expect(page.getByText('Up to date')).toHaveCount(0);

  await button(page, 'Close').click();
  await expect(page.getByRole('link', { name: 'Flight status' })).toBeVisible();
});

test('each part of a flight with a stop has its lists', async ({ page }) => {
  await openLists(page, 'HIDD08');
  await button(page, /Flight 1 of 2/).click();
  await expect(page.getByRole('option')).toHaveCount(2);
  await look(page, 'the choice of a flight');
  await page.getByRole('option').last().click();
  await expect(button(page, /HMO – TIJ.*Flight 2 of 2/)).toBeVisible();
  await expect(rows(page).nth(2)).toContainText('Diego Garcia');
});
