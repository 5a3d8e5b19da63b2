import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { EMPTY_MEASUREMENTS } from '@/domain/measurements/measurements';

import { press } from '../../../../test/renderForVisitor';
import { renderInApp } from '../../../../test/renderInApp';
import { MeasurementEditFormModal } from './MeasurementEditFormModal';

test('a height that nobody has is marked, and not saved', async () => {
  const onSave = vi.fn();
  renderInApp(
    <MeasurementEditFormModal
      entry="heightInches"
      gender="female"
      measurements={EMPTY_MEASUREMENTS}
      onClose={() => {}}
      onSave={onSave}
      unitSystem="us"
    />,
  );
  const feet = await screen.findByLabelText(/feet/i);
  await act(async () => void fireEvent.change(feet, { target: { value: '84' } }));
  await press('Save');
  await waitFor(() => expect(screen.getByLabelText(/inches/i).getAttribute('aria-invalid')).toBe('true'));
  expect(onSave).not.toHaveBeenCalled();
});
