import type { Work } from '@/domain/works/work';

import { ana, createSession } from '../../../../test/members';
import { createWork } from '../../../../test/works';
import type { CollectedWork, CollectionReading } from './followCollection';
import { createTempWorkFromSyncedWork } from './tempWork';
import { getCurrentWork, getSortedWorkItems } from './workItems';
import type { WorkSetAction } from './workSetActions';
import { getInitialEditableWorkSetState, workSetReducer } from './workSetReducer';

const works = ['Dawn', 'Noon', 'Dusk'].map((caption, index) => createWork({ id: index + 1, caption }));
const [dawn, noon, dusk] = works as [Work, Work, Work];
const initial = getInitialEditableWorkSetState({
  forProfile: ana,
  editorSession: createSession(),
  collabs: [],
  initialCollection: works.map((work, order) => ({
    work,
    entry: { id: work.id, order },
    securityInfo: null,
  })),
});

/** Dawn, noon and dusk are stored; the set's rules refuse what `error` stands for. */
const open = (error: Error | null = null) =>
  play([
    {
      type: 'VALIDATIONS_COMPLETED',
      validations: works.map((work, order) => ({
        itemId: work.id,
        work,
        collectionEntry: { id: work.id, order },
        error: work === dawn ? error : null,
      })),
    },
    ...works.slice(error ? 1 : 0).flatMap((work): WorkSetAction[] => [
      { type: 'SYNC_STARTED', itemId: work.id },
      {
        type: 'SYNC_COMPLETED',
        itemId: work.id,
        work,
        collectionEntry: { id: work.id, order: works.indexOf(work) },
      },
    ]),
  ]);

const play = (actions: readonly WorkSetAction[], state = initial) => actions.reduce(workSetReducer, state);

const read = (collection: readonly Work[], more: Partial<CollectionReading> = {}): WorkSetAction => ({
  type: 'COLLECTION_READ',
  works: collection.map((work, order): CollectedWork => ({
    work,
    entry: { id: work.id, order },
    tempWork: createTempWorkFromSyncedWork({ work, forProfile: ana, uploader: ana }),
    error: null,
  })),
  editedIds: [],
  isOrderOpen: false,
  ...more,
});
const describeItems = ({ itemsById }: typeof initial) =>
  getSortedWorkItems(itemsById).map((item) => getCurrentWork(item).caption);

const late = { ...dusk, caption: 'Late' };
test.each<{ what: string; here?: readonly WorkSetAction[]; reading: WorkSetAction; gives: string }>([
  { what: 'nothing', reading: read([dawn, noon, dusk]), gives: 'Dawn Noon Dusk' },
  { what: 'all that was changed elsewhere', reading: read([late, dawn]), gives: 'Late Dawn' },
  {
    what: 'no place and no text that are still being stored here',
    here: [{ type: 'ITEMS_REORDERED', itemIds: [2, 1, 3] }],
    reading: read([late, noon, dawn], { editedIds: [3], isOrderOpen: true }),
    gives: 'Noon Dawn Dusk',
  },
  {
    what: 'no photo that is on its way out',
    here: [{ type: 'ITEM_REMOVAL_STARTED', itemId: 1 }],
    reading: read([noon, dusk]),
    gives: 'Dawn Noon Dusk',
  },
])('a set that is read again follows $what', ({ here = [], reading, gives }) => {
  expect(describeItems(play([...here, reading], open())).join(' ')).toBe(gives);
});

test('photos that are as they were keep their identity', () => {
  const before = open();
  const { itemsById } = play([read([{ ...dawn }, { ...noon }, late])], before);
  expect([1, 2, 3].map((id) => itemsById[id] === before.itemsById[id])).toEqual([true, true, false]);
});

test('a photo that was refused is stored with its latest text once nothing speaks against it', () => {
  const refused = open(new Error('Held elsewhere'));
  const { itemsById } = play([read([{ ...dawn, caption: 'Early' }, noon, dusk])], refused);
  expect(itemsById[1]).toMatchObject({ status: 'syncing', tempWork: { caption: 'Early' } });
});
