import type { Profile } from '@/domain/profile/profile';
import type { ProfileDupe } from '@/features/profile/profileDupe';

import { createService, type Service } from '../createService';
import { openBrowser, openBrowserAs } from '../server/testBrowser';
import { canFollow, follows } from './follows';
import { type Member, members } from './members';

let service: Service;
beforeEach(async () => {
  service = await createService();
});
afterEach(() => service.close());

async function openAs(slug: string) {
  const browser = await openBrowserAs(service.url, slug);
  const find = (who = slug) => browser.read<ProfileDupe>(`/v2/profiles/${who}/search-duplicates`);
  return { ...browser, find };
}

const getReasons = (dupes: readonly ProfileDupe[], slug: string) =>
  dupes.find(({ profile }) => profile.slug === slug)?.reasonsCantBeMerged;

test('a second profile joins once the mail to its address was read, and its link then leads to the first', async () => {
  const mirela = await openAs('mirelapetrosian');
  const studio = 'mirelapstudio';
  const path = `/v2/profiles/${studio}`;
  expect(getReasons(await mirela.find(), studio)).toEqual(['ownershipVerificationRequired']);
  const merge = () => mirela.post('/v2/request-profile-multi-merge', { slugs: [studio], source: 'test' });
  expect((await merge()).payload[0]?.records).toMatchObject([{ status: 'requested' }]);

  const target = '/profile-dupe-list?step=merge';
  await mirela.post(`${path}/send-ownership-verification-email`, { target, baseUrl: service.url });
  const link = new URL(service.mails(`${studio}@example.com`)[0]!.link);
  expect(link.pathname).toBe(`/${studio}/verify-ownership`);
  expect(link.searchParams.get('target')).toBe(target);
  const token = link.searchParams.get('token');
  // The mail may be read where nobody is logged in.
  const elsewhere = openBrowser(service.url);
  expect((await elsewhere.post(`${path}/verify-ownership-email`, { token })).status).toBe('success');
  expect((await elsewhere.post(`${path}/verify-ownership-email`, { token })).status).toBe('userError');

  expect((await merge()).payload[0]?.records).toMatchObject([{ status: 'merged' }]);
  expect(getReasons(await mirela.find(), studio)).toBeUndefined();
  expect(await mirela.read(path)).toMatchObject([{ slug: 'mirelapetrosian' }]);
});

test('whoever an agency has on its roster and in its team stays there when they join their profiles', async () => {
  const agency = await openAs('roswithaengelhornig');
  const mirela = await openAs('mirelapetrosian');
  const old = (await mirela.find()).find(({ profile }) => profile.slug === 'mirelapetrosyan')!.profile;
  const [house] = await agency.read<Profile>('/v2/profiles/tallisrow');
  await agency.post(`/v2/agency/tallisrow/profiles/add/${old.slug}`, {});
  await agency.post('/v2/reps', { repProfileId: old.id, managedProfileId: house!.id });

  await mirela.post('/v2/request-profile-multi-merge', { slugs: [old.slug], source: 'test' });
  expect(await mirela.read<Profile>('/v2/profiles/mirelapetrosian')).toMatchObject([
    {
      agencies: [{ slug: 'tallisrow' }],
      detail: { managedReps: [{ managedProfile: { slug: 'tallisrow' } }] },
    },
  ]);
});

test('who had asked a second profile to connect has asked the member once the two are joined', async () => {
  const mirela = await openAs('mirelapetrosian');
  const old = (await mirela.find()).find(({ profile }) => profile.slug === 'mirelapetrosyan')!.profile;
  const first = service.db.get(members).bySlug('mirelapetrosian')!;
  const isStranger = (one: Member) =>
    one !== first && canFollow(one) && !service.db.get(follows).by(one.id).has(first.id);
  const stranger = await openAs(service.db.get(members).all.find(isStranger)!.profile.slug);
  await stranger.post('/v2/follow-profiles', { profileIds: [old.id] });
  await mirela.post('/v2/request-profile-multi-merge', { slugs: [old.slug], source: 'test' });
  expect(await stranger.read('/v2/profiles/mirelapetrosian')).toMatchObject([{ followed: true }]);
});

test('an account that has to stay takes the others in, and nobody else gets into it', async () => {
  const stranger = await openAs('imogencastlethorpe');
  const bastian = await openAs('bastianquellmalzer');
  const [other] = await bastian.find();
  expect(other).toMatchObject({ mustBeDestinationToMerge: true, reasonsCantBeMerged: [] });
  const login = { loginSlug: other!.profile.slug, appPlatform: 'android' };
  expect((await stranger.post('/v2/linked-account-login', login)).status).toBe('unauthorized');

  await bastian.post('/v2/linked-account-login', login);
  const slugs = ['bastianquellmalzer'];
  const answer = await bastian.post('/v2/request-profile-multi-merge', { slugs, source: 'test' });
  expect(answer.payload[0]?.records).toMatchObject([{ status: 'merged' }]);
  expect(await bastian.read('/v2/profiles/bastianquellmalzer')).toMatchObject([{ slug: login.loginSlug }]);
});

test('a connected account proves who a member is, and opens no other account by itself', async () => {
  const tobias = await openAs('tobiaswrenfeld');
  const profileSlugsToLink = ['tobiaswrenfeldt', 'tobiwrenfeld'];
  const link = (app: string) =>
    tobias.post(`/v2/profiles/tobiaswrenfeld/link-${app}`, { profileSlugsToLink });
  await link('facebook');
  expect(getReasons(await tobias.find(), 'tobiaswrenfeldt')).toEqual([]);
  expect(getReasons(await tobias.find(), 'tobiwrenfeld')).toEqual(['ownershipVerificationRequired']);
  await link('google'); // the other one logs in with it
  expect(getReasons(await tobias.find(), 'tobiwrenfeld')).toEqual([]);
});
