import { getWorkSearchRoute } from '@/navigation/routeHelpers';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { DEFAULT_DISCOVER_FILTERS } from '../filters/discoverFilters';
import { handleSelectedOmniSearchResult } from './handleSelectedOmniSearchResult';
import {
  combineSearchResults,
  createHistoryResult,
  getTextLabelFromResult,
  type OmniSearchResult,
} from './omniSearchResults';
import { fetchRecentSearches, type SearchEntry } from './searchHistory';

const person = (id: number) => ({ ...ana, id, slug: `member-${id}` });

describe('the list for a typed text', () => {
  const list = (search: string, names: number[], general: number[] | null) =>
    combineSearchResults({
      search,
      nameResults: names.map((id) => ({ profile: person(id) })),
      generalResults: general && general.map(person),
      includeGenres: true,
      includePhotos: true,
    }).map((result) => (result.type === 'member' ? result.profile.id : result.type));

  test.each<{ search: string; names: number[]; general: number[] | null; shows: unknown[] }>([
    { search: 'zora', names: [1, 2, 3], general: null, shows: [1, 2, 'works'] },
    { search: 'zora', names: [1, 2, 3, 4], general: [], shows: [1, 2, 3, 4, 'members', 'works'] },
    // A name that gives way does not come back by the other search.
    { search: 'zora', names: [1, 2, 3], general: [1, 3, 5, 6], shows: [1, 2, 5, 6, 'members', 'works'] },
    { search: 'zora', names: [], general: [], shows: ['works'] },
    { search: 'zora', names: [], general: [5, 5], shows: [5, 'members', 'works'] },
    { search: 'nyc', names: [1, 2, 3, 4], general: [], shows: ['city', 1, 2, 3, 'members', 'works'] },
    { search: 'ny', names: [], general: [], shows: ['city', 'members', 'works'] },
    { search: 'NY', names: [], general: [], shows: ['works'] },
    { search: 'fa', names: [], general: [], shows: ['works'] },
    { search: 'fashion', names: [], general: null, shows: ['genre', 'works'] },
    { search: 'Photog', names: [], general: null, shows: ['specialty', 'works'] },
  ])('$search with $names by name and $general in general: $shows', ({ search, names, general, shows }) =>
    expect(list(search, names, general)).toEqual(shows),
  );
});

test('the last searches come once each, a trade that was typed as a trade', async () => {
  const entries: SearchEntry[] = [
    { id: 9, searchType: 'members' }, // for everybody
    { id: 1, searchType: 'members', query: 'Model' },
    { id: 2, searchType: 'works', query: 'Model' },
    { id: 3, searchType: 'members', specialtyName: 'Model' },
    { id: 4, searchType: 'member', profile: ana },
    { id: 5, searchType: 'member', profile: ana },
    { id: 6, searchType: 'members', query: 'fine-art', location: 'Paris, France', specialtyName: 'Model' },
  ];
  const api = new PretendApi().on('GET /v2/profiles/ana/recent-searches', { searchEntry: entries });
  const recent = await fetchRecentSearches(api, { slug: 'ana' });
  expect(recent.map((entry) => [entry.id, getTextLabelFromResult(createHistoryResult(entry))])).toEqual([
    [1, 'Model'],
    [2, 'Model'],
    [4, 'Ana Prado'],
    [6, 'Fine Art, Paris, France, Model'],
  ]);
  expect(recent[0]).toMatchObject({ specialtyName: 'Model', query: null });
});

describe('a choice', () => {
  const history = (entry: Omit<SearchEntry, 'id'>) => createHistoryResult({ id: 1, ...entry });
  const people = (filters: object) => ({
    routeName: 'find-people',
    params: { ...DEFAULT_DISCOVER_FILTERS, ...filters },
  });
  const la = { cityName: 'Los Angeles, CA', lat: 34.052235, lon: -118.243683, country: 'US' };
  const profile = { routeName: 'profile', params: { slug: 'ana' } };
  const opened = { searchType: 'member', searchedProfileId: 7 };

  test.each<{ result: OmniSearchResult; leadsTo: object; records: object }>([
    { result: { id: '', type: 'member', profile: ana }, leadsTo: profile, records: opened },
    { result: history({ searchType: 'member', profile: ana }), leadsTo: profile, records: opened },
    {
      result: { id: '', type: 'works', search: 'red hair' },
      leadsTo: getWorkSearchRoute({ text: 'red hair' }, 'omnisearch'),
      records: { searchType: 'works', query: 'red hair' },
    },
    {
      result: history({ searchType: 'works', query: 'Model' }),
      leadsTo: getWorkSearchRoute({ text: 'Model' }, 'omnisearch'),
      records: { searchType: 'works', query: 'Model' },
    },
    {
      result: { id: '', type: 'city', cityName: 'Los Angeles, CA' },
      leadsTo: people(la),
      records: { searchType: 'members', location: 'Los Angeles, CA' },
    },
    {
      result: history({ searchType: 'members', query: 'beauty', location: la.cityName }),
      leadsTo: people({ genre: 'beauty', ...la }),
      records: { searchType: 'members', query: 'beauty', location: 'Los Angeles, CA' },
    },
    {
      result: { id: '', type: 'specialty', specialtyName: 'Model' },
      leadsTo: people({ specialtyName: 'Model' }),
      records: { searchType: 'members', specialtyName: 'Model' },
    },
    {
      result: { id: '', type: 'members', search: '' },
      leadsTo: people({}),
      records: { searchType: 'members' },
    },
  ])('of $result.type leads on and is remembered', async ({ result, leadsTo, records }) => {
    const api = new PretendApi().on('POST /v2/record-search', {});
    const navigate = vi.fn();
    handleSelectedOmniSearchResult(api, { navigate }, result);
    expect(navigate).toHaveBeenCalledExactlyOnceWith(leadsTo);
    expect(api.received('POST /v2/record-search')).toEqual([records]);
  });
});
