/*
 * Runs ConversationContent with the real `useMessages` against a pretend API that answers by
 * route. Each test registers what the messages route answers, then `openChat` adds the other
 * routes, draws the chat and waits for the first loads. Registering a route again replaces its
 * answer, which is how a test lets a retry succeed after a failure.
 */
import { fireEvent, screen } from '@testing-library/react';

import { PendingLevel } from '@/core/vocabulary/enums';
import type { Message } from '@/domain/messages/conversation';
import type { Profile } from '@/domain/profile/profile';
import * as jobHistory from '@/features/jobs/history/useCombinedJobContractChangeLogEntryProps';

import { wait } from '../../../../test/drag';
import { createJobPost } from '../../../../test/jobPosts';
import { ana, createSession } from '../../../../test/members';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { ConversationContent } from './ConversationContent';
import { useMessages } from './useMessages';

const kai = { ...ana, id: 8, slug: 'kai', fullName: 'Kai Moreau' };
const IN_NETWORK = 'GET /v2/profiles/ana/conversations/is-in-network/kai';
const MESSAGES = 'GET /v2/profiles/ana/conversations/5/messages';
/**
 * Its id is the 5 in the `MESSAGES` route; the two must change together.
 */
const conversation = { id: 5, participants: [{ profile: ana }, { profile: kai }], dateStarted: 1000 };

/**
 * Written by Ana, and dated just after the conversation started: id 1 gives 1001.
 */
const say = (id: number, body: string): Message => ({ id, body, profileId: ana.id, dateCreated: 1000 + id });

interface ChatProps {
  readonly jobPostSlug?: string | null;
  readonly other?: Profile;
  readonly sender?: Profile;
  readonly viewer?: Partial<Profile>;
}

/**
 * Loads the messages outside the content, as its owner must, and always under Ana's slug; `sender`
 * changes only the profile handed on.
 */
function Chat({ jobPostSlug = null, other = kai, sender = ana, viewer }: ChatProps) {
  const messages = useMessages({ slug: ana.slug, conversationId: conversation.id });
  return (
    <ConversationContent
      autoFocus={false}
      conversation={conversation}
      initialMessageText={null}
      messages={messages}
      otherProfile={other}
      profile={sender}
      profileDetail={null}
      relatedContentId={null}
      reload={{ error: null, refresh: async () => {} }}
      relatedContentSlug={jobPostSlug}
      relatedContentType={jobPostSlug ? 'jobPost' : null}
      showRelatedContentActivity
      showRelatedContentHeader
      viewerSession={createSession(viewer)}
    />
  );
}

const YES = { boolean: [{ boolean: true }] };

/**
 * `mayWrite` is the answer to whether Ana may write to Kai: a body, an Error for a failed request,
 * or a function that works the answer out when asked. The messages route isn't set here, so the
 * caller has to do it first.
 */
async function openChat(
  apiClient: PretendApi,
  props: ChatProps = {},
  mayWrite: Parameters<PretendApi['on']>[1] = YES,
) {
  // Comes before the drawing, so that timers started by the first render already run on the fake
  // clock.
  vi.useFakeTimers();
  apiClient
    .on(IN_NETWORK, mayWrite)
    .on('GET /v2/profiles/kai', { profile: [{ ...kai, detail: {} }] })
    .on('GET /v2/profiles/ana/contracts/kai', { jobContractAndPost: [] })
    .on('GET /v2/profiles/kai/contracts/ana', { jobContractAndPost: [] });
  renderInApp(<Chat {...props} />, { apiClient });
  await wait(1000);
}

test('our team reads along, and can’t write in a member’s name', async () => {
  const apiClient = new PretendApi().on(MESSAGES, { message: [say(1, 'Hello Kai')] });
  // The viewer is neither of the two participants, so the text is readable while the input is
  // locked.
  await openChat(apiClient, { viewer: { id: 90, slug: 'noor', securityLevel: 50 } });
  screen.getByText('Hello Kai');
  expect(screen.getByRole('textbox')).toHaveProperty('readOnly', true);
});

test('the first message stays in sight while the conversation loads again', async () => {
  const apiClient = new PretendApi().on(MESSAGES, { message: [] });
  await openChat(apiClient);
  const { answer, resolve } = createDelayedAnswer();
  // The post succeeds at once but the reload hangs, so what is seen next can't come from the
  // loaded list.
  apiClient.on('POST /v2/profiles/kai/message', {}).on(MESSAGES, answer);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Hello Kai' } });
  fireEvent.click(screen.getByRole('button', { name: 'Send' }));
  await wait(1000);
  expect(screen.getByText('Hello Kai')).toBeTruthy();
  resolve({ message: [say(1, 'Hello Kai')] });
  await wait(1000);
  // Exactly one: the copy shown after sending must give way to the loaded message and not stand
  // beside it.
  expect(screen.getAllByText('Hello Kai')).toHaveLength(1);
});

test('messages that could not be loaded can be asked for again', async () => {
  const apiClient = new PretendApi().on(MESSAGES, new Error('Broken'));
  await openChat(apiClient);
  // A failed load must not pass for an empty chat.
  expect(screen.queryByText('No messages yet')).toBeNull();
  apiClient.on(MESSAGES, { message: [say(1, 'Hello Kai')] });
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await wait(1000);
  expect(screen.getByText('Hello Kai')).toBeTruthy();
});

test('nobody says that a chat is empty before its job is known', async () => {
  const { answer, reject } = createDelayedAnswer();
  // The messages are known to be empty from the start; only the job post is held back.
  const apiClient = new PretendApi().on(MESSAGES, { message: [] }).on('GET /v2/job-posts/lookbook', answer);
  await openChat(apiClient, { jobPostSlug: 'lookbook' });
  expect(screen.queryByText('No messages yet')).toBeNull();
  // A failure settles the matter too: the chat may then be called empty although the job never
  // came.
  reject(new Error('Broken'));
  await wait(1000);
  expect(screen.getByText('No messages yet')).toBeTruthy();
});

test.each([
  { other: { ...kai, blockStatus: 'blockedByViewer' as const }, note: 'You blocked them' },
  { other: { ...kai, blockStatus: 'blockedByOther' as const }, note: 'You are blocked' },
  { other: { ...kai, deletedDate: 2000 }, note: 'This member is no longer on Pelgra' },
])('a chat in which nobody can write says why: $note', async ({ other, note }) => {
  // The permission route still answers yes here, so the lock comes from the other member's profile
  // alone.
  await openChat(new PretendApi().on(MESSAGES, { message: [say(1, 'Hello Kai')] }), { other });
  expect(screen.getByText(note)).toBeTruthy();
  expect(screen.getByRole('textbox')).toHaveProperty('readOnly', true);
});

test('before the first word to somebody who has left there is nothing to ask for again', async () => {
  const other = { ...kai, deletedDate: 2000 };
  // The permission request fails as in the next test, but since the member is gone the note takes
  // the place of the retry button.
  await openChat(new PretendApi().on(MESSAGES, { message: [] }), { other }, new Error('Not found'));
  expect(screen.getByText('This member is no longer on Pelgra')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});

test('who could not be told whether they may write asks again', async () => {
  const apiClient = new PretendApi().on(MESSAGES, { message: [say(1, 'Hello Kai')] });
  await openChat(apiClient, {}, new Error('Broken'));
  // Without an answer the input stays locked; only a yes after the retry opens it.
  expect(screen.getByRole('textbox')).toHaveProperty('readOnly', true);
  apiClient.on(IN_NETWORK, YES);
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  await wait(1000);
  expect(screen.getByRole('textbox')).toHaveProperty('readOnly', false);
});

test('a new member who has applied may write to the client, also from the inbox, which names no job', async () => {
  // Only the compiler, which tests do without, keeps its list the same between drawings.
  vi.spyOn(jobHistory, 'useCombinedJobContractChangeLogEntryProps').mockReturnValue([[], async () => {}]);
  const post = createJobPost({ status: 'open', posterProfile: kai });
  const contract = { id: 4, status: 'proposed_by_applicant', applicantProfileId: ana.id, changeLogs: [] };
  // The chat gets no job slug in this test, so contract 4 can be known only through this data,
  // which comes along with the messages.
  const relatedContentData = [{ contentType: 'jobContract', id: 4, data: { contract, post } }];
  const apiClient = new PretendApi()
    .on(MESSAGES, { message: [say(1, 'I applied')] }, { relatedContentData })
    .on('GET /v2/job-posts/roof', { jobPost: [post] })
    .on('GET /v2/job-contracts/4', { jobContract: [contract] });
  // Looks at the latest permission request alone, since an earlier one may have gone out before
  // the messages named the contract. The id is compared as the text '4'.
  const isAboutTheirJob = () => apiClient.asked(IN_NETWORK).at(-1)?.relatedContentId === '4';
  // Being a function, the answer is worked out per request: no while the contract isn't named, yes
  // once it is. The input opens only if the chat asks again with the contract's id.
  await openChat(apiClient, { sender: { ...ana, securityLevel: PendingLevel } }, () => ({
    boolean: [{ boolean: isAboutTheirJob() }],
  }));
  expect(screen.getByRole('textbox')).toHaveProperty('readOnly', false);
});
