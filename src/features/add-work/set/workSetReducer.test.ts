import type { Work } from '@/domain/works/work';

import { ana, createSession } from '../../../../test/members';
import { createCredit, createWork } from '../../../../test/works';
import { AddWorkError } from './AddWorkError';
import { AddPortfolioWorkError } from './portfolioRules';
import { createTempCredit, createTempWorkFromSource } from './tempWork';
import {
  aggregateContentCategoriesFromItems,
  getSortedWorkItems,
  getUnsavedWorkChanges,
  getCurrentWork,
} from './workItems';
import type { TempWork, WorkSetState } from './workSet';
import type { WorkSetAction } from './workSetActions';
import { getInitialEditableWorkSetState, workSetReducer } from './workSetReducer';

const bo = { ...ana, id: 8, slug: 'bo', fullName: 'Bo' };
const empty = getInitialEditableWorkSetState({
  forProfile: ana,
  editorSession: createSession(),
  collabs: [{ profile: bo, count: 3 }],
  initialCollection: null,
});

function play(actions: readonly WorkSetAction[], state: WorkSetState = empty): WorkSetState {
  return actions.reduce(workSetReducer, state);
}

function createTempWork(changes: Partial<TempWork> = {}): Promise<TempWork> {
  const source = { type: 'drive', file: { name: 'a.jpg', downloadUrl: '', accessToken: '' } } as const;
  return createTempWorkFromSource({ source, forProfile: ana, uploader: ana }).then((work) => ({
    ...work,
    ...changes,
  }));
}

async function addItems(count: number, changes?: Partial<TempWork>): Promise<WorkSetState> {
  const tempWorks = await Promise.all(Array.from({ length: count }, () => createTempWork(changes)));
  return play([{ type: 'TEMP_WORKS_ADDED', tempWorks }]);
}

const validated = (itemId: number, work?: Work): WorkSetAction => ({
  type: 'VALIDATIONS_COMPLETED',
  validations: [{ itemId, work }],
});
const synced = (itemId: number, work: Work): WorkSetAction[] => [
  validated(itemId, work),
  { type: 'SYNC_STARTED', itemId },
  { type: 'SYNC_COMPLETED', itemId, work, collectionEntry: { id: work.id, order: itemId } },
];

test('new items go to the end, whatever left before', async () => {
  const three = await addItems(3);
  expect(getSortedWorkItems(three.itemsById).map(({ id, order }) => [id, order])).toEqual([
    [1, 0],
    [2, 1],
    [3, 2],
  ]);
  const tempWorks = [await createTempWork(), await createTempWork()];
  const more = play(
    [
      { type: 'ITEM_REMOVED', itemId: 3 },
      { type: 'ITEMS_REORDERED', itemIds: [2, 1] },
      { type: 'TEMP_WORKS_ADDED', tempWorks },
    ],
    three,
  );
  expect(getSortedWorkItems(more.itemsById).map(({ id, order }) => [id, order])).toEqual([
    [2, 0],
    [1, 1],
    [4, 2],
    [5, 3],
  ]);
});

test('the works of a collection keep their places', () => {
  const item = { work: createWork(), entry: { id: 1, order: 1 }, securityInfo: null };
  const initial = { forProfile: ana, editorSession: createSession(), collabs: [], initialCollection: [item] };
  expect(getInitialEditableWorkSetState(initial).itemsById[1]).toMatchObject({
    order: 1,
    status: 'validating',
    tempWork: { credits: item.work.credits, width: 1200 },
  });
});

test('a photo of an earlier visit that had arrived after all brings only its caption', async () => {
  const work = createWork();
  const tempWorks = [await createTempWork({ _isRestored: true, caption: 'Dawn' })];
  const state = play(
    [...synced(1, work), { type: 'TEMP_WORKS_ADDED', tempWorks }, validated(2, work)],
    await addItems(1),
  );
  const entry = { id: work.id, order: 1 };
  expect(Object.values(state.itemsById)).toMatchObject([
    { id: 1, status: 'syncing', work, collectionEntry: entry, tempWork: { caption: 'Dawn' } },
  ]);
});

test('one work can be in the set only once', async () => {
  const work = createWork();
  const afterCheck = play([validated(1, work), validated(2, work)], await addItems(3));
  expect(afterCheck.itemsById[1]!.status).toBe('syncing');
  const alreadyAdded = {
    status: 'failed',
    error: { errorCode: 'alreadyAdded' },
    work,
    collectionEntry: null,
  };
  expect(afterCheck.itemsById[2]).toMatchObject(alreadyAdded);

  const afterUpload = play(
    [validated(3), { type: 'UPLOAD_STARTED', itemId: 3 }, { type: 'UPLOAD_COMPLETED', itemId: 3, work }],
    afterCheck,
  );
  expect(afterUpload.itemsById[3]).toMatchObject(alreadyAdded);
});

test('a caption goes where the item keeps its edits, and never gets lost after the check', async () => {
  const work = createWork({ caption: 'old' });
  const type = (caption: string): WorkSetAction => ({
    type: 'WORK_INFO_UPDATED',
    itemId: 1,
    info: { caption },
  });
  let state = play([type('lost')], await addItems(1));
  const step = (...actions: WorkSetAction[]) => {
    state = play(actions, state);
    return state.itemsById[1]!;
  };
  expect(step().tempWork.caption).toBeNull();
  step(validated(1), { type: 'UPLOAD_STARTED', itemId: 1 });
  expect(step(type('uploading')).tempWork.caption).toBe('uploading');
  step({ type: 'UPLOAD_COMPLETED', itemId: 1, work });
  expect(step(type('pending'))).toMatchObject({ syncStatus: 'pending', tempWork: { caption: 'pending' } });

  step({ type: 'SYNC_STARTED', itemId: 1 });
  expect(step(type('newer'))).toMatchObject({ syncStatus: 'restartRequired' });
  const stored = { ...work, caption: 'pending' };
  const entry = { id: 5, order: 0 };
  // The entry that the first run got goes along: the second must not add the work again.
  expect(step({ type: 'SYNC_COMPLETED', itemId: 1, work: stored, collectionEntry: entry })).toMatchObject({
    syncStatus: 'pending',
    work: stored,
    collectionEntry: entry,
    tempWork: { caption: 'newer' },
  });
  step({ type: 'SYNC_STARTED', itemId: 1 });
  step({ type: 'SYNC_COMPLETED', itemId: 1, work: stored, collectionEntry: entry });
  expect(step(type('newest'))).toMatchObject({ status: 'synced', work: { caption: 'newest' } });
});

test('a retry sends only the edit that failed, not what the member replaced before', async () => {
  const work = createWork({
    credits: [createCredit({ id: 5 }), createCredit({ id: 6, creditedProfile: bo })],
  });
  const before = await addItems(1, {
    caption: 'first',
    credits: [createTempCredit(ana), createTempCredit(bo)],
  });
  const state = play(
    [
      ...synced(1, { ...work, caption: 'first' }),
      { type: 'WORK_INFO_UPDATED', itemId: 1, info: { caption: 'second' } },
      { type: 'CREDIT_REMOVED', itemId: 1, creditId: 6 },
    ],
    before,
  );
  const stored = getCurrentWork(state.itemsById[1]!) as Work;
  const failed = play(
    [
      {
        type: 'SYNC_FAILED',
        itemId: 1,
        error: new Error('Refused'),
        work: stored,
        collectionEntry: { id: 1, order: 0 },
      },
      { type: 'WORK_INFO_UPDATED', itemId: 1, info: { tags: ['beauty'] } },
      { type: 'SYNC_RESTARTED', itemId: 1 },
    ],
    state,
  ).itemsById[1]!;
  expect(getUnsavedWorkChanges(failed.tempWork, stored)).toEqual({ tags: ['beauty'] });
  expect(failed.tempWork.credits.map(({ creditedProfile }) => creditedProfile.slug)).toEqual(['ana']);
});

test('errors keep their cause; late news of items that moved on change nothing', async () => {
  const cause = new AddPortfolioWorkError('alreadyInPortfolio');
  const state = await addItems(1);
  const failed = play([{ type: 'VALIDATIONS_COMPLETED', validations: [{ itemId: 1, error: cause }] }], state);
  expect(failed.itemsById[1]).toMatchObject({ error: { errorCode: 'validationFailed', rootCause: cause } });
  const known = new AddWorkError('imageTooSmall');
  expect(play([{ type: 'UPLOAD_FAILED', itemId: 1, error: known }], state).itemsById[1]).toMatchObject({
    error: known,
    work: null,
  });

  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const late: WorkSetAction[] = [
    { type: 'UPLOAD_PROGRESSED', itemId: 1, progress: { loaded: 1, total: 2 } },
    { type: 'WORK_METADATA_UPDATED', itemId: 1, workMetadata: {} as never },
    { type: 'UPLOAD_COMPLETED', itemId: 2, work: createWork() },
  ];
  expect(play(late, failed)).toBe(failed);
  expect(warn).toHaveBeenCalledExactlyOnceWith('No item with id 2 (UPLOAD_COMPLETED)');
  warn.mockRestore();
});

test.each<[string, WorkSetAction]>([
  ['Cannot start upload - item status not queued', { type: 'UPLOAD_STARTED', itemId: 1 }],
  ['Invalid item status when starting sync: synced', { type: 'SYNC_STARTED', itemId: 1 }],
  ['Unhandled action: SYNC_STARTED', { type: 'SYNC_STARTED', itemId: 2 }],
  ['Missing item for work 7', { type: 'ITEMS_ORDER_SAVED', savedWorkIdOrder: { 7: 0 } }],
  [
    'No temp credits allowed on synced work',
    { type: 'CREDIT_ADDED', itemId: 1, credit: createTempCredit(bo) },
  ],
])('a broken assumption: %s', async (message, action) => {
  const state = play(synced(1, createWork()), await addItems(2));
  expect(() => workSetReducer(state, action)).toThrow(message);
});

test('a credit takes the place of the one that the person had asked for, and stands there once', async () => {
  const wish = createCredit({ id: 5, creditedProfile: bo, status: 'suggested' });
  const credit = { ...wish, status: 'approved' } as const;
  const actions = [
    ...synced(1, createWork({ credits: [wish] })),
    { type: 'CREDIT_ADDED', itemId: 1, credit },
    { type: 'CREDIT_ADDED', itemId: 1, credit }, // another try found that the first one had arrived
  ];
  const state = play(actions as WorkSetAction[], await addItems(1));
  expect(getCurrentWork(state.itemsById[1]!).credits).toEqual([credit]);
});

test('a new name shows wherever the person is credited', async () => {
  const credits = [createTempCredit(ana), createTempCredit(bo)];
  const state = play([validated(1), validated(2), validated(4)], await addItems(4, { credits }));
  const alone = play([{ type: 'CREDIT_REMOVED', itemId: 4, creditId: credits[1]!.id }], state);
  const info = { fullName: 'Bo Lind', agencies: null, instagramUrl: null };
  const creditUpdate = { id: credits[1]!.id, copyrightHolder: true, creditedProfileInfo: info };
  const updated = play([{ type: 'CREDIT_UPDATED', itemId: 1, creditUpdate }], alone);

  const credited = (itemId: number) =>
    updated.itemsById[itemId]!.tempWork.credits.map((one) => [
      one.creditedProfile.fullName,
      one.copyrightHolder,
    ]);
  expect(credited(1)).toEqual([
    ['Ana Prado', false],
    ['Bo Lind', true],
  ]);
  expect(credited(2)[1]).toEqual(['Bo Lind', false]);
  expect(credited(3)[1]).toEqual(['Bo', false]); // still being checked
  expect(updated.itemsById[4]).toBe(alone.itemsById[4]);
  expect(updated.collabs[0]!.profile.fullName).toBe('Bo Lind');
  expect(updated.forProfile).toBe(ana);
});

test.each<[string, Partial<TempWork>, Partial<Work>, object]>([
  ['an empty caption', { caption: '' }, { caption: 'x' }, {}],
  ['another caption', { caption: 'y' }, { caption: 'x' }, { caption: 'y' }],
  ['genres in another order', { tags: ['b', 'a'] }, { tags: ['a', 'b'] }, {}],
  ['a genre twice', { tags: ['a', 'a'] }, { tags: ['a'] }, { tags: ['a', 'a'] }],
])('%s', async (_name, edits, stored, changes) => {
  expect(getUnsavedWorkChanges(await createTempWork(edits), createWork(stored))).toEqual(changes);
});

test('genres are counted over the set, the global one aside', async () => {
  const genres = ['fashion', 'beauty', 'fashion'].map((primaryCategory) =>
    createTempWork({ primaryCategory, tags: [primaryCategory, 'global-feed'] }),
  );
  const state = play([{ type: 'TEMP_WORKS_ADDED', tempWorks: await Promise.all(genres) }]);
  const counts = [
    { slug: 'fashion', count: 2 },
    { slug: 'beauty', count: 1 },
  ];
  expect(aggregateContentCategoriesFromItems(state.itemsById)).toEqual({
    primary: counts,
    secondary: counts,
  });
});
