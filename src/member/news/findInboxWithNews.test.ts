import { createSession } from '../../../test/members';
import { moss } from '../../../test/orgs';
import { findInboxWithNews } from './findInboxWithNews';

const agent = { ...createSession(), detail: { managedReps: [{ managedProfile: moss } as never] } };

test.each([
  { news: {}, slug: undefined },
  { news: { moss: 1, ana: 2 }, slug: undefined }, // the agency's own comes first as it is
  { news: { moss: 0, ana: 2 }, slug: 'ana' },
])('with the new messages $news, the badge leads to $slug', ({ news, slug }) => {
  const counts = Object.entries(news).map(([of, unseenConversationCount]) => [
    of,
    { unseenConversationCount },
  ]);
  expect(findInboxWithNews('messages', agent, Object.fromEntries(counts) as never).slug).toBe(slug);
});
