import { fireEvent, screen } from '@testing-library/react';

import { type EditableWorkSet, EditableWorkSetContext } from '@/features/add-work/set/EditableWorkSetContext';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';
import type { InviteShare } from '@/features/network/invite';

import { createInvite } from '../../../../test/invites';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { createCredit, createWork } from '../../../../test/works';
import { SubmitVerifyCreditsSection } from './SubmitVerifyCreditsSection';

const own = createCredit();
const stylist = createCredit({ id: 2, creditedProfile: { id: 20, fullName: 'Ben Ito', securityLevel: 0 } });
const model = createCredit({ id: 3, creditedProfile: { id: 21, fullName: 'Cleo Marsh' } });
const share: InviteShare = { shareType: 'copyLink', dateCreated: Date.now() - 36_000_000 };

test.each([
  { credits: [own, stylist, model], says: /^1 person on your team has not/, button: 'Verify Credits' },
  { credits: [stylist], shares: [share], says: /^1 person on your team still has/, button: 'Send Reminder' },
  { credits: [own, model], says: 'Everybody on your team has verified their credits.', button: null },
  { credits: [own], says: 'No team credits added', button: null },
  { credits: [own, model], status: 'syncing', says: 'No team credits added', button: null },
])('$says', ({ credits, shares = [], status = 'synced', says, button }) => {
  const item = { status, work: createWork({ credits }) } as EditableWorkSetItem;
  const optOut = vi.fn();
  renderInApp(
    <EditableWorkSetContext value={{ workItems: [item] } as Partial<EditableWorkSet> as EditableWorkSet}>
      <SubmitVerifyCreditsSection
        onChangeTeamCreditsOptOut={optOut}
        refreshInvite={vi.fn()}
        submission={createSubmission()}
        teamCreditsOptOut={false}
        teamInvite={createInvite({ shares })}
      />
    </EditableWorkSetContext>,
  );
  expect(screen.getByText(says)).toBeTruthy();
  if (button) expect(screen.getByRole('button', { name: button })).toBeTruthy();
  for (const box of screen.queryAllByRole('checkbox')) {
    fireEvent.click(box);
    expect(optOut).toHaveBeenCalledWith(true);
  }
});
