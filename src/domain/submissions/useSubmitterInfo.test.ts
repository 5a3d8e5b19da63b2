import type { LoggedInSession } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';

import { ana, createSession } from '../../../test/members';
import type { Submission } from './submission';
import { getSubmitterInfo } from './useSubmitterInfo';

const org = (slug: string, organizationAccountType: string) =>
  ({ slug, profileType: 'organization', organizationAccountType }) as Profile;
const magazine = org('vela', 'publisher');
const agency = org('north', 'agency');
const brand = org('halden', 'brand');

const actingFor = (...managed: Profile[]): LoggedInSession => ({
  ...createSession(),
  detail: { managedReps: managed.map((managedProfile, id) => ({ id, managedProfile, title: '' })) },
});

test.each([
  { who: 'a member alone', session: createSession(), submitter: 'ana', choice: [] },
  { who: 'an editor', session: actingFor(magazine), submitter: 'ana', choice: [] },
  {
    who: 'who acts for several',
    session: actingFor(magazine, agency, brand),
    submitter: undefined,
    choice: ['ana', 'north', 'halden'],
  },
  {
    who: 'who goes on with what the agency began',
    session: actingFor(agency, brand),
    submission: { submitter: agency } as Submission,
    submitter: 'north',
    choice: [],
  },
])('$who submits as $submitter, or chooses from $choice', ({ session, submission, submitter, choice }) => {
  const info = getSubmitterInfo({ session, submission });
  expect(info.defaultSubmitter?.slug).toBe(submitter);
  expect(info.otherValidSubmitters.map(({ slug }) => slug)).toEqual(choice);
});

test('a visitor can’t submit', () => {
  const session = { profile: null } as never;
  const submission = { submitter: ana } as Submission;
  expect(getSubmitterInfo({ session, submission })).toEqual({
    defaultSubmitter: null,
    otherValidSubmitters: [],
  });
});
