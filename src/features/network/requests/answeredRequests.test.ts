import { markRequest, startRequestRows } from './answeredRequests';

const ids = [1, 2, 3, 4, 5, 6];
const answer = (rows: ReturnType<typeof startRequestRows>, id: number, isAnswered = true) =>
  markRequest(rows, { id, isAnswered }, ids);

test('an answer stays in view until the next one is given', () => {
  let rows = startRequestRows(ids, new Set([2]));
  expect(rows.visible).toEqual([1, 3, 4]);
  rows = answer(rows, 3);
  expect(rows.visible).toEqual([1, 3, 4]);
  rows = answer(answer(rows, 3, false), 3); // thought better of it, twice
  expect(rows.visible).toEqual([1, 3, 4]);
  rows = answer(rows, 1);
  expect(rows.visible).toEqual([1, 5, 4]);
  rows = answer(answer(rows, 5), 4);
  expect(rows.visible).toEqual([6, 5, 4]); // nobody is left for the others
  expect(rows.answeredHere.size).toBe(4);
});
