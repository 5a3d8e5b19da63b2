import type { LoggedInSession } from '@/core/session/session';
import type { JobPost } from '@/domain/jobs/jobPost';

import { sortJobPosts } from './rankJobPosts';
import { JOB_BOARD_PAGE_SIZE, splitJobPosts } from './splitJobPosts';

const poster = { organizationAccountType: null, profileLevel: 'pro' };
const createPost = (slug: string, post: object = {}) =>
  ({
    slug,
    specialtyName: 'Model',
    preferGender: null,
    isPaid: true,
    rateType: 'daily',
    dateCirculatedToViewer: 1,
    posterProfile: poster,
    ...post,
  }) as unknown as JobPost;

const getSlugs = (posts: readonly JobPost[]) => posts.map(({ slug }) => slug);

test('paid work comes first, then who offers it, settled pay and the newest', () => {
  const posts = [
    createPost('unpaid', { isPaid: false, posterProfile: { ...poster, profileLevel: 'elite' } }),
    createPost('undated', { dateCirculatedToViewer: null }),
    createPost('open to talk', { rateType: 'negotiable', dateCirculatedToViewer: 9 }),
    createPost('beginner', { posterProfile: { ...poster, profileLevel: 'basic' } }),
    createPost('new', { dateCirculatedToViewer: 5 }),
    createPost('also new', { dateCirculatedToViewer: 5 }),
    createPost('house', { posterProfile: { organizationAccountType: 'brand', profileLevel: 'pro' } }),
  ];
  const ranked = ['house', 'new', 'also new', 'undated', 'open to talk', 'beginner', 'unpaid'];
  expect(getSlugs(sortJobPosts(posts))).toEqual(ranked);
});

const createSession = (profile: object, managedReps: object[] = []) =>
  ({ profile, detail: { managedReps } }) as unknown as LoggedInSession;

test.each([
  { profile: { defaultSpecialtyName: 'Model', gender: 'female' }, forYou: ['any', 'women'] },
  { profile: { defaultSpecialtyName: 'Photographer', gender: 'female' }, forYou: ['picture men'] },
  { profile: { defaultSpecialtyName: 'Talent Agency', gender: 'male' }, forYou: ['any', 'men'] },
  { profile: { defaultSpecialtyName: 'Model', gender: null }, forYou: [] },
])('$profile gets $forYou', ({ profile, forYou }) => {
  const posts = [
    createPost('any', { preferGender: 'unspecified' }),
    createPost('women', { preferGender: 'female' }),
    createPost('men', { preferGender: 'male' }),
    createPost('picture men', { specialtyName: 'Photographer', preferGender: 'male' }),
  ];
  const split = splitJobPosts(posts, createSession(profile));
  expect(getSlugs(split.forYou)).toEqual(forYou);
  expect([...getSlugs(split.forYou), ...getSlugs(split.others)].toSorted()).toEqual(
    getSlugs(posts).toSorted(),
  );
});

test('a later page moves no card that is there', () => {
  const session = createSession({ defaultSpecialtyName: 'Model', gender: 'male' });
  const firstPage = Array.from({ length: JOB_BOARD_PAGE_SIZE }, (_, index) =>
    createPost(`${index}`, { specialtyName: index % 2 ? 'Model' : 'Stylist', isPaid: index % 3 === 0 }),
  );
  const before = splitJobPosts(firstPage, session);
  const after = splitJobPosts([...firstPage, createPost('next', { dateCirculatedToViewer: 99 })], session);
  expect(after.forYou).toEqual(before.forYou);
  expect(getSlugs(after.others)).toEqual([...getSlugs(before.others), 'next']);
});
