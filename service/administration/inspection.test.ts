import type { BotReview } from '@/admin/profiles/bot-reviews/botReview';
import type { ProfileChangeLog } from '@/admin/profiles/change-log/profileChangeLog';
import type { AdminModeProfileAnswer } from '@/admin/profiles/info/adminModeProfileInfo';
import type { LoggedInSession } from '@/core/session/session';
import type { Submission } from '@/domain/submissions/submission';
import type { LoginSession } from '@/features/auth/sessions/loginSessionApi';

import { createService, type Service } from '../createService';
import { addNewMember } from '../profile/createNewMember';
import { members } from '../profile/members';
import { openBrowserAs } from '../server/testBrowser';

let service: Service;
beforeEach(async () => {
  service = await createService();
});
afterEach(() => service.close());

const openAs = (slug: string) => openBrowserAs(service.url, slug);

test('nobody but staff reads or does what staff do', async () => {
  const member = await openAs('mirelapetrosian');
  const own = '/v2/admin/profiles/mirelapetrosian';
  for (const page of ['admin-mode-info', 'change-log', 'bot-reviews', 'submissions-credited-on']) {
    expect((await member.get(`${own}/${page}`)).status).toBe('unauthorized');
  }
  const body = { profileId: service.db.get(members).bySlug('mirelapetrosian')!.id, lockedReason: 'spam' };
  for (const path of ['lock', 'unlock', 'reindex']) {
    expect((await member.post(`/v2/admin/profile/${path}`, body)).status).toBe('unauthorized');
  }
  expect((await member.get('/v2/profiles/imogencastlethorpe/submission-payment-amounts')).status).toBe(
    'unauthorized',
  );
});

test('a lock reaches the organisation’s people as far as staff want, and is written down', async () => {
  const staff = await openAs('ilvatarrantine');
  const org = service.db.get(members).bySlug('maisoncorvelle')!;
  const owner = () => service.db.get(members).bySlug('sabinecorvellier')!.admin.locked;
  const choices = { profileId: org.id, lockedReason: 'org_closed', includeManagedProfiles: true };

  await staff.post('/v2/admin/profile/lock', { ...choices, includeReps: false });
  expect([org.admin.locked, org.admin.lockedReason, owner()]).toEqual([true, 'org_closed', false]);
  await staff.post('/v2/admin/profile/lock', { ...choices, includeReps: true });
  expect(owner()).toBe(true);
  await staff.post('/v2/admin/profile/unlock', { ...choices, includeReps: true });
  expect([org.admin.locked, owner()]).toEqual([false, false]);

  const path = '/v2/admin/profiles/maisoncorvelle/change-log';
  const [newest] = await staff.read<ProfileChangeLog>(`${path}?offset=0&limit=1`);
  expect(newest).toMatchObject({
    editor: { fullName: 'Ilva Tarrantine' },
    updatedValues: { locked: { oldValue: true, newValue: false } },
  });
});

test('a magazine that was closed and opened again has both in its change log', async () => {
  const staff = await openAs('ilvatarrantine');
  await staff.post('/v2/organizations/verande/close-publisher');
  await staff.post('/v2/organizations/verande/reopen-publisher');
  const path = '/v2/admin/profiles/verande/change-log?offset=0&limit=2';
  expect(await staff.read<ProfileChangeLog>(path)).toMatchObject([
    { updatedValues: { publisherAccountStatus: { oldValue: 'closed', newValue: 'open' } } },
    { updatedValues: { publisherAccountStatus: { newValue: 'closed' } } },
  ]);
});

test('our team finds in a profile’s history who changed which of its settings', async () => {
  const [staff, member] = [await openAs('ilvatarrantine'), await openAs('mirelapetrosian')];
  const path = '/v2/profiles/mirelapetrosian';
  const { instagramUrl } = service.db.get(members).bySlug('mirelapetrosian')!.profile;
  await staff.post(`${path}/update-name`, { fullName: 'Mirela Foto' });
  await member.post(`${path}/update-name`, { fullName: 'Mirela Foto' }); // as it is already
  await member.post(`${path}/contact-info`, { instagram: 'mirela.foto' });
  await member.post(`${path}/update-hiring-preferences`, { hiringFrequency: 'often', creativeTypes: [] });
  await member.post(`${path}/goals`, { names: ['getPublished'] });
  await member.post(`${path}/checked-activity`, {});

  const changes = await staff.read<ProfileChangeLog>(`/v2/admin/profiles/mirelapetrosian/change-log?limit=4`);
  expect(changes.map(({ editor }) => editor!.fullName)).toEqual([
    ...Array<string>(3).fill('Mirela Foto'),
    'Ilva Tarrantine',
  ]);
  expect(changes.map(({ updatedValues }) => updatedValues)).toMatchObject([
    { goals: { newValue: ['getPublished'] } },
    { hiringFrequency: { oldValue: 'occasionally', newValue: 'often' } },
    {
      instagram: { oldValue: instagramUrl, newValue: 'mirela.foto' },
      instagramUrl: { oldValue: instagramUrl, newValue: 'mirela.foto' },
    },
    { fullName: { oldValue: 'Mirela Petrosian', newValue: 'Mirela Foto' } },
  ]);
});

test('an address that bounced gets mail again once staff say so', async () => {
  const staff = await openAs('joostmeridenhof');
  const path = '/v2/admin/profiles/mirelapetrosian';
  const read = async () => (await staff.read<AdminModeProfileAnswer>(`${path}/admin-mode-info`))[0]!;
  const { emails, session } = await read();
  expect(session.account?.email).toBeTruthy();
  const set = (suppressionReason: string | null) =>
    staff.post(`${path}/update-email-suppression-reason`, {
      profileEmailId: emails[0]!.id,
      suppressionReason,
    });
  await set('bounce');
  expect((await read()).emails[0]).toMatchObject({ suppressionReason: 'bounce' });
  await set(null);
  expect((await read()).emails[0]).toMatchObject({ suppressionReason: null, suppressionDate: null });
});

test('what stands about a newcomer began when they came, and stays when others come', async () => {
  const staff = await openAs('ilvatarrantine');
  const { id, detail } = service.db.get(members).bySlug('wrenashdownley')!;
  const path = '/v2/admin/profiles/wrenashdownley';
  const changes = await staff.read<ProfileChangeLog>(`${path}/change-log?offset=0&limit=50`);
  expect(changes.filter(({ dateCreated }) => dateCreated < detail.joinDate!)).toEqual([]);

  const readVisits = async () =>
    (await staff.read<AdminModeProfileAnswer>(`${path}/admin-mode-info`))[0]!.trackingSessions;
  const visits = await readVisits();
  expect(visits[0]?.referringProfile?.id).toBeLessThan(id);
  for (let count = 0; count < 100; count += 1)
    addNewMember(service.db, `Guest ${count}`, { profileType: 'creative' });
  expect(await readVisits()).toEqual(visits);
});

test('a review by the bot is the first of its list; submissions page on from the last one', async () => {
  const staff = await openAs('ilvatarrantine');
  const path = '/v2/admin/profiles/mirelapetrosian';
  const before = await staff.read<BotReview>(`${path}/bot-reviews`);
  await staff.post('/v2/profiles/mirelapetrosian/bot-review');
  const after = await staff.read<BotReview>(`${path}/bot-reviews`);
  expect(after.slice(1)).toEqual(before);

  const first = await staff.read<Submission>(`${path}/submissions-credited-on?limit=2`);
  const next = await staff.read<Submission>(
    `${path}/submissions-credited-on?limit=2&beforeId=${first.at(-1)?.id}`,
  );
  const [{ submissionsCreditedOnCount: total } = { submissionsCreditedOnCount: 0 }] = await staff.read<{
    submissionsCreditedOnCount: number;
  }>(`${path}/submissions-credited-count`);
  const ids = new Set([...first, ...next].map(({ id }) => id));
  expect(ids.size).toBe(Math.min(4, total));
  expect(total).toBeGreaterThan(2);
});

test('staff find out whom to turn to about a magazine that never said so', async () => {
  const staff = await openAs('ilvatarrantine');
  const [session] = await staff.read<LoggedInSession>('/v2/profiles/verande/account');
  expect(session!.account.orgSettings).toMatchObject({ contactName: 'Helene Sanderviken' });
});

test('whoever decides about a profile stands in its history, and our team’s own phone in no member’s logins', async () => {
  const staff = await openAs('joostmeridenhof');
  const path = '/v2/admin/profiles/ottaviasemprevivo';
  const read = async () => (await staff.read<AdminModeProfileAnswer>(`${path}/admin-mode-info`))[0]!;
  const before = (await read()).levelHistory;
  await staff.post(`${path}/reject`, { reason: 'Too few photos.', sendEmail: false });
  await staff.post(`${path}/approve`, {});
  const [approved, rejected, ...earlier] = (await read()).levelHistory;
  expect(earlier).toEqual(before);
  for (const step of [approved, rejected]) {
    expect(step!.updatedBy).toBe('Joost Meridenhof');
    expect(Date.now() - step!.dateCreated).toBeLessThan(60_000);
  }
  const [change] = await staff.read<ProfileChangeLog>(`${path}/change-log?offset=0&limit=1`);
  expect(change).toMatchObject({ updatedValues: { securityLevel: { oldValue: 15, newValue: 30 } } });

  const logins = await staff.read<LoginSession>('/v2/profiles/ottaviasemprevivo/login-sessions');
  expect(logins.filter(({ isCurrent }) => isCurrent)).toEqual([]);
});
