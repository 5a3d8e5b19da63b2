import type { SubmissionStatus } from '@/domain/submissions/submission';

import { ana, createSession } from '../../../test/members';
import { moss } from '../../../test/orgs';
import { canEditSubmission } from './canEditSubmission';

const booker = {
  ...createSession({ id: 8 }),
  detail: { managedReps: [{ id: 1, managedProfile: moss, title: 'Booker' }] },
};
const viewers = { ana: createSession(), booker, staff: createSession({ id: 9, securityLevel: 35 }) };

test.each<{ viewer: keyof typeof viewers; status: SubmissionStatus; locked?: boolean; may: boolean }>([
  { viewer: 'ana', status: 'unfinished', may: true },
  { viewer: 'ana', status: 'submitted', may: true },
  { viewer: 'ana', status: 'accepted', may: true },
  { viewer: 'ana', status: 'published', may: false },
  { viewer: 'ana', status: 'deleted', may: false },
  { viewer: 'ana', status: 'submitted', locked: true, may: false },
  { viewer: 'booker', status: 'submitted', may: false },
  { viewer: 'staff', status: 'rejected', locked: true, may: true },
])('$viewer, own submission of ana, $status: $may', ({ viewer, status, locked = false, may }) => {
  expect(canEditSubmission(viewers[viewer], { submitter: ana, status, locked })).toBe(may);
});

test('a rep edits what the organisation submits', () => {
  expect(canEditSubmission(booker, { submitter: moss, status: 'submitted', locked: false })).toBe(true);
});
