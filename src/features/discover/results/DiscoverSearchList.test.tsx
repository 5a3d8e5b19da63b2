import { fireEvent, screen } from '@testing-library/react';

import { ana } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { DEFAULT_DISCOVER_FILTERS } from '../filters/discoverFilters';
import { DiscoverSearchList } from './DiscoverSearchList';
import { useDiscoverSearchResults } from './useDiscoverSearchResults';

vi.mock('@/features/photos/rows/ProfileWorkFeedHorizontal', () => ({
  ProfileWorkFeedHorizontal: () => null,
}));

const SEARCH = 'GET /v2/discover/top-profiles';
const filters = { ...DEFAULT_DISCOVER_FILTERS, refreshKey: '7', workPreferences: 'paid' };

function Results() {
  const results = useDiscoverSearchResults({ filters, searchParams: { workLimit: 2, offset: 900 } });
  return <DiscoverSearchList {...results} filters={filters} paddingLeft={10} />;
}

const createPage = (from: number) => ({
  profileWithWork: Array.from({ length: 20 }, (_, index) => ({
    profile: { ...ana, id: from + index, slug: `m${from + index}`, fullName: `Member ${from + index}` },
    works: [],
    serviceOfferings: [{ isPaid: true }],
  })),
});

test('whom the member has found stays when the next page fails', async () => {
  const answers = [createPage(1), new Error('Gone'), createPage(21)];
  const apiClient = new PretendApi().on(
    SEARCH,
    async () => {
      const answer = answers.shift() ?? (await new Promise<never>(() => {}));
      if (answer instanceof Error) throw answer;
      return answer;
    },
    { total: 10_000 },
  );
  renderInApp(<Results />, { apiClient, router: {} });
  fireEvent.click(await screen.findByText('Retry'));
  expect(await screen.findByText('Member 40')).toBeTruthy();
  expect(screen.getByText('Member 1')).toBeTruthy();
  expect(screen.getByText('10,000+ results')).toBeTruthy();
  expect(apiClient.asked(SEARCH).map(({ offset }) => offset)).toEqual(['0', '20', '20', '40']);
  expect(apiClient.asked(SEARCH)[0]).toMatchObject({ paidProjects: 'true', workLimit: '2', limit: '20' });
});
