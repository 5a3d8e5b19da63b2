import { fireEvent, screen, waitFor } from '@testing-library/react';

import { renderInScreen } from '../../../test/renderInScreen';
import { EMPTY_MEASUREMENTS } from './measurements';
import { MeasurementsTable } from './MeasurementsTable';

test('the reader changes the units of all but the shoe size', async () => {
  const measurements = {
    ...EMPTY_MEASUREMENTS,
    displayUnitSystem: 'metric',
    heightInches: 70,
    chestInches: 34,
    shoeSize: 39,
    tattoos: 'none',
  } as const;
  const { container } = renderInScreen(
    <MeasurementsTable gender="female" language="en-US" measurements={measurements} />,
  );
  expect(container.textContent).toContain('5\'10"Height34"Bust39 EUShoe');

  fireEvent.click(screen.getByRole('button', { name: 'US' }));
  fireEvent.click(await screen.findByRole('radio', { name: 'Metric' }));
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  expect(container.textContent).toContain('178 cmHeight86 cmBust39 EUShoe');
  expect(container.textContent).not.toContain('Tattoos');
});
