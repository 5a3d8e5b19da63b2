import type { AddSubmissionWorkErrorCode } from '@/domain/submissions/AddSubmissionWorkError';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';

import { createCall } from '../../../../../test/orgs';
import { createWork } from '../../../../../test/works';
import { getSubmissionWorkProblem } from './getSubmissionWorkProblem';

const file = { type: 'file', file: { name: 'Scan.PSD' } };
const picked = { tempWork: { width: 800, height: 600, _source: file } } as EditableWorkSetItem;
const stored = { ...picked, work: createWork({ width: 900, height: 700 }) } as EditableWorkSetItem;
const square = { tempWork: { width: 4000, height: 4000, _source: file } } as EditableWorkSetItem;
const fromDrive = { tempWork: { _source: { type: 'drive' } } } as EditableWorkSetItem;
const size = {
  id: 1,
  displayUnits: 'px',
  pixelsPerInch: null,
  minWidthPixels: 2000,
  maxWidthPixels: null,
  minHeightPixels: 3000,
  maxHeightPixels: null,
} as const;

test.each<{
  code: AddSubmissionWorkErrorCode;
  item: EditableWorkSetItem;
  call?: Parameters<typeof createCall>[0];
  says: string;
  showSupport?: boolean;
}>([
  {
    code: 'doesNotMeetImageRequirements',
    item: picked,
    call: { imageRequirements: [size] },
    says: '800×600',
  },
  {
    code: 'doesNotMeetImageRequirements',
    item: stored,
    call: { imageRequirements: [size] },
    says: '2000×3000',
  },
  {
    code: 'doesNotMeetImageRequirements',
    item: square,
    call: { imageRequirements: [size], strictImageRequirements: true },
    says: 'the proportions of 2000×3000',
  },
  { code: 'doesNotMeetImageRequirements', item: stored, says: 'can’t use a photo of 900×700' },
  { code: 'invalidExtension', item: picked, call: { allowedExtensions: ['jpg', 'mp4'] }, says: 'type psd.' },
  { code: 'invalidExtension', item: fromDrive, says: 'type unknown.' },
  {
    code: 'invalidExtension',
    item: picked,
    call: { allowedExtensions: ['mp4'] },
    says: 'doesn’t take files',
  },
  { code: 'submissionWorkCannotBePublic', item: stored, says: 'this one is public' },
  { code: 'creditedCannotSubmit', item: stored, says: 'may not submit', showSupport: true },
  { code: 'addSubmissionWorkFailure', item: stored, says: 'couldn’t add', showSupport: true },
])('$code says "$says"', ({ code, item, call, says, showSupport = false }) => {
  const problem = getSubmissionWorkProblem(code, item, createCall(call));
  expect(problem.message).toContain(says);
  expect(problem.showSupport).toBe(showSupport);
});
