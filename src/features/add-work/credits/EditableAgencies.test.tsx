import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import type { Profile } from '@/domain/profile/profile';
import { CustomInput, Form } from '@/ui/controls/Form';
import { SubmitButton } from '@/ui/controls/SubmitButton';

import { ana } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { AgencyInput } from './AgencyInput';
import { EditableAgencies } from './EditableAgencies';

const SEARCH = 'GET /v2/agency-search/by-name';
const CREATE = 'POST /v2/organizations/create-unclaimed';
const createAgency = (id: number, fullName: string): Profile => ({
  ...ana,
  id,
  slug: `agency-${id}`,
  fullName,
  headshotUuid: 'face',
});
const found = [5, 4, 3, 2, 1].map((id) => createAgency(id, `Vela ${id}`));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function renderAgencies(api: PretendApi, first: readonly Profile[] = []) {
  function Agencies() {
    const [agencies, setAgencies] = useState(first);
    return (
      <EditableAgencies
        agencies={agencies}
        onAdd={(agency) => setAgencies([...agencies, agency])}
        onRemove={(slug) => setAgencies(agencies.filter((agency) => agency.slug !== slug))}
      />
    );
  }
  renderInApp(<Agencies />, { apiClient: api });
}

const getListed = () =>
  screen.queryAllByRole('button', { name: /^Remove/ }).map((button) => button.getAttribute('aria-label'));
const find = async (text: string) => {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  await act(() => vi.advanceTimersByTimeAsync(200));
};
const press = (name: RegExp) => act(async () => void fireEvent.click(screen.getByRole('menuitem', { name })));

test('offers four agencies that are not listed yet, in the order of the service', async () => {
  renderAgencies(new PretendApi().on(SEARCH, { profile: found }), [found[1]!]);
  await find('vela');
  const rows = screen.getAllByRole('menuitem').map(({ textContent }) => textContent);
  expect(rows.map((row) => row?.slice(0, 6))).toEqual(['Vela 5', 'Vela 3', 'Vela 2', 'Vela 1', 'VelaAd']);

  await press(/^Vela 2/);
  expect(getListed()).toEqual(['Remove: Vela 2', 'Remove: Vela 4']);
  fireEvent.click(screen.getByRole('button', { name: 'Remove: Vela 4' }));
  expect(getListed()).toEqual(['Remove: Vela 2']);
});

test('creates one unknown agency at a time, and keeps what the member does meanwhile', async () => {
  const { answer, resolve } = createDelayedAnswer();
  const api = new PretendApi().on(SEARCH, { profile: found }).on(CREATE, answer);
  renderAgencies(api, [found[4]!]);
  await find('New Faces');
  await press(/New Faces/);
  expect(screen.getByText('New Faces')).toBeTruthy();

  await find('vela');
  await press(/^Vela 5/);
  fireEvent.click(screen.getByRole('button', { name: 'Remove: Vela 1' }));
  await act(async () => resolve({ profile: [createAgency(9, 'New Faces')] }));
  expect(getListed()).toEqual(['Remove: New Faces']);
  expect(api.received(CREATE)).toEqual([{ fullName: 'New Faces', defaultSpecialtyName: 'Agency' }]);
});

test('says when an agency could not be created', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  renderAgencies(new PretendApi().on(SEARCH, { profile: [] }).on(CREATE, new Error('No network')));
  await find('old faces');
  await press(/Old Faces/);
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect(screen.getByText('The agency could not be added. Please try again.')).toBeTruthy();
  expect([screen.queryByText('Old Faces'), getListed()]).toEqual([null, []]);
});

test.each([
  { case: 'on its way', name: 'North Faces', isPicked: true, isTaken: true },
  { case: 'only typed', name: 'East Faces', isPicked: false, isTaken: true },
  { case: 'refused', name: 'West Faces', isPicked: true, isTaken: false },
])('an agency that is $case is saved with its form: $isTaken', async ({ name, isPicked, isTaken }) => {
  vi.spyOn(console, 'error').mockReturnValue();
  const { answer, resolve, reject } = createDelayedAnswer();
  const onSubmit = vi.fn<(values: { agencies?: readonly Profile[] }) => void>();
  renderInApp(
    <Form onSubmit={onSubmit}>
      <CustomInput name="agencies">
        {({ onChange }) => <AgencyInput defaultValue={[]} onChange={onChange} />}
      </CustomInput>
      <SubmitButton />
    </Form>,
    { apiClient: new PretendApi().on(SEARCH, { profile: found }).on(CREATE, answer) },
  );
  await find(name);
  if (isPicked) await press(/Add agency/);
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Submit' })));
  expect(onSubmit).not.toHaveBeenCalled();

  await act(async () =>
    isTaken ? resolve({ profile: [createAgency(9, name)] }) : reject(new Error('No network')),
  );
  const sent = onSubmit.mock.calls.map(([values]) => values.agencies?.map(({ fullName }) => fullName));
  expect(sent).toEqual(isTaken ? [[name]] : []);
  // What could not be made stands there for another try.
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe(isTaken ? '' : name);
});
