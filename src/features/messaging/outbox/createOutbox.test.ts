import { ApiError } from '@/core/api/ApiError';

import { createOutbox, getWaitingMessages, type OutgoingMessage } from './createOutbox';

interface Message extends OutgoingMessage {
  readonly text: string;
}

const offline = new ApiError(undefined, undefined, { url: '' });
const refused = new ApiError(undefined, { status: 'userError', payload: [] }, { url: '' });
/** The service had others before. */
const FIRST_ID = 50;
const isSame = (a: Message, b: Message) => a.text === b.text;
const say = (id: number, text: string): Message => ({ id, text, dateCreated: Math.abs(id) });
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** A conversation whose network can lose a message on its way there, or the answer on its way back. */
function openChat(texts: readonly string[] = []) {
  const service: Message[] = texts.map((text, index) => say(FIRST_ID + index, text));
  const chat = { network: 'good' as 'good' | 'noWayThere' | 'noWayBack' | 'refusal', posts: 0 };
  const load = () => {
    if (chat.network === 'noWayThere') throw offline;
    return [...service].reverse();
  };
  const show = (stored: readonly Message[]) => outbox.setOwner({ ...owner, stored });
  const owner = {
    stored: load() as readonly Message[],
    isSame,
    fetchNewest: async () => load(),
    refresh: async () => {
      owner.stored = load();
      show(owner.stored);
      outbox.settle();
    },
    send: async ({ text }: Message) => {
      if (chat.network === 'noWayThere') throw offline;
      if (chat.network === 'refusal') throw refused;
      chat.posts += 1;
      service.push(say(FIRST_ID + service.length, text));
      if (chat.network === 'noWayBack') throw offline;
    },
  };
  const outbox = createOutbox<Message>(owner);
  const getShown = () => [
    ...getWaitingMessages(outbox.getEntries(), owner).map(({ text, sendError }) =>
      sendError ? `${text}!` : `${text}…`,
    ),
    ...owner.stored.map(({ text }) => text),
  ];
  return { chat, outbox, owner, getShown };
}

test('a message shows at once and gives way to its stored copy', async () => {
  const { outbox, getShown } = openChat(['Hello']);
  outbox.add(say(-1, 'Thanks'));
  expect(getShown()).toEqual(['Thanks…', 'Hello']);
  await settled();
  expect(getShown()).toEqual(['Thanks', 'Hello']);
  expect(outbox.getEntries()).toEqual([]);
});

test.each(['noWayThere', 'noWayBack', 'refusal'] as const)(
  'a message that failed (%s) stays, and arrives once when it is sent again',
  async (network) => {
    const { chat, outbox, getShown } = openChat(['Thanks']);
    chat.network = network;
    outbox.add(say(-1, 'Thanks'));
    await settled();
    expect(getShown()).toEqual(['Thanks!', 'Thanks']);

    chat.network = 'good';
    const [entry] = outbox.getEntries();
    outbox.retry(entry!.message);
    outbox.retry(entry!.message);
    await settled();
    expect(getShown()).toEqual(['Thanks', 'Thanks']);
    expect(chat.posts).toBe(1);
  },
);

test('a lost message that turns up by itself is not offered again', async () => {
  const { chat, outbox, owner, getShown } = openChat();
  chat.network = 'noWayBack';
  outbox.add(say(-1, 'Thanks'));
  await settled();
  expect(getShown()).toEqual(['Thanks!']);
  await owner.refresh();
  expect(getShown()).toEqual(['Thanks']);
  expect(outbox.getEntries()).toEqual([]);
});

test('the same words of long ago, loaded later, are not the message that got lost', async () => {
  const { chat, outbox, owner, getShown } = openChat(['Hello']);
  chat.network = 'noWayThere';
  outbox.add(say(-1, 'Thanks'));
  await settled();
  owner.stored = [...owner.stored, say(3, 'Thanks')];
  outbox.setOwner(owner);
  outbox.settle();
  expect(getShown()).toEqual(['Thanks!', 'Hello', 'Thanks']);
});

test('the same words twice are two messages, also when only one arrived', async () => {
  const { chat, outbox, owner, getShown } = openChat();
  chat.network = 'noWayThere';
  outbox.add(say(-1, 'Yes'));
  await settled();
  chat.network = 'good';
  outbox.add(say(-2, 'Yes'));
  await settled();
  expect(getShown()).toHaveLength(2);
  outbox.retry(outbox.getEntries()[0]!.message);
  await settled();
  await owner.refresh();
  expect(getShown()).toEqual(['Yes', 'Yes']);
  expect(chat.posts).toBe(2);
});
