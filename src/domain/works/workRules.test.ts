import type { Session } from '@/core/session/session';

import { ana, createSession } from '../../../test/members';
import { createCredit, createWork } from '../../../test/works';
import type { Work } from './work';
import {
  canEditWorkCoverForOrg,
  formatWorkTitle,
  getWorkCommentCount,
  getWorkContentShareInfo,
  isHiddenInList,
  isKeptOutOfPortfolio,
  isWork,
} from './workRules';

const blocked = createCredit({ creditedProfile: { blockStatus: 'blockedByOther' } });

test.each<{ work: Partial<Work>; title: string }>([
  { work: {}, title: 'Photo by Ana Prado' },
  {
    work: {
      credits: [createCredit({ id: 2 }), createCredit({ creditedProfile: { id: 8, fullName: 'Bo Lind' } })],
    },
    title: 'Photo by Bo Lind, Ana Prado',
  },
  { work: { credits: [] }, title: 'Photo' },
  { work: { blockStatus: 'blockedByViewer' }, title: 'Photo' },
  { work: { credits: [blocked] }, title: 'Photo by ' },
])('$title', ({ work, title }) => {
  expect(formatWorkTitle(createWork(work), null)).toBe(title);
});

test.each([
  ['feed/popular/fashion,beauty', '?collection=feed/popular/fashion,beauty'],
  ['search/{"text":"50% & more"}', '?collection=search/%7B%22text%22:%2250%25%20%26%20more%22%7D'],
  [undefined, ''],
])('a work shared from %s', (collectionId, query) => {
  const { contentUrl } = getWorkContentShareInfo(createWork(), collectionId, null);
  expect(contentUrl.slice(contentUrl.indexOf('/works/'))).toBe(`/works/w1${query}`);
  expect(new URL(contentUrl).searchParams.get('collection')).toBe(collectionId ?? null);
});

const removed = createWork({ credits: [createCredit({ showInPortfolio: false })] });

test.each([
  { work: removed, collectionId: 'feed/popular/', hidden: false },
  { work: removed, collectionId: 'profile/ana/hot', hidden: true },
  { work: removed, collectionId: 'profile/juliana-reis/hot', hidden: false }, // her slug is a part of it
  { work: removed, collectionId: 'profile/ana/loved', hidden: false },
  { work: createWork(), collectionId: 'profile/ana/hot', hidden: false },
  { work: createWork(), collectionId: 'removed-from-portfolio/ana/1', hidden: true },
])('hidden in $collectionId: $hidden', ({ work, collectionId, hidden }) => {
  expect(isHiddenInList(createSession(), work, collectionId)).toBe(hidden);
  expect(isHiddenInList({} as Session, work, collectionId)).toBe(false);
});

test('who represents somebody knows what they took out of their portfolio', () => {
  const session = {
    ...createSession({ id: 20, slug: 'rep' }),
    detail: { managedReps: [{ managedProfile: ana }] },
  } as unknown as Session;
  expect(isHiddenInList(session, removed, 'profile/ana/hot')).toBe(true);
  expect(isKeptOutOfPortfolio(session, removed)).toBe(true);
  expect(isKeptOutOfPortfolio(session, createWork())).toBe(false);
});

test('a publication may have a work as its cover when one of its people edits it', () => {
  const vela = {
    id: 30,
    slug: 'vela',
    profileType: 'organization',
    organizationAccountType: 'publisher',
  } as const;
  const work = createWork({ credits: [createCredit(), createCredit({ id: 2, creditedProfile: vela })] });
  const staff = createSession({ id: 40, slug: 'ilva', securityLevel: 100 });
  expect(canEditWorkCoverForOrg(createSession(), work)).toBeNull();
  expect(canEditWorkCoverForOrg(staff, work)).toMatchObject({ slug: 'vela' });
  expect(canEditWorkCoverForOrg({} as Session, work)).toBeNull();
});

test.each([
  { options: {}, count: 3 },
  { options: { includeCaption: true }, count: 4 },
  { options: { includeCaption: true }, caption: ' ', count: 3 },
  // The poster has taken back the own credit: there is nobody to say it.
  { options: { includeCaption: true }, credits: [createCredit({ creditedProfile: { id: 8 } })], count: 3 },
])('a caption counts as a comment where it stands among them: $count', ({ options, count, ...work }) => {
  expect(getWorkCommentCount(createWork({ commentCount: 3, caption: 'Dawn', ...work }), options)).toBe(count);
});

test('small answers', () => {
  const work = createWork();
  expect([isWork(work), isWork(null), isWork({ width: 1, height: 1 })]).toEqual([true, false, false]);
});
