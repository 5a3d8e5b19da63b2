import { act, renderHook } from '@testing-library/react';

import { ApiError } from '@/core/api/ApiError';
import { dropAllUnsentOf, setUnsentOwner } from '@/core/storage/unsent';
import { actionFeedbackContextValueRef } from '@/ui/dialogs/showActionFeedback';

import { wait } from '../../../../test/drag';
import type { OutgoingMessage } from './createOutbox';
import { useOutbox } from './useOutbox';

interface Message extends OutgoingMessage {
  readonly text: string;
}

/** A conversation that is opened anew; `answer` is what becomes of a message. */
function openChat(name: string, stored: readonly Message[] = [], answer = () => Promise.resolve()) {
  const owner = {
    recipientName: 'Kai',
    stored,
    send: vi.fn(answer),
    fetchNewest: async () => stored,
    refresh: async () => {},
    isSame: (a: Message, b: Message) => a.text === b.text,
  };
  const { result, unmount } = renderHook(() => useOutbox<Message>(name, owner));
  const read = () => result.current.waiting.map(({ text, sendError }) => (sendError ? `${text}!` : text));
  const write = (message: Message) => act(() => result.current.send(message));
  const retry = () => act(async () => result.current.retry(result.current.waiting[0]!));
  return { read, write, retry, leave: unmount, send: owner.send };
}

test('who leaves before a message fails hears of it', async () => {
  const addItem = vi.fn();
  actionFeedbackContextValueRef.current = { items: [], addItem, removeItem() {}, undo() {} };
  onTestFinished(() => void (actionFeedbackContextValueRef.current = null));
  const chats = [1, 2].map((id) => openChat(`chat/${id}`, [], () => Promise.reject(new Error('refused'))));
  chats.forEach((chat, index) => chat.write({ id: -1, text: `Hello ${index}`, dateCreated: 1 }));
  chats[0]!.leave();
  await act(async () => {});
  expect(addItem).toHaveBeenCalledTimes(1);
  expect(addItem.mock.calls[0]![0]).toMatchObject({ type: 'error', message: /^Your message to Kai was not/ });
});

test('what was on its way when the app ended waits for its writer, in its conversation', async () => {
  vi.useFakeTimers();
  const say = (id: number, text: string): Message => ({ id, text, dateCreated: 10 - id });
  let lose!: (error: Error) => void;
  const isLost = new Promise<void>((_resolve, reject) => {
    lose = reject;
  });
  setUnsentOwner(7);
  const before = openChat('conversation/1', [], () => isLost);
  before.write(say(-1, 'Are you there?'));
  before.write(say(-2, 'It is me'));

  setUnsentOwner(8);
  expect(openChat('conversation/1').read()).toEqual([]);
  lose(new ApiError(undefined, undefined, { url: '' }));
  await wait(0);
  setUnsentOwner(null);
  setUnsentOwner(8);
  expect(openChat('conversation/1').read()).toEqual([]);

  setUnsentOwner(7);
  expect(openChat('conversation/2').read()).toEqual([]);
  const arrived = [say(5, 'Are you there?')];
  const chat = openChat('conversation/1', arrived);
  expect(chat.read()).toEqual(['It is me!']);
  await chat.retry();
  expect(chat.send.mock.calls).toMatchObject([[{ text: 'It is me' }]]);

  chat.write(say(-9, 'Bye'));
  dropAllUnsentOf(7); // they log out
  setUnsentOwner(null);
  setUnsentOwner(7);
  expect(openChat('conversation/1').read()).toEqual([]);
});
