import { act, fireEvent, screen } from '@testing-library/react';

import { EMPTY_MEASUREMENTS } from '@/domain/measurements/measurements';

import { renderInApp } from '../../../../test/renderInApp';
import { MeasurementEditFormModal } from './MeasurementEditFormModal';

test.each([
  { entry: 'heightInches', unitSystem: 'us', field: 'Height, feet', typed: '510' },
  { entry: 'heightInches', unitSystem: 'metric', field: 'Height', typed: '17' },
  { entry: 'heightInches', unitSystem: 'metric', field: 'Height', typed: '1,70' },
  { entry: 'bustWaistHips', unitSystem: 'metric', field: 'Waist', typed: '6' },
] as const)('$typed as "$field" ($unitSystem) is refused where it stands', async (measure) => {
  const { entry, unitSystem, field, typed } = measure;
  const onSave = vi.fn();
  const model = { gender: 'female', measurements: EMPTY_MEASUREMENTS, unitSystem } as const;
  renderInApp(<MeasurementEditFormModal {...model} entry={entry} onClose={vi.fn()} onSave={onSave} />);
  const input = screen.getByRole('textbox', { name: field });
  fireEvent.change(input, { target: { value: typed } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  expect(input.getAttribute('aria-invalid')).toBe('true');
  expect(onSave).not.toHaveBeenCalled();
});

test('a measure that was changed elsewhere while its form is open is not written over', async () => {
  const onSave = vi.fn();
  const draw = (hips: number) => (
    <MeasurementEditFormModal
      entry="bustWaistHips"
      gender="female"
      measurements={{ ...EMPTY_MEASUREMENTS, displayUnitSystem: 'us', hipsInches: hips, waistInches: 24 }}
      onClose={vi.fn()}
      onSave={onSave}
      unitSystem="us"
    />
  );
  const { rerender } = renderInApp(draw(34));
  rerender(draw(35));
  fireEvent.change(screen.getByRole('textbox', { name: 'Waist' }), { target: { value: '25' } });
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Save' })));
  expect(onSave).toHaveBeenCalledWith({ waistInches: 25 });
});
