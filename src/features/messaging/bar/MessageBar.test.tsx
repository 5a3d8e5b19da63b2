import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';

import type { SignedUploadUrl } from '@/core/api/ApiClient';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';
import * as picker from '@/platform/picker';

import { wait } from '../../../../test/drag';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { renderInApp } from '../../../../test/renderInApp';
import { MessageBar } from './MessageBar';

vi.mock('@/platform/picker');

beforeEach(() => {
  dropAllUnsentOf(ana.id);
  setUnsentOwner(null);
});

const getInput = () => screen.getByRole<HTMLTextAreaElement>('textbox');
const type = (text: string) => fireEvent.change(getInput(), { target: { value: text } });
const querySend = () => screen.queryByRole('button', { name: 'Send' });

async function showBar(props: Partial<ComponentProps<typeof MessageBar>> = {}, member = ana) {
  vi.useFakeTimers();
  const apiClient = new PretendApi();
  const uploads: { resolve: (target: SignedUploadUrl) => void; reject: (error: Error) => void }[] = [];
  vi.spyOn(apiClient, 'signedUpload').mockImplementation(() => ({
    abort: vi.fn(),
    response: new Promise((resolve, reject) => {
      uploads.push({ resolve, reject });
    }),
  }));
  const onSend = vi.fn<ComponentProps<typeof MessageBar>['onSend']>();
  const getBar = (changes = {}) => (
    <MessageBar
      conversationKey="conversation/1"
      messagesReady
      onSend={onSend}
      profile={ana}
      {...props}
      {...changes}
    />
  );
  const { unmount, rerender } = renderInApp(getBar(), { apiClient, session: createSession(member) });
  const change = (changes: Partial<ComponentProps<typeof MessageBar>>) => rerender(getBar(changes));
  await wait(0);
  const attach = async (name: string) => {
    vi.mocked(picker.readBlob).mockResolvedValue(new Blob(['x']));
    vi.mocked(picker.pickFiles).mockResolvedValue([
      { name, uri: `file:///${name}`, mimeType: 'application/pdf' },
    ]);
    fireEvent.click(screen.getByRole('button', { name: 'Attach a file' }));
    await wait(500);
    fireEvent.click(screen.getByText('Choose from Files'));
    await wait(500);
  };
  return { onSend, unmount, change, attach, getUpload: (index = 0) => uploads[index]! };
}

test('an unsent text waits for its member, in its conversation', async () => {
  const first = await showBar();
  type('Hello');
  first.unmount();

  const other = await showBar({ conversationKey: 'conversation/2', initialMessageText: 'About the job' });
  expect(getInput().value).toBe('About the job');
  other.unmount();
  const stranger = await showBar({}, { ...ana, id: 8, slug: 'ben' });
  expect(getInput().value).toBe('');
  stranger.unmount();

  const { onSend } = await showBar({ initialMessageText: 'About the job' });
  expect(getInput().value).toBe('Hello');
  fireEvent.click(querySend()!);
  fireEvent.click(querySend()!);
  await wait(0);
  expect(onSend.mock.calls).toEqual([['Hello', []]]);
  expect([getInput().value, querySend()]).toEqual(['', null]);

  type('  ');
  expect(querySend()).toBeNull();
});

test('a message waits for its file, with the words that come meanwhile', async () => {
  const { onSend, attach, getUpload } = await showBar({ allowAttachments: true });
  await attach('Contract.pdf');
  fireEvent.click(querySend()!);
  type('Here it is');
  expect(onSend).not.toHaveBeenCalled();

  await act(async () => getUpload().resolve({ uuid: 'u1', extension: 'pdf', url: 'https://x.test' }));
  const upload = { uuid: 'u1', extension: 'pdf', originalFileName: 'Contract.pdf' };
  expect(onSend.mock.calls).toEqual([['Here it is', [upload]]]);
  expect(screen.queryByLabelText('Contract.pdf')).toBeNull();
});

test('a file that is taken out while others are on their way stays behind', async () => {
  const { onSend, attach, getUpload } = await showBar({ allowAttachments: true });
  await attach('Salaries.pdf');
  await attach('Contract.pdf');
  const finish = (index: number) =>
    act(async () => getUpload(index).resolve({ uuid: `u${index}`, extension: 'pdf', url: 'https://x.test' }));
  await finish(0);
  fireEvent.click(querySend()!);
  fireEvent.click(screen.getByRole('button', { name: 'Remove attachment: Salaries.pdf' }));
  await finish(1);
  const upload = { uuid: 'u1', extension: 'pdf', originalFileName: 'Contract.pdf' };
  expect(onSend.mock.calls).toEqual([['', [upload]]]);
});

test('a message that waits for its file goes once, also when its member leaves and comes back', async () => {
  const { onSend, unmount, attach, getUpload } = await showBar({ allowAttachments: true });
  await attach('Contract.pdf');
  type('Here it is');
  fireEvent.click(querySend()!);
  unmount();
  const back = await showBar({ allowAttachments: true });
  fireEvent.click(querySend()!);
  await act(async () => getUpload().resolve({ uuid: 'u1', extension: 'pdf', url: 'https://x.test' }));
  await wait(0);
  expect([...onSend.mock.calls, ...back.onSend.mock.calls]).toHaveLength(1);
  expect(getInput().value).toBe('');
});

test('a bar that closes keeps what was begun, also while its file is on its way', async () => {
  const { onSend, attach, change, getUpload } = await showBar({ allowAttachments: true });
  await attach('Contract.pdf');
  type('Here it is');
  fireEvent.click(querySend()!);
  change({ editable: false });
  await act(async () => getUpload().resolve({ uuid: 'u1', extension: 'pdf', url: 'https://x.test' }));
  expect([onSend.mock.calls, getInput().value, querySend()]).toEqual([[], 'Here it is', null]);
});

test('files that did not make it are sent again with the message, which waits until all are there or taken out', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { onSend, attach, getUpload } = await showBar({ allowAttachments: true });
  await attach('Contract.pdf');
  await attach('Rates.pdf');
  type('Here it is');
  const lose = (index: number) => act(async () => getUpload(index).reject(new Error('offline')));
  await lose(0);
  await lose(1);

  fireEvent.click(querySend()!);
  await lose(2);
  await act(async () => getUpload(3).resolve({ uuid: 'u3', extension: 'pdf', url: 'https://x.test' }));
  await wait(500);
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect([onSend.mock.calls.length, getInput().value]).toEqual([0, 'Here it is']);

  fireEvent.click(screen.getByLabelText('Contract.pdf'));
  fireEvent.click(querySend()!);
  await wait(0);
  const upload = { uuid: 'u3', extension: 'pdf', originalFileName: 'Rates.pdf' };
  expect(onSend.mock.calls).toEqual([['Here it is', [upload]]]);
});

test('a text that the owner could not take comes back, before what was written since', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  let refuse!: (error: Error) => void;
  const onSend = () =>
    new Promise((_resolve, reject) => {
      refuse = reject;
    });
  await showBar({ onSend });
  type('First');
  fireEvent.click(querySend()!);
  await wait(0);
  type('Second');
  refuse(new Error('no'));
  await wait(0);
  expect(getInput().value).toBe('First\nSecond');
});

test('the keyboard waits until the member may write', async () => {
  const { change } = await showBar({ autoFocus: true, editable: false });
  await wait(500);
  expect(document.activeElement).not.toBe(getInput());
  change({ editable: true });
  await wait(500);
  expect(document.activeElement).toBe(getInput());
});
