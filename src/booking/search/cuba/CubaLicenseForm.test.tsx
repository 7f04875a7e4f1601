/*
 * Renders the passenger's Cuba form inside a small owner that stores its records, and checks
 * through the screen when the form appears and how the tick and the reason depend on each other.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderScreen } from '@/testing/render';
import type { CubaForm } from '../../model/searchForm';
import { fillInSearch } from '../../testing';
import { CubaLicenseForm } from './CubaLicenseForm';

/**
 * Shares paxIndex 1 with the form under test but has another paxId; matched by index alone, it
 * would start the form ticked.
 */
const ANOTHER: CubaForm = { checked: true, license: 'PUBLIC_SHOWS', paxId: 'saved-7', paxIndex: 1 };

function Owner() {
  const [own, setOwn] = useState<CubaForm>();
  return (
    <CubaLicenseForm
      paxIndex={1}
      paxCubaForm={own ? [ANOTHER, own] : [ANOTHER]}
      handleUpdateCurrentCubaForm={setOwn}
    />
  );
}

test('a passenger to Havana has a reason of their own, which goes with the tick', async () => {
  fillInSearch({ to: 'HAV' });
  renderScreen(<Owner />);
  const tick = () => fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.queryByText('Reason for travel')).toBeNull();
  tick();
  fireEvent.press(screen.getByText('Reason for travel'));
  fireEvent.press(await screen.findByText('Family visit'));
  await screen.findByText('Family visit');
  // Unticking stores an empty license, so ticking again has to bring back the placeholder.
  tick();
  tick();
  await screen.findByText('Reason for travel');
  expect(screen.queryByText('Family visit')).toBeNull();
});

test('no other trip asks for one', () => {
  fillInSearch();
  renderScreen(<Owner />);
  expect(screen.queryByRole('checkbox')).toBeNull();
});
