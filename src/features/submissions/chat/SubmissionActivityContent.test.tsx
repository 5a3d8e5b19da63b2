import { fireEvent, screen } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import type { Submission, SubmissionActivity } from '@/domain/submissions/submission';
import type { TeamInvite } from '@/domain/submissions/useSubmissionTeamInviteFetcher';
import * as clipboard from '@/platform/clipboard';

import { wait } from '../../../../test/drag';
import { createInvite } from '../../../../test/invites';
import { ana } from '../../../../test/members';
import { createCall, vela } from '../../../../test/orgs';
import { createDelayedAnswer, PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { createSubmission } from '../../../../test/submissions';
import { createCredit, createWork } from '../../../../test/works';
import { SubmissionActivityContent } from './SubmissionActivityContent';
import { createTempMessageItem } from './submissionChatItem';
import { useSubmissionActivityFetcher } from './useSubmissionActivityFetcher';

const ACTIVITY = 'GET /v2/submissions/77/activity';
const SEND = 'POST /v2/submissions/77/send-message';
const RETRY = 'Your message was not sent. Tap to try again.';
const offline = new ApiError(undefined, undefined, { url: '' });

const said = (id: number, text: string, profile = ana): SubmissionActivity => ({
  ...createTempMessageItem(profile, text),
  id,
  dateCreated: Date.now() - 1000 + id,
});

const refreshDetail = vi.fn(async () => {});

interface ChatProps {
  readonly submission: Submission;
  readonly onDelete: () => void;
  readonly teamInvite?: TeamInvite;
}

function Chat({ submission, onDelete, ...props }: ChatProps) {
  const fetcher = useSubmissionActivityFetcher(submission.id);
  return (
    <SubmissionActivityContent
      {...fetcher}
      detailShowing
      onDelete={onDelete}
      profile={ana}
      refreshDetail={refreshDetail}
      refreshInvite={vi.fn()}
      submission={submission}
      teamInvite={'teamInvite' in props ? props.teamInvite : createInvite()}
    />
  );
}

async function openChat(apiClient: PretendApi, submission: Partial<Submission> = {}) {
  vi.useFakeTimers();
  const onDelete = vi.fn();
  const sent = { status: 'submitted', dateSubmitted: 1000, ...submission } as const;
  const view = renderInApp(<Chat onDelete={onDelete} submission={createSubmission(sent)} />, { apiClient });
  await wait(100);
  return { ...view, onDelete };
}

async function write(text: string) {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  fireEvent.click(screen.getByRole('button', { name: 'Send' }));
  await wait(100);
}

test('what is recommended comes in with the chat, or not at all', async () => {
  vi.useFakeTimers();
  const received = { id: 1, type: 'sent_notification', dateCreated: 1000, profile: vela } as const;
  const notice = { ...received, data: { notificationType: 'received', body: 'Thank you' } };
  const apiClient = new PretendApi().on(ACTIVITY, { submissionActivity: [notice] });
  const credits = [createCredit({ creditedProfile: { id: 20, securityLevel: 0 } })];
  const entry = {
    id: 1,
    order: 0,
    exclusivityTaken: false,
    deletedDate: null,
    work: createWork({ credits }),
  };
  const submission = createSubmission({ status: 'submitted', dateSubmitted: 1000, workEntries: [entry] });
  const show = (teamInvite: TeamInvite) => (
    <Chat onDelete={vi.fn()} submission={submission} teamInvite={teamInvite} />
  );
  const texts = ['Thank you', 'Verify Credits'];
  const read = () => texts.filter((text) => screen.queryByText(text));

  const early = renderInApp(show(undefined), { apiClient });
  await wait(500);
  expect(read()).toEqual([]);
  early.rerender(show(createInvite()));
  await wait(100);
  expect(read()).toEqual(texts);
  early.unmount();

  const late = renderInApp(show(undefined), { apiClient });
  await wait(2000);
  late.rerender(show(createInvite()));
  await wait(100);
  expect(read()).toEqual(['Thank you']);
});

test('a message that the network lost waits in the chat, and is sent once', async () => {
  const stored = [said(1, 'Which size?', vela)];
  const apiClient = new PretendApi().on(ACTIVITY, () => ({ submissionActivity: [...stored].reverse() }));
  apiClient.on(SEND, offline);
  const { unmount } = await openChat(apiClient);
  await write(' 24 inches ');
  expect(screen.getByText(RETRY)).toBeTruthy();
  unmount();

  await openChat(apiClient);
  expect(screen.getByText('24 inches')).toBeTruthy();
  apiClient.on(SEND, async () => {
    stored.push(said(2, '24 inches'));
    return {};
  });
  fireEvent.click(screen.getByText(RETRY));
  await wait(100);
  expect(screen.queryByText(RETRY)).toBeNull();
  expect(screen.getAllByText('24 inches')).toHaveLength(1);
  expect(apiClient.received(SEND)).toHaveLength(2);
  expect(apiClient.received(SEND)[1]).toEqual({ senderSlug: 'ana', body: '24 inches' });
});

test('messages written in a row arrive in that order', async () => {
  const { answer, resolve } = createDelayedAnswer();
  const apiClient = new PretendApi().on(ACTIVITY, { submissionActivity: [said(1, 'Hello', vela)] });
  apiClient.on(SEND, answer);
  await openChat(apiClient);
  await write('24 inches');
  await write('and 16 wide');
  expect(apiClient.received(SEND)).toMatchObject([{ body: '24 inches' }]);
  resolve({});
  await wait(100);
  expect(apiClient.received(SEND)).toMatchObject([{ body: '24 inches' }, { body: 'and 16 wide' }]);
});

test('a message can be copied with its author’s name', async () => {
  const apiClient = new PretendApi().on(ACTIVITY, { submissionActivity: [said(1, 'Which size?', vela)] });
  const copyText = vi.spyOn(clipboard, 'copyText').mockResolvedValue(true);
  await openChat(apiClient);
  fireEvent.click(screen.getByText('Which size?'));
  await wait(500);
  fireEvent.click(screen.getByText('Copy'));
  await wait(500);
  expect(copyText).toHaveBeenCalledWith('Vela: Which size?');
});

test('a submission that is not sent leads back to its editor, unless the call has closed', async () => {
  const apiClient = new PretendApi().on(ACTIVITY, { submissionActivity: [] });
  const unfinished = { status: 'unfinished', dateSubmitted: null } as const;
  const open = await openChat(apiClient, unfinished);
  expect(screen.getByRole('button', { name: 'Resume' })).toBeTruthy();
  expect(screen.queryByRole('textbox')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Delete' }));
  expect(open.onDelete).toHaveBeenCalled();
  open.unmount();

  await openChat(apiClient, { ...unfinished, category: createCall({ closeDate: 1000 }) });
  expect(screen.getByText('This call for work has closed')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Resume' })).toBeNull();
});

test('a publisher who takes no more messages has the submission read again', async () => {
  const apiClient = new PretendApi().on(ACTIVITY, { submissionActivity: [said(1, 'Which size?', vela)] });
  apiClient.on(SEND, new ApiError(new Response(), { status: 'userError' }, { url: '' }));
  await openChat(apiClient);
  refreshDetail.mockClear();
  await write('24 inches');
  expect(screen.getByText(RETRY)).toBeTruthy();
  expect(refreshDetail).toHaveBeenCalledOnce();
});
