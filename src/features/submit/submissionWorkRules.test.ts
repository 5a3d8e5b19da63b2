import type { CallImageRequirement } from '@/domain/calls/submissionCategory';
import type { WorkSecurityFlags } from '@/features/add-work/set/workSet';
import type { PickedFile } from '@/ui/media/pickedFile';

import { ana, createSession } from '../../../test/members';
import { createCredit, createWork } from '../../../test/works';
import { validateTempWorkForSubmission, validateWorkForSubmission } from './submissionWorkRules';

const anyFile = { allowedExtensions: [], imageRequirements: [], strictImageRequirements: false };

function checkFile(
  name: string,
  call: Partial<Parameters<typeof validateTempWorkForSubmission>[1]>,
  size = {},
) {
  const file = { name } as PickedFile;
  const work = { width: 0, height: 0, ...size, _source: { type: 'file', file } as const };
  return validateTempWorkForSubmission(work, { ...anyFile, ...call })?.errorCode ?? null;
}

test.each([
  { name: 'photo.JPEG', takes: ['jpg'], error: null },
  { name: 'scan.tiff', takes: ['png', 'tif'], error: null },
  { name: 'photo.heic', takes: ['jpg'], error: 'invalidExtension' },
  { name: 'jpg', takes: ['jpg'], error: 'invalidExtension' },
  { name: 'photo.heic', takes: [], error: null },
])('$name for a call that takes $takes: $error', ({ name, takes, error }) => {
  expect(checkFile(name, { allowedExtensions: takes })).toBe(error);
});

test.each([
  { size: [4000, 2667], isStrict: true, fits: true },
  { size: [4000, 3000], isStrict: true, fits: true },
  { size: [4000, 3200], isStrict: true, fits: false },
  { size: [4000, 3200], isStrict: false, fits: true },
  { size: [3000, 3200], isStrict: true, fits: false },
  { size: [2900, 2000], isStrict: false, fits: false },
  { size: [2500, 2100], minimum: [2000, 2000], isStrict: true, fits: true },
  { size: [2000, 2500], minimum: [2000, 2000], isStrict: true, fits: true },
  { size: [0, 0], isStrict: true, fits: true }, // not measured yet
])('$size, strict $isStrict, fits: $fits', ({ size, minimum = [3000, 2000], isStrict, fits }) => {
  const [width, height] = size;
  const [minWidthPixels, minHeightPixels] = minimum;
  const requirement = { minWidthPixels, minHeightPixels, maxWidthPixels: 0 } as CallImageRequirement;
  const call = { imageRequirements: [requirement], strictImageRequirements: isStrict };
  expect(checkFile('a.jpg', call, { width, height })).toBe(fits ? null : 'doesNotMeetImageRequirements');
});

const bo = { ...ana, id: 8, slug: 'bo' };
const own = createCredit();
const byBo = { uploaderProfileId: bo.id, credits: [createCredit({ creditedProfile: bo })] };
const security: WorkSecurityFlags = {
  canView: true,
  canEdit: true,
  canChangePublicStatus: true,
  canSubmitExclusive: true,
  canSubmitNonExclusive: true,
  fileInfo: null,
};

test.each([
  { name: 'own work', work: {}, error: null },
  { name: 'deleted own work', work: { deletedDate: 5 }, error: 'deleted' },
  { name: "someone's deleted work", work: { ...byBo, deletedDate: 5 }, error: 'deletedCannotSubmit' },
  { name: "someone's work", work: byBo, error: 'addedByOther' },
  {
    name: 'credit without rights',
    work: { uploaderProfileId: bo.id, credits: [{ ...own, canEditWork: false }] },
    error: 'creditedCannotSubmit',
  },
  {
    name: 'credit given anew after it was removed',
    work: {
      credits: [
        { ...own, deletedDate: 5 },
        { ...own, id: 2 },
      ],
    },
    error: null,
  },
  {
    name: 'public work for an exclusive call',
    work: {},
    exclusive: true,
    error: 'submissionWorkCannotBePublic',
  },
  { name: 'private work for an exclusive call', work: { isPrivate: true }, exclusive: true, error: null },
  {
    name: 'work that others have, for an exclusive call',
    work: { isPrivate: true },
    flags: { canSubmitExclusive: false },
    exclusive: true,
    error: 'submissionExclusivityRequired',
  },
  {
    name: 'work that another magazine holds',
    work: {},
    flags: { canSubmitNonExclusive: false },
    error: 'submissionExclusivityTaken',
  },
])('$name: $error', ({ work, flags, exclusive = false, error }) => {
  const securityInfo = flags ? { ...security, ...flags } : null;
  const call = { exclusivityRequired: exclusive };
  const found = validateWorkForSubmission(createWork(work), securityInfo, ana, createSession(), call);
  expect(found?.errorCode ?? null).toBe(error);
});
