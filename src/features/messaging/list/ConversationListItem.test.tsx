import { fireEvent, screen } from '@testing-library/react';

import type { Conversation } from '@/domain/messages/conversation';

import { ana, createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { ConversationListItem } from './ConversationListItem';

const bo = { ...ana, id: 8, slug: 'bo', fullName: 'Bo Lind' };
const session = createSession();
const createTalk = (dateLastSeen: number): Conversation => ({
  id: 5,
  dateStarted: 1000,
  participants: [{ profile: ana, dateLastSeen }, { profile: bo }],
  latestMessage: { id: 1, profileId: bo.id, body: null, dateCreated: 2000 },
});
const Row = ({ lastSeen }: { readonly lastSeen: number }) => (
  <ConversationListItem
    conversation={createTalk(lastSeen)}
    getConversationRoute={() => ({ routeName: 'conversation' })}
    profile={ana}
    selected={false}
    viewerSession={session}
  />
);

test('a file without words is new until it was seen, here or elsewhere', async () => {
  const { rerender } = renderInApp(<Row lastSeen={1500} />, { session });
  await screen.findByText(/Attachments$/);
  screen.getByLabelText('Unread');
  rerender(<Row lastSeen={2500} />);
  expect(screen.queryByLabelText('Unread')).toBeNull();
});

test('what was read stays so when its row scrolls out of sight and back', async () => {
  const { rerender } = renderInApp(<Row lastSeen={1500} />, { session });
  fireEvent.click(await screen.findByRole('link'));
  rerender(null);
  rerender(<Row lastSeen={1500} />); // as the list knows it: only its first page is read again
  screen.getByRole('link');
  expect(screen.queryByLabelText('Unread')).toBeNull();
});
