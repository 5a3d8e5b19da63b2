import type { AppStateStatus } from 'react-native';

import { dropAllUnsentOf, getUnsent, keepUnsent, setUnsentOwner } from '@/core/storage/unsent';
import * as appState from '@/platform/appState';
import * as picker from '@/platform/picker';

import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createWorkSet } from './createWorkSet';

const forProfile = ana;
const appStateListeners = new Set<(state: AppStateStatus) => void>();
const getKept = (thing = 'photos') => JSON.stringify(getUnsent(thing));
const tellAppState = (state: AppStateStatus) => appStateListeners.forEach((listener) => listener(state));

beforeEach(() => {
  setUnsentOwner(ana.id);
  dropAllUnsentOf(ana.id);
  appStateListeners.clear();
  vi.spyOn(picker, 'readBlob').mockImplementation(async (uri) => {
    if (uri.includes('gone')) throw new Error('Unable to read the file');
    return new Blob([uri]);
  });
  vi.spyOn(appState, 'onAppState').mockImplementation((listener) => {
    appStateListeners.add(listener);
    return () => appStateListeners.delete(listener);
  });
  vi.spyOn(console, 'warn').mockReturnValue();
});

function openSet(session = createSession(), submissionId?: number) {
  // Nobody answers: the phone is offline.
  const workSet = createWorkSet(new PretendApi(), {
    purpose: submissionId ? 'submission' : 'portfolio',
    submissionId,
    forProfile,
    editorSession: session,
    collabs: [],
    initialCollection: null,
    validateTempWork: () => null,
    validateSyncedWork: () => null,
  });
  const close = workSet.open();
  onTestFinished(close);
  const getCaptions = () => workSet.getView().workItems.map(({ tempWork }) => tempWork.caption);
  return { ...workSet, close, getCaptions };
}

async function addPhotos(workSet: ReturnType<typeof openSet>, names: readonly string[]) {
  await workSet.operations.addWorks(
    names.map((name) => {
      const data = { type: 'image', width: 900, height: 900, uri: `file:///${name}` } as const;
      return { type: 'file', file: { type: 'imagePicker', name, data, blob: new Blob([name]) } };
    }),
  );
  await vi.waitFor(() =>
    expect(workSet.getView().workItems.every(({ status }) => status === 'failed')).toBe(true),
  );
  for (const item of workSet.getView().workItems) {
    await workSet.operations.updateWorkInfo(item, { caption: `About ${item.id}` });
  }
}

test('photos outlast an app that the phone ended', async () => {
  const ended = openSet();
  await addPhotos(ended, ['a.jpg', 'gone.jpg', 'b.jpg']);
  tellAppState('background');
  await vi.waitFor(() => expect(getKept()).toContain('About 3'), { timeout: 100 });
  const kept = getUnsent('photos');
  ended.close();
  keepUnsent('photos', kept); // an ended app closes nothing

  const somebodyElse = openSet(createSession({ id: 99 }));
  const next = openSet();
  await vi.waitFor(() => expect(next.getCaptions()).toEqual(['About 1', 'About 3']));
  const [first] = next.getView().workItems;
  expect(first!.tempWork).toMatchObject({
    _previewUrl: 'file:///a.jpg',
    credits: [{ creditedProfile: ana }],
  });
  expect(somebodyElse.getCaptions()).toEqual([]);
});

test('photos that wait on one screen stay out of those opened above it', async () => {
  await addPhotos(openSet(), ['a.jpg']);
  tellAppState('background');
  const above = openSet();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(above.getCaptions()).toEqual([]);
});

test('an empty set leaves the photos of another one alone', async () => {
  const [below, above] = [openSet(), openSet()];
  await addPhotos(above, ['a.jpg']);
  await vi.waitFor(() => expect(getKept()).toContain('About 1'));
  tellAppState('background');
  below.close();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(getKept()).toContain('About 1');
});

test('of two sets, one open above the other, an ended app leaves both', async () => {
  const [below, above] = [openSet(), openSet()];
  await addPhotos(below, ['a.jpg']);
  await addPhotos(above, ['b.jpg', 'c.jpg']);
  tellAppState('background');
  const kept = ['photos', 'photos/1'].map((place) => [place, getUnsent(place)] as const);
  [below, above].forEach(({ close }) => close());
  expect([getUnsent('photos'), getUnsent('photos/1')]).toEqual([null, null]);
  kept.forEach(([place, photos]) => keepUnsent(place, photos)); // an ended app closes nothing

  const next = [openSet(), openSet()];
  await vi.waitFor(() => expect(next.map(({ getCaptions }) => getCaptions().length)).toEqual([1, 2]));
});

test('what the member gave up is gone', async () => {
  const workSet = openSet();
  await addPhotos(workSet, ['a.jpg']);
  await vi.waitFor(() => expect(getKept()).toContain('About 1'));
  await workSet.operations.updateWorkInfo(workSet.getView().workItems[0]!, { caption: 'Too late' });
  workSet.close();
  await new Promise((resolve) => setTimeout(resolve, 700));
  expect(getUnsent('photos')).toBeNull();
});

test('photos that a submission does not have yet wait for the next visit to it', async () => {
  const workSet = openSet(createSession(), 7);
  await addPhotos(workSet, ['a.jpg', 'b.jpg']);
  workSet.close();
  const [other, again] = [openSet(createSession(), 8), openSet(createSession(), 7)];
  await vi.waitFor(() => expect(again.getCaptions()).toEqual(['About 1', 'About 2']));
  expect([other.getCaptions(), openSet().getCaptions()]).toEqual([[], []]);

  again.operations.forgetPhotos();
  again.close();
  await vi.waitFor(() => expect(getUnsent('submission/7/photos')).toBeNull());
});

test('what is stored may be broken', async () => {
  keepUnsent('photos', { forProfileId: 7, uploaderId: 7, photos: [{}, 3] });
  const workSet = openSet();
  await addPhotos(workSet, ['a.jpg']);
  expect(workSet.getCaptions()).toEqual(['About 1']);
});
