// @vitest-environment node
import { createService, type Service } from '../../../service/createService';
import { members } from '../../../service/profile/members';
import { getStandingWorks, submissions } from '../../../service/submissions/submissions';
import { ServiceClient } from '../../../test/ServiceClient';
import { fetchWorksForProfile } from './profileWorkApi';
import {
  fetchProfilesFollowedByMostRecentWork,
  fetchWork,
  fetchWorksRemovedFromPortfolio,
  getByHeroUuid,
  getWorkOwnerInfo,
  loveWork,
  muteWork,
  removeFromPortfolio,
  unloveWork,
  unmuteWork,
  unRemoveFromPortfolio,
  updateWork,
} from './workApi';
import {
  addWorkComment,
  deleteWorkComment,
  fetchWorkComments,
  setWorkCommentReaction,
} from './workCommentApi';
import { addCover, isWorkCover, removeCover } from './workCoverApi';
import {
  approveWorkCredit,
  createSuggestedWorkCredit,
  createWorkCredit,
  removeFromPortfolioByCredit,
  removeWorkCredit,
  unRemoveFromPortfolioByCredit,
  updateCombinedWorkCreditInfo,
  updateWorkCredit,
} from './workCreditApi';
import { getOrProcessWorkMetadata, getWorkMetadata, processWorkMetadata } from './workMetadataApi';
import {
  commentSpamReportCount,
  detectAllSpam,
  getAllMetadata,
  getAllMetadataCount,
  getSensitiveContentHistory,
  getWithSecurityInfo,
  searchWorkComments,
  workCommentSearchResultCount,
} from './workStaffApi';

const mirela = 'mirelapetrosian';
let service: Service;
let api: ServiceClient;

beforeAll(async () => {
  service = await createService();
});
afterAll(() => service.close());
beforeEach(() => {
  api = new ServiceClient(service.url);
});

async function getOwnWork(index = 0) {
  const { works } = await fetchWorksForProfile({
    apiClient: api,
    slug: mirela,
    type: 'latest',
    offset: index,
    limit: 1,
  });
  return works[0]!;
}

test('a love counts until it is taken back', async () => {
  await api.logIn('odetteverhaeghen');
  const { slug, loveCount, loved } = await fetchWork(api, await getOwnWork());
  if (loved) await unloveWork(api, { slug });
  const others = loved ? loveCount - 1 : loveCount;

  await loveWork(api, { slug, workLoveContext: { collectionType: 'globalFeed' } });
  expect(await fetchWork(api, { slug })).toMatchObject({ loved: true, loveCount: others + 1 });
  await unloveWork(api, { slug });
  expect(await fetchWork(api, { slug })).toMatchObject({ loved: false, loveCount: others });
});

test('a comment is written, liked, answered and deleted', async () => {
  const { slug } = await getOwnWork();
  const find = async (body: string) =>
    (await fetchWorkComments(api, { slug })).find((comment) => comment.body === body && !comment.dateDeleted);

  await addWorkComment(api, { slug, body: 'What a light!', replyToId: null });
  const comment = (await find('What a light!'))!;
  await setWorkCommentReaction(api, { workSlug: slug, commentId: comment.id, reaction: 'love' });
  await addWorkComment(api, { slug, body: 'It was early.', replyToId: comment.id });
  expect(await find('What a light!')).toMatchObject({
    reactionCounts: { love: 1 },
    viewer: { reaction: 'love' },
  });
  expect(await find('It was early.')).toMatchObject({ replyToId: comment.id });

  await deleteWorkComment(api, { workSlug: slug, commentId: comment.id });
  expect(await find('What a light!')).toBeUndefined();
});

test('the maker of a work changes it, credits somebody and takes it out of the portfolio', async () => {
  const { slug: workSlug, credits } = await getOwnWork(1);
  const changed = await updateWork(api, { slug: workSlug, caption: 'New words', hasSensitiveContent: true });
  expect(changed).toMatchObject({ caption: 'New words', hasSensitiveContent: true });
  expect(await updateWork(api, { slug: workSlug, hasSensitiveContent: false })).toMatchObject({
    caption: 'New words',
    hasSensitiveContent: false,
  });
  expect(await getWorkOwnerInfo(api, { slug: workSlug })).toMatchObject({ slug: workSlug });

  const { creditedProfile: self } = credits.find(({ creditedProfile }) => creditedProfile.slug === mirela)!;
  const credited = new Set(credits.map(({ creditedProfile }) => creditedProfile.id));
  const followed = await fetchProfilesFollowedByMostRecentWork(api, { slug: mirela, offset: 0, limit: 20 });
  const friend = followed.find(({ id }) => !credited.has(id))!;
  const role = { specialtyNames: ['Retoucher'], copyrightHolder: false, coord: null };
  const credit = await createWorkCredit(api, {
    workSlug,
    creditedProfileId: friend.id,
    creditedByProfileId: self.id,
    status: 'approved',
    ...role,
  });
  const key = { workSlug, creditId: credit.id };
  expect(await updateWorkCredit(api, { ...key, specialtyNames: ['Stylist'] })).toMatchObject({
    specialtyNames: ['Stylist'],
    creditedProfile: { slug: friend.slug },
  });
  await removeWorkCredit(api, key);
  const left = (await fetchWork(api, { slug: workSlug })).credits.filter(({ deletedDate }) => !deletedDate);
  expect(left.map(({ id }) => id)).not.toContain(credit.id);

  const getRemoved = async () =>
    (await fetchWorksRemovedFromPortfolio(api, { profileSlug: mirela, offset: 0, limit: 50 })).map(
      ({ slug }) => slug,
    );
  await removeFromPortfolio(api, { workSlug, profileSlug: mirela });
  expect(await getRemoved()).toContain(workSlug);
  await unRemoveFromPortfolio(api, { workSlug, profileSlug: mirela });
  expect(await getRemoved()).not.toContain(workSlug);

  const ownCredit = credits.find(({ creditedProfile }) => creditedProfile.id === self.id)!;
  await removeFromPortfolioByCredit(api, { creditId: ownCredit.id });
  expect(await getRemoved()).toContain(workSlug);
  await unRemoveFromPortfolioByCredit(api, { creditId: ownCredit.id });
});

test('a suggested credit waits for the makers', async () => {
  const { slug: workSlug, credits } = await getOwnWork(2);
  const credited = new Set(credits.map(({ creditedProfile }) => creditedProfile.slug));
  const guest = ['odetteverhaeghen', 'wrenashdownley', 'tobiaswrenfeld'].find((slug) => !credited.has(slug))!;
  await api.logIn(guest);
  const { works } = await fetchWorksForProfile({
    apiClient: api,
    slug: guest,
    type: 'hot',
    offset: 0,
    limit: 1,
  });
  const self = works[0]!.credits.find(
    ({ creditedProfile }) => creditedProfile.slug === guest,
  )!.creditedProfile;
  const credit = await createSuggestedWorkCredit(api, {
    workSlug,
    creditedProfileId: self.id,
    specialtyNames: ['Assistant'],
    copyrightHolder: false,
    coord: null,
  });
  expect(credit.status).toBe('suggested');

  await api.logIn(mirela);
  expect(await approveWorkCredit(api, { workSlug, creditId: credit.id })).toMatchObject({
    status: 'approved',
  });
});

test('who asked for a missing credit on a private photo can say what they did there', async () => {
  const { db } = service;
  const draft = db.get(submissions).all.find(({ title }) => title === 'Greenhouse, Closed')!;
  const photos = getStandingWorks(draft);
  const photo = photos[0]!;
  photo.isPrivate = true;
  onTestFinished(() => void (photo.isPrivate = false));
  const isMissing = (id: number) => photo.credits.every(({ profileId }) => profileId !== id);
  const team = photos.flatMap(({ credits }) =>
    credits.map(({ profileId }) => db.get(members).byId(profileId)!),
  );
  const member = team.find(({ id, profile }) => profile.securityLevel > 0 && isMissing(id))!;

  await api.logIn(member.profile.slug);
  const credit = await createSuggestedWorkCredit(api, {
    workSlug: photo.slug,
    creditedProfileId: member.id,
    specialtyNames: ['Model'],
    copyrightHolder: false,
    coord: null,
  });
  const edited = { ...credit, specialtyNames: ['Creative Director'] };
  expect(await updateCombinedWorkCreditInfo(api, photo.slug, credit, edited)).toMatchObject({
    status: 'suggested',
    specialtyNames: ['Creative Director'],
  });
});

test('staff mute a work, make it a cover and read what the service knows of it', async () => {
  const work = await getOwnWork(3);
  const { slug } = work;
  await api.logIn('ilvatarrantine');
  await muteWork(api, { slug });
  expect(await fetchWork(api, { slug })).toMatchObject({ muted: true });
  await unmuteWork(api, { slug });
  expect(await fetchWork(api, { slug })).toMatchObject({ muted: false });
  expect(await getByHeroUuid(api, { heroUuid: work.uuid })).toMatchObject({ slug });

  const cover = { orgSlug: 'pelgra', workId: work.id };
  await addCover(api, cover);
  expect(await isWorkCover(api, cover)).toBe(true);
  await removeCover(api, cover);
  expect(await isWorkCover(api, cover)).toBe(false);

  expect(await getOrProcessWorkMetadata(api, { slug })).toMatchObject({ failureCount: 0 });
  expect(await processWorkMetadata(api, { slug })).toMatchObject({ failureCount: 0 });
  expect(await getWorkMetadata(api, { slug })).not.toBeNull();
  expect(await getWithSecurityInfo(api, { slug })).toMatchObject({ work: { slug }, canView: true });
  expect(await getSensitiveContentHistory(api, { slug })).toEqual(expect.any(Array));

  const page = { offset: 0, limit: 200 };
  expect(await getAllMetadata(api, page)).toHaveLength(Math.min(200, await getAllMetadataCount(api, {})));
  expect(await searchWorkComments(api, page)).toHaveLength(await workCommentSearchResultCount(api, {}));
  expect(await detectAllSpam(api, page)).toHaveLength(await commentSpamReportCount(api, {}));
});
