import { screen } from '@testing-library/react';

import type { LoggedInSession } from '@/core/session/session';

import { createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { useNotableCompletion } from './useNotableCompletion';

const MAIL = 'POST /email/send-support-email';

function Checklist({ session }: { readonly session: LoggedInSession }) {
  const { isCelebrating, endCelebration } = useNotableCompletion(session);
  return isCelebrating ? <button onClick={endCelebration}>Done!</button> : null;
}

test.each([
  { wasDone: false, notableStatus: 'eligible', mails: 1 },
  { wasDone: false, notableStatus: 'readyForReview', mails: 0 },
  { wasDone: true, notableStatus: 'eligible', mails: 0 },
])(
  'done before: $wasDone, $notableStatus: the member reads it once, our team gets $mails mails',
  async ({ wasDone, notableStatus, mails }) => {
    const apiClient = new PretendApi().on(MAIL, new Error('offline'));
    const draw = (isDone: boolean) => {
      const { profile, account } = createSession({
        headshotUuid: isDone ? 'face' : null,
        fullName: 'Ana\nPrado',
      });
      const session = {
        profile,
        detail: { publicWorkCount: 4 },
        account: { ...account, instagramAuthorized: true, notableStatus },
      };
      return <Checklist session={session} />;
    };
    const { rerender } = renderInApp(draw(wasDone), { apiClient, route: { name: 'notable-checklist' } });
    expect(screen.queryByText('Done!') !== null).toBe(wasDone);

    rerender(draw(true));
    screen.getByText('Done!').click();
    rerender(draw(false));
    rerender(draw(true));
    expect(screen.queryByText('Done!')).toBeNull();
    expect(apiClient.received(MAIL)).toHaveLength(mails);
    if (mails) {
      const subject = 'Notable Checklist Completed: Ana Prado - 7';
      expect(apiClient.received(MAIL)).toMatchObject([{ subject }]);
    }
  },
);
