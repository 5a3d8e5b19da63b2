import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';

import { ana } from '../../../../test/members';
import { createWork } from '../../../../test/works';
import { getUnsentWorkTexts, keepWorkTexts } from './unsentWorkTexts';

test.each([
  { typed: ['Salt', 'Salt and sea'], stored: 'Old', unsent: { caption: 'Salt and sea' } },
  { typed: ['Salt', ''], stored: 'Old', unsent: { caption: '' } },
  { typed: ['Salt', null], stored: 'Old', unsent: { caption: null } },
  { typed: ['Salt', 'Salt and sea'], stored: 'Changed elsewhere', unsent: {} },
])('after $typed, $unsent is still to be sent where "$stored" is stored', ({ typed, stored, unsent }) => {
  vi.spyOn(console, 'warn').mockReturnValue(); // Node has no storage
  setUnsentOwner(ana.id);
  dropAllUnsentOf(ana.id);
  let work = createWork({ caption: 'Old' });
  for (const caption of typed) {
    keepWorkTexts(work, { caption });
    work = { ...work, caption }; // it shows at once
  }
  expect(getUnsentWorkTexts({ ...work, caption: stored })).toEqual(unsent);
});
