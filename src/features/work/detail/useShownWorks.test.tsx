import { renderHook } from '@testing-library/react';

import { createWork } from '../../../../test/works';
import { useShownWorks } from './useShownWorks';

const [a, b, c, d] = [1, 2, 3, 4].map((id) => createWork({ id })) as [Work, Work, Work, Work];
type Work = ReturnType<typeof createWork>;
type Inputs = Parameters<typeof useShownWorks>[0];

function show(...steps: Partial<Inputs>[]) {
  let inputs: Inputs = {
    initialWork: null,
    isInitialWorkHidden: false,
    focusedWork: null,
    collectionWorks: null,
  };
  const { result, rerender } = renderHook(useShownWorks, { initialProps: inputs });
  for (const step of steps) rerender((inputs = { ...inputs, ...step }));
  return { ids: result.current.works?.map(({ id }) => id) ?? null, isOrphan: result.current.isOrphan };
}

test.each<{ name: string; steps: Partial<Inputs>[]; ids: number[] | null; isOrphan?: boolean }>([
  { name: 'nothing is known', steps: [], ids: null },
  { name: 'the collection comes first', steps: [{ collectionWorks: [a, b] }], ids: null },
  { name: 'the work comes first', steps: [{ initialWork: b }], ids: [2] },
  {
    name: 'the collection holds the work',
    steps: [{ initialWork: b }, { collectionWorks: [a, b, c] }],
    ids: [1, 2, 3],
  },
  {
    name: 'the collection is empty',
    steps: [{ initialWork: b }, { collectionWorks: [] }],
    ids: [2],
    isOrphan: true,
  },
  {
    name: 'the collection holds the work only later',
    steps: [{ initialWork: b }, { collectionWorks: [a, c] }, { collectionWorks: [a, c, b, d] }],
    ids: [2, 1, 3, 4],
    isOrphan: true,
  },
  {
    name: 'the collection, as it is known, still holds a work that it hides',
    steps: [{ initialWork: b, isInitialWorkHidden: true }, { collectionWorks: [a, b, c] }],
    ids: [2, 1, 3],
    isOrphan: true,
  },
  {
    name: 'the collection was loaded anew, without the work in sight',
    steps: [
      { initialWork: a, focusedWork: a },
      { collectionWorks: [a, b, c, d] },
      { focusedWork: d },
      { collectionWorks: [b, a] },
    ],
    ids: [4, 2, 1],
  },
])('$name', ({ steps, ids, isOrphan = false }) => {
  expect(show(...steps)).toEqual({ ids, isOrphan });
});
