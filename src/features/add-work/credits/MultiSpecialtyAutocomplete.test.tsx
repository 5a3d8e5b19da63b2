import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';

import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { MultiSpecialtyAutocomplete } from './MultiSpecialtyAutocomplete';

const APPROVED = 'GET /v2/specialties/approved';
const specialty = ['Model', 'Modeling Coach', 'Set Designer'].map((name) => ({ name, orgOnly: false }));

function renderPicker(
  props: Partial<ComponentProps<typeof MultiSpecialtyAutocomplete>> = {},
  api = new PretendApi().on(APPROVED, { specialty }),
) {
  const onChange = vi.fn<(names: readonly string[]) => void>();
  renderInApp(
    <MultiSpecialtyAutocomplete defaultValue={[]} onChange={onChange} specialtyOptions="credit" {...props} />,
    { apiClient: api },
  );
  return onChange;
}

const getNames = () => screen.getAllByRole('checkbox').map(({ textContent }) => textContent);
const tick = (name: string) => fireEvent.click(screen.getByRole('checkbox', { name }));
const openOther = () =>
  act(async () => void fireEvent.click(screen.getByRole('button', { name: /^Add other/ })));
const getField = () => screen.getByRole<HTMLInputElement>('textbox', { name: /^Add other contribution/ });
const write = (text: string) =>
  act(async () => void fireEvent.change(getField(), { target: { value: text } }));
const confirm = () => act(async () => void fireEvent.keyDown(getField(), { key: 'Enter' }));

test('the usual names stand first, and each change is told', () => {
  const onChange = renderPicker({ defaultValue: ['Gaffer', 'Model'] });
  expect(getNames().slice(0, 2)).toEqual(['Photographer', 'Model']);
  expect(getNames().slice(-2)).toEqual(['Publication', 'Gaffer']);

  tick('Model');
  tick('Model');
  tick('Gaffer');
  expect(onChange.mock.calls).toEqual([
    [['Gaffer', 'Model']],
    [['Gaffer']],
    [['Gaffer', 'Model']],
    [['Model']],
  ]);
  expect(getNames()).toContain('Gaffer');
});

test.each([
  { written: 'set designer', name: 'Set Designer' },
  { written: 'Models', name: 'Model' },
  { written: 'Model’s assistant', name: 'Model’s assistant' },
  { written: 'Drone pilot ', name: 'Drone pilot' },
])('"$written" is $name once its writing ends, and the sheet closes', async ({ written, name }) => {
  const onChange = renderPicker();
  await openOther();
  await write('Model'); // it may only begin like a known one
  await write(written);
  expect(onChange).toHaveBeenCalledTimes(1);
  await confirm();
  expect(onChange).toHaveBeenLastCalledWith([name]);
  await waitFor(() => expect(screen.queryByRole('textbox', { name: /^Add other/ })).toBeNull());
  expect(getNames()).toContain(name);
});

test('writing goes on over a name that is chosen already', async () => {
  const onChange = renderPicker({ defaultValue: ['Model'] });
  await openOther();
  await write('model');
  await write('modeli');
  fireEvent.click(screen.getByRole('menuitem', { name: 'Modeling Coach' }));
  expect(onChange).toHaveBeenLastCalledWith(['Model', 'Modeling Coach']);
});

test.each([
  { service: 'knows nothing like it', api: new PretendApi().on(APPROVED, { specialty }) },
  { service: 'does not answer', api: new PretendApi().on(APPROVED, new Error('No network')) },
])('what the member writes counts when the service $service', async ({ api }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const onChange = renderPicker({}, api);
  await openOther();
  await write('   ');
  await confirm();
  await waitFor(() => expect(screen.queryByRole('textbox', { name: /^Add other/ })).toBeNull());
  expect(onChange).toHaveBeenCalledTimes(1);

  fireEvent.click(screen.getByRole('combobox'));
  await write('Drone pilot');
  await confirm();
  expect(onChange).toHaveBeenLastCalledWith(['Drone pilot']);
});
