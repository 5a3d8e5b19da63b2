import { createWork } from '../../../test/works';
import { getSubmissionWorks } from './submissionWorks';

test.each([
  { deletedAfter: 400, orders: [1, 2, 3] },
  { deletedAfter: -400, orders: [1, 2, 3] },
  { deletedAfter: 5000, orders: [1, 3] },
])('a work removed $deletedAfter ms after the last change of status', ({ deletedAfter, orders }) => {
  const statusDate = 1_700_000_000_000;
  const entries = [3, 1, 2].map((order) => ({
    order,
    work: createWork({ id: order }),
    deletedDate: order === 2 ? statusDate + deletedAfter : null,
  }));
  expect(getSubmissionWorks(entries, statusDate).map(({ id }) => id)).toEqual(orders);
});
