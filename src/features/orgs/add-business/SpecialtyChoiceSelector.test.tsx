import { act, fireEvent, screen } from '@testing-library/react';

import { getTopOrgSpecialtyOptions, getTopRepSpecialtyOptions } from '@/domain/specialties/specialties';

import { renderInApp } from '../../../../test/renderInApp';
import { SpecialtyChoiceSelector } from './SpecialtyChoiceSelector';

const types = getTopOrgSpecialtyOptions('brand');
const titles = getTopRepSpecialtyOptions('brand');
const others = ['Director of Photography', 'Creative Director'].map((name) => ({ value: name, label: name }));

test.each([
  { written: 'fashion brands', specialties: types, counts: 'Fashion Brand' },
  { written: 'Milliner ', specialties: types, counts: 'Milliner' },
  { written: 'director', specialties: titles, counts: 'Brand Director' },
  { written: 'creative', specialties: titles, counts: 'Creative Director' },
])('"$written", written below the usual answers, is "$counts"', async ({ written, specialties, counts }) => {
  const onSelect = vi.fn();
  renderInApp(
    <SpecialtyChoiceSelector
      accountType="brand"
      onSelect={onSelect}
      otherSpecialties={others}
      specialties={specialties}
    />,
  );
  const field = screen.getByPlaceholderText('Search or write your own');
  fireEvent.change(field, { target: { value: written } });
  await act(async () => void fireEvent.keyDown(field, { key: 'Enter' }));
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(counts);
});
