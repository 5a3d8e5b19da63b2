import type { SubmissionStatus } from '@/domain/submissions/submission';

import { getSubmissionExpectedPublicationDates } from './getSubmissionExpectedPublicationDates';

const march = new Date(2027, 2, 1, 9, 30).getTime();
const endOfMarch = new Date(2027, 2, 31, 9, 30).getTime(); // the clocks change in between
const may = new Date(2027, 4, 1).getTime();
const endOfMay = new Date(2027, 4, 31).getTime();

test.each<{
  status: SubmissionStatus;
  own: number | null;
  call: number | null;
  gives: (number | null)[];
}>([
  { status: 'submitted', own: march, call: null, gives: [march, endOfMarch, null] },
  { status: 'submitted', own: march, call: march, gives: [march, endOfMarch, null] },
  { status: 'submitted', own: march, call: may, gives: [may, endOfMay, march] },
  { status: 'submitted', own: null, call: may, gives: [null, null, null] },
  { status: 'accepted', own: null, call: may, gives: [may, endOfMay, null] },
  { status: 'accepted', own: null, call: null, gives: [null, null, null] },
])('$status, own date $own, call date $call', ({ status, own, call, gives }) => {
  const dates = getSubmissionExpectedPublicationDates({
    status,
    expectedPublicationDate: own,
    category: { expectedPublicationDate: call },
  });
  expect([
    dates.currentExpectedPublicationDateStart,
    dates.currentExpectedPublicationDateEnd,
    dates.originalExpectedPublicationDate,
  ]).toEqual(gives);
});
