import { act, fireEvent, screen } from '@testing-library/react';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { WorkSearchScreen } from './WorkSearchScreen';

const SEARCH = 'POST /v2/works/search';
const EMBEDDING = { status: 'ok', embedding: [1, 0] };
const sample = { id: 1, slug: 'a1', uuid: 'a', extension: 'jpg', width: 800, height: 1200, credits: [] };

beforeEach(() => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(() => Promise.resolve(Response.json(EMBEDDING)));
});
afterEach(() => vi.restoreAllMocks());

async function renderSearch(params: object, work: object = sample, session = createSession()) {
  const api = new PretendApi()
    .on(SEARCH, { work: [] }, { total: 0, complete: true })
    .on('GET /v2/works/a1', { work: [work] });
  const setParams = vi.fn();
  renderInApp(<WorkSearchScreen />, {
    apiClient: api,
    route: { name: 'works', params },
    router: { setParams },
    session,
  });
  await act(async () => {});
  return { api, setParams };
}

const getInput = () => screen.getByRole<HTMLInputElement>('textbox');
const press = (name: string | RegExp) =>
  act(async () => void fireEvent.click(screen.getAllByRole('button', { name })[0]!));
/** What the last change leaves in the route. */
const getSearch = (setParams: ReturnType<typeof vi.fn>) =>
  JSON.parse(JSON.stringify(setParams.mock.lastCall![0]));

test('without a search there are examples, and nothing is asked for', async () => {
  const { api, setParams } = await renderSearch({ text: '  ', sort: 'newest' });
  expect(api.received(SEARCH)).toEqual([]);
  expect(document.activeElement).toBe(getInput());
  await press('sculpted hair');
  expect(getSearch(setParams)).toEqual({ text: 'sculpted hair' });
});

test('a text counts once the return key sends it', async () => {
  const { api, setParams } = await renderSearch({ search: 'red', sort: 'loves', source: 'feed' });
  expect(api.received(SEARCH)).toMatchObject([{ sort: 'loves', offset: 0, limit: 25 }]);
  expect(getInput().value).toBe('red');

  await press('Clear');
  expect(getInput().value).toBe('');
  expect(setParams).not.toHaveBeenCalled();
  fireEvent.keyDown(getInput(), { key: 'Enter' });
  expect(getSearch(setParams)).toEqual({ sort: 'loves' });
  expect(setParams.mock.lastCall![0]).toHaveProperty('search', undefined);
});

test.each([
  { who: 'a member', securityLevel: 30, includeGloballyMuted: false },
  { who: 'our team', securityLevel: 50, includeGloballyMuted: true },
])('a link to muted photos, opened by $who', async ({ securityLevel, includeGloballyMuted }) => {
  const link = { text: 'red', includeGloballyMuted: 'true' };
  const { api } = await renderSearch(link, sample, createSession({ securityLevel }));
  expect(api.received(SEARCH)).toMatchObject([{ includeGloballyMuted }]);
});

test('a sample goes, and its text stays', async () => {
  const { setParams } = await renderSearch({ workSlug: 'a1', text: 'blue', excludeAI: 'false' });
  expect(screen.getByRole('button', { name: 'Show AI-generated content' })).toBeTruthy();
  await press('Remove from search');
  expect(getSearch(setParams)).toEqual({ text: 'blue', excludeAI: false });
});

test('a sample that is gone can be taken away', async () => {
  const { setParams } = await renderSearch({ workSlug: 'gone', text: 'blue' });
  await press('Remove from search');
  expect(getSearch(setParams)).toEqual({ text: 'blue' });
});

test.each([false, true])('the picture of a sample that is sensitive: %s', async (hasSensitiveContent) => {
  await renderSearch({ workSlug: 'a1' }, { ...sample, uuid: 'the-picture', hasSensitiveContent });
  expect(document.body.innerHTML.includes('the-picture')).toBe(!hasSensitiveContent);
});

test('a sample alone comes with an idea to add', async () => {
  await renderSearch({ workSlug: 'a1' });
  expect(screen.getByText('Try:')).toBeTruthy();
  expect(screen.getByPlaceholderText('Add to search')).toBeTruthy();
});
