import { act, fireEvent, screen } from '@testing-library/react';

import { EMPTY_MEASUREMENTS } from '@/domain/measurements/measurements';

import { renderInApp } from '../../../../test/renderInApp';
import { MeasurementEditFormModal } from './MeasurementEditFormModal';

test('a digit too many is refused where it stands', async () => {
  const onSave = vi.fn();
  const model = { gender: 'female', measurements: EMPTY_MEASUREMENTS, unitSystem: 'us' } as const;
  renderInApp(<MeasurementEditFormModal {...model} entry="heightInches" onClose={vi.fn()} onSave={onSave} />);
  const feet = screen.getByRole('textbox', { name: 'Height, feet' });
  fireEvent.change(feet, { target: { value: '510' } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  expect(feet.getAttribute('aria-invalid')).toBe('true');
  expect(onSave).not.toHaveBeenCalled();
});
