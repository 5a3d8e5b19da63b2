import type { Profile } from '@/domain/profile/profile';

import { vela } from '../../../../test/orgs';
import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import { fetchSuggestedOrgs } from './fetchSuggestedOrgs';

const createOrg = (id: number, org: Partial<Profile> = {}): Profile => ({
  ...vela,
  id,
  slug: `org-${id}`,
  securityLevel: 30,
  ...org,
});
const answer = (...orgs: Profile[]) => ({
  profileWithWork: orgs.map((profile) => ({ profile, works: [] })),
});

test('well-known publishers take turns after the trending ones, each once, without ourselves and those who are followed', async () => {
  const [trending, followed] = [createOrg(1), createOrg(2, { followed: true })];
  const work = createWork({ id: 1 });
  const credits = [trending].map((creditedProfile) => ({ ...work.credits[0]!, creditedProfile }));
  const apiClient = new PretendApi()
    .on('GET /v2/works/feed', { work: [] })
    .on('GET /v2/works/multi-feed', { work: [{ ...work, credits }] })
    .on('GET /v2/discover/trending-publishers', answer(createOrg(30), createOrg(10)))
    .on('GET /v2/submission-categories/notable-publishers', answer(followed, createOrg(10), createOrg(11)))
    .on(
      'GET /v2/submission-categories/orgs-by-admin-tag',
      answer(createOrg(20), createOrg(21, { slug: 'pelgra' })),
    );

  const fetch = (limit: number) =>
    fetchSuggestedOrgs(apiClient, { offset: 0, limit, excludeSensitiveContent: true });
  expect((await fetch(20)).data.map(({ id }) => id)).toEqual([1, 10, 20, 30, 11]);
  expect((await fetch(3)).data.map(({ id }) => id)).toEqual([1, 10, 20]);
});
