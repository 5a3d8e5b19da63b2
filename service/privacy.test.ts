import type { Profile } from '@/domain/profile/profile';

import { createService, type Service } from './createService';
import { members } from './profile/members';
import { openBrowserAs } from './server/testBrowser';
import { works } from './work/works';

let service: Service;
const MIRELA = '/v2/profiles/mirelapetrosian';

beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.close());

const openAs = (member: string) => openBrowserAs(service.url, member);

test.each([
  { path: '/v2/works/SLUG', gives: 'unauthorized' },
  { path: '/v2/works/SLUG/comments', gives: 'unauthorized' },
  { path: '/v2/works/by-hero-uuid/UUID', gives: 'nothing' },
  { path: `${MIRELA}/private-works`, gives: 'unauthorized' },
  { path: '/v2/works/removed-from-portfolio/mirelapetrosian', gives: 'unauthorized' },
  { path: `${MIRELA}/works/content-categories/top?isPrivate=true`, gives: 'unauthorized' },
  { path: `${MIRELA}/account`, gives: 'unauthorized' },
  { path: '/v2/mirelapetrosian/contact-lists', gives: 'unauthorized' },
  { path: '/v2/agency/tallisrow/profiles?reviewStatus=unverified', gives: 'unauthorized' },
  { path: '/v2/admin/profile-admin-notes/profile/mirelapetrosian', gives: 'unauthorized' },
])('a stranger who asks for $path gets $gives', async ({ path, gives }) => {
  const hidden = service.db.get(works).all.find((work) => work.isPrivate && work.uploaderProfileId === 1001)!;
  const asked = path.replace('SLUG', hidden.slug).replace('UUID', hidden.uuid);
  const { status, payload } = await (await openAs('imogencastlethorpe')).get(asked);
  expect(payload[0]?.records.length === 0 ? 'nothing' : status).toBe(gives);
});

test('a visitor who wants to change something is asked to log in', async () => {
  const visitor = await openAs('none');
  const { slug } = service.db.get(works).all.find((work) => !work.isPrivate)!;
  for (const [path, body] of [
    [`${MIRELA}/message`, { senderSlug: 'tobiaswrenfeld', body: 'Hi' }],
    ['/v2/submissions', { submitterSlug: 'mirelapetrosian', orgSlug: 'saltgrain', catSlug: 'tides' }],
    [`/v2/works/${slug}/process-metadata`, {}],
  ] as const) {
    expect(await visitor.post(path, body)).toMatchObject({ status: 'unauthenticated' });
  }
});

test.each([
  { who: 'none', slug: 'tobiaswrenfeld', email: 'hidden' },
  { who: 'none', slug: 'verande', email: 'hello@verande.example' },
  { who: 'imogencastlethorpe', slug: 'tobiaswrenfeld', email: 'hello@tobiaswrenfeld.example' },
])('$who reads "$email" as the address of $slug', async ({ who, slug, email }) => {
  const [profile] = await (await openAs(who)).read<Profile>(`/v2/profiles/${slug}`);
  expect(profile?.detail?.contact?.email).toBe(email);
});

test.each([
  { who: 'ilvatarrantine', locked: false },
  { who: 'tobiaswrenfeld', locked: undefined },
])('$who reads of a lock: $locked', async ({ who, locked }) => {
  const [profile] = await (await openAs(who)).read<Profile>('/v2/profiles/tobiaswrenfeld');
  expect(profile?.admin?.locked).toBe(locked);
});

test('a block ends a connection, and the blocked member can neither look, write nor come back', async () => {
  const [blocker, blocked] = [await openAs('saoirsekilbannon'), await openAs('dariomontalvetti')];
  const path = '/v2/profiles/saoirsekilbannon';
  await blocked.post(`${path}/follow`);
  await blocker.post(`${path}/blocked-profiles/dariomontalvetti`);

  const [profile] = await blocked.read<Profile>(path);
  expect(profile).toMatchObject({ followed: false, blockStatus: 'blockedByOther' });
  expect(profile?.detail).toEqual({});
  expect(await blocked.read(`${path}/latest-works`)).toEqual([]);
  expect(await blocked.post(`${path}/follow`)).toMatchObject({ status: 'unauthorized' });
  expect(await blocked.post(`${path}/message`, { body: 'Why?' })).toMatchObject({ status: 'unauthorized' });
});

test('values of the wrong kind change nothing', async () => {
  const browser = await openAs('mirelapetrosian');
  const before = service.db.get(members).bySlug('mirelapetrosian')!.profile;
  for (const odd of [5, {}, ['x'], true]) {
    await browser.post(`${MIRELA}/basic-info`, { fullName: odd, city: odd, gender: odd });
    await browser.post(`${MIRELA}/privacy-level`, { privacyLevel: odd });
  }
  await browser.post(`${MIRELA}/basic-info`, ['fullName']);
  expect(service.db.get(members).bySlug('mirelapetrosian')!.profile).toEqual(before);
});
