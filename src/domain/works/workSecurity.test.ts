import type { Session } from '@/core/session/session';

import { ana, createSession } from '../../../test/members';
import type { Work, WorkEditRight } from './work';
import { getWorkSecurityInfoText, shouldShowWorkSecurityInfo } from './workSecurity';

const lockOf = (id: number) => ({ id, overrideCredits: true, profile: { id } }) as WorkEditRight;
const anasCredit = { id: 1, status: 'approved', canEditWork: true, creditedProfile: ana };
const VELA = 80;

function createWork({ isPrivate = false, editRights = [] as readonly WorkEditRight[] }): Work {
  return { isPrivate, editRights, credits: [anasCredit], uploaderProfileId: ana.id } as unknown as Work;
}

test.each([
  { work: {}, text: null, who: 'Ana', isTold: false },
  { work: { isPrivate: true }, text: 'Private', who: 'Ana', isTold: true },
  { work: { editRights: [lockOf(VELA)] }, text: 'Locked', who: 'Ana', isTold: true },
  { work: { editRights: [lockOf(VELA)], isPrivate: true }, text: 'Locked', who: 'Ana', isTold: true },
  { work: { editRights: [lockOf(ana.id)] }, text: 'Locked', who: 'Ana', isTold: false },
  { work: { editRights: [lockOf(VELA)] }, text: 'Locked', who: 'a member who took no part', isTold: false },
  { work: { editRights: [lockOf(VELA)] }, text: 'Locked', who: 'a reviewer', isTold: true },
  { work: { editRights: [lockOf(VELA)] }, text: 'Locked', who: 'a visitor', isTold: false },
])('$who sees "$text" on $work: $isTold', ({ work, text, who, isTold }) => {
  const sessions: Record<string, Session> = {
    Ana: createSession(),
    'a member who took no part': createSession({ id: 99 }),
    'a reviewer': createSession({ id: 99, securityLevel: 40 }),
    'a visitor': {},
  };
  expect(getWorkSecurityInfoText(createWork(work))).toBe(text);
  expect(shouldShowWorkSecurityInfo(sessions[who]!, createWork(work))).toBe(isTold);
});
