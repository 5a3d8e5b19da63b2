import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { ApiError } from '@/core/api/ApiError';
import { createStore } from '@/core/store/store';
import { getEmptyStoreState } from '@/core/store/storeState';

import { ana } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { OmniSearchAutocomplete } from './OmniSearchAutocomplete';

const NAMES = 'GET /v2/profile-search/by-name';
const GENERAL = 'GET /v2/discover/top-profiles';
const RECENT = 'GET /v2/profiles/ana/recent-searches';

const iris = { ...ana, id: 11, slug: 'iris', fullName: 'Iris Lund', headshotUuid: 'face' };
const irina = { ...ana, id: 12, slug: 'irina', fullName: 'Irina Vale', headshotUuid: 'face' };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

const navigate = vi.fn();
const api = () =>
  new PretendApi()
    .on('GET /v2/profiles/ana/recent-collaborators', { collaborator: [] })
    .on('POST /v2/record-search', {})
    .on(RECENT, { searchEntry: [{ id: 1, searchType: 'works', query: 'red hair' }] })
    .on(NAMES, { profile: [iris] })
    .on(GENERAL, { profileWithWork: [{ profile: irina, works: [] }] }, { total: 1 });

function Box({ startsOpen }: { readonly startsOpen: boolean }) {
  const [open, setOpen] = useState(startsOpen);
  return <OmniSearchAutocomplete id="box" onChangeOpen={setOpen} open={open} />;
}

async function renderBox(apiClient: PretendApi, startsOpen = true) {
  navigate.mockClear();
  renderInApp(<Box startsOpen={startsOpen} />, { apiClient, router: { navigate } });
  await wait(0);
}

const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
const getInput = () => screen.getByLabelText('Search');
const write = (text: string) => fireEvent.change(getInput(), { target: { value: text } });
const getRows = () => screen.queryAllByRole('menuitem').map(({ textContent }) => textContent);
const pressReturn = () => act(async () => void fireEvent.keyDown(getInput(), { key: 'Enter' }));

const ALL_IRI = ['All members matching “iri”', 'All photos matching “iri”'];

test('lists the last searches at once, and searches once the typing rests', async () => {
  const service = api();
  await renderBox(service);
  expect(getRows()).toEqual(['red hair']);

  for (const text of ['i', 'ir', 'iri']) {
    write(text);
    await wait(199);
  }
  expect(service.asked(NAMES)).toEqual([]);
  await wait(1);
  expect(service.asked(NAMES)).toMatchObject([{ search: 'iri' }]);
  expect(service.asked(GENERAL)).toMatchObject([{ search: 'iri' }]);
  expect(getRows()).toEqual([expect.stringMatching(/^Iris/), expect.stringMatching(/^Irina/), ...ALL_IRI]);

  fireEvent.click(screen.getByRole('menuitem', { name: /^Iris/ }));
  expect(navigate).toHaveBeenCalledExactlyOnceWith({ routeName: 'profile', params: { slug: 'iris' } });
  expect(getRows()).toEqual([]);
});

test('names show while the wider search is on its way, and an answer for an older text does not', async () => {
  const slow = createDelayedAnswer();
  const service = api().on(GENERAL, slow.answer);
  await renderBox(service);
  write('iri');
  await wait(200);
  expect(getRows()).toEqual([expect.stringMatching(/^Iris/), ALL_IRI[1]]);

  service.on(NAMES, { profile: [] }).on(GENERAL, { profileWithWork: [] }, { total: 0 });
  write('zz');
  await wait(200);
  await act(async () => slow.resolve({ profileWithWork: [{ profile: irina, works: [] }] }));
  expect(getRows()).toEqual(['All photos matching “zz”']);
});

test('blanks around the words, as keyboards add them, change nothing', async () => {
  const service = api();
  await renderBox(service);
  write('Photographer ');
  await wait(200);
  expect(service.asked(GENERAL)).toMatchObject([{ search: 'Photographer' }]);
  expect(getRows()[0]).toBe('Photographer');
  write(' ');
  await wait(200);
  expect(getRows()).toEqual(['red hair']);
});

test.each<{ names: object[] | Error; general: object[] | Error; rows: unknown[] }>([
  { names: new Error('down'), general: [{ profile: irina }], rows: [/^Irina/, ...ALL_IRI] },
  { names: [iris], general: new Error('down'), rows: [/^Iris/, ALL_IRI[1]] },
  { names: [], general: new Error('down'), rows: [ALL_IRI[1]] },
  { names: new Error('down'), general: new Error('down'), rows: ['red hair'] },
])('shows $rows when the names give $names and the wider search $general', async (found) => {
  vi.spyOn(console, 'warn').mockReturnValue(); // crash reporting is off
  const { names, general, rows } = found;
  const service = api()
    .on(NAMES, names instanceof Error ? names : { profile: names })
    .on(GENERAL, general instanceof Error ? general : { profileWithWork: general }, { total: 1 });
  await renderBox(service);
  write('iri');
  await wait(200);
  expect(getRows()).toEqual(rows.map((row) => (row instanceof RegExp ? expect.stringMatching(row) : row)));
});

test('without a network the list waits, and fills by itself once there is one', async () => {
  const service = api().on(RECENT, () => Promise.reject(new ApiError(undefined, undefined, { url: '' })));
  await renderBox(service);
  await wait(3000);
  expect(getRows()).toEqual([]);
  service.on(RECENT, { searchEntry: [{ id: 1, searchType: 'works', query: 'red hair' }] });
  await wait(3000);
  expect(getRows()).toEqual(['red hair']);
  const { length } = service.asked(RECENT);
  await wait(10_000);
  expect(service.asked(RECENT)).toHaveLength(length);
});

test('a text that was searched before has its results at once', async () => {
  await renderBox(api());
  write('iri');
  await wait(200);
  const found = getRows();
  write('iris');
  expect(getRows()).toEqual(found);
  write('');
  expect(getRows()).toEqual(['red hair']);
  write('iri');
  expect(getRows()).toEqual(found);
});

test('whom a member has blocked since the box opened stays so when it finds them', async () => {
  const blocked = { ...iris, blockStatus: 'blockedByViewer' } as const;
  const store = createStore({ ...getEmptyStoreState(), profilesBySlug: { iris: blocked } });
  const apiClient = api()
    .on('GET /v2/profiles/ana/recent-collaborators', {
      boolean: [true],
      collaborator: [{ profile: iris, count: 1 }],
    })
    .on(NAMES, { profile: [] });
  renderInApp(<Box startsOpen />, { apiClient, router: { navigate }, store });
  await wait(0);
  write('iri');
  await wait(200);
  expect(getRows()[0]).toMatch(/^Iris/);
  expect(store.getState().profilesBySlug?.iris).toEqual(blocked);
});

describe('the return key', () => {
  test('with an empty box looks for everybody', async () => {
    await renderBox(api());
    await pressReturn();
    expect(navigate).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ routeName: 'find-people' }));
  });

  test.each([
    { list: 'a list for an older one', searchEntry: [{ id: 1, searchType: 'works', query: 'red hair' }] },
    { list: 'the first list, for who never searched', searchEntry: [] },
  ])('goes by the text, and doesn’t wait for $list', async ({ searchEntry }) => {
    await renderBox(api().on(RECENT, { searchEntry }));
    write('iri');
    await pressReturn();
    expect(navigate.mock.calls).toMatchObject([[{ routeName: 'find-people', params: { search: 'iri' } }]]);
  });

  test('leads to photos while there is no other way on', async () => {
    await renderBox(api().on(GENERAL, createDelayedAnswer().answer));
    write('iri');
    await wait(200);
    await pressReturn();
    expect(navigate.mock.calls).toMatchObject([[{ routeName: 'works', params: { text: 'iri' } }]]);
  });
});

test('opens with the field and closes a moment after it; cancel empties it', async () => {
  const service = api();
  await renderBox(service, false);
  expect(service.asked(RECENT)).toEqual([]);
  act(() => getInput().focus());
  await wait(0);
  expect(getRows()).toEqual(['red hair']);

  act(() => getInput().blur());
  await wait(49);
  expect(getRows()).toEqual(['red hair']);
  await wait(1);
  expect(getRows()).toEqual([]);

  act(() => getInput().focus());
  write('iri');
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Cancel' })));
  expect(getInput()).toHaveProperty('value', '');
  expect(getRows()).toEqual([]);
});
