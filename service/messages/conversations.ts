import type { Message } from '@/domain/messages/conversation';

import type { Db } from '../db';
import { blocks } from '../profile/blocks';
import { follows } from '../profile/follows';
import { type Member, members } from '../profile/members';
import { random } from '../random';
import { DIALOGUES } from './dialogues';

export type StoredMessage = Omit<Message, 'sendError' | 'attachmentUploads'>;

export interface StoredConversation {
  readonly id: number;
  readonly memberIds: readonly [number, number];
  readonly dateStarted: number;
  /** The oldest first. */
  readonly messages: StoredMessage[];
  readonly seen: Map<number, number>;
}

const DAY = 86_400_000;
/** Of the people whom somebody is connected with, so many have written to them. */
const TALKATIVE = 0.45;

/** Who writes to whom. */
export class Conversations {
  private readonly byPair = new Map<string, StoredConversation>();
  private readonly byId = new Map<number, StoredConversation>();
  private lastId = 6000;
  private lastMessageId = 80_000_000;

  /** Who was connected when the service started may have written to each other before. */
  constructor(private readonly db: Db) {
    for (const member of db.get(members).all) this.remember(member);
  }

  /** A member's conversations, the latest first. */
  of(member: Member): StoredConversation[] {
    return [...new Set(this.byId.values())]
      .filter(({ memberIds }) => memberIds.includes(member.id))
      .sort((a, b) => getLatestDate(b) - getLatestDate(a));
  }

  get(id: number): StoredConversation | null {
    return this.byId.get(id) ?? null;
  }

  findMessage(id: number): { talk: StoredConversation; message: StoredMessage } | null {
    for (const talk of this.byId.values()) {
      const message = talk.messages.find((one) => one.id === id);
      if (message) return { talk, message };
    }
    return null;
  }

  /** Starts it where there is none yet. */
  between(one: Member, other: Member): StoredConversation {
    return this.byPair.get(getPair(one.id, other.id)) ?? this.start(one.id, other.id, Date.now());
  }

  /** One profile goes on as a part of another. What both wrote with the same person becomes one conversation. */
  handOver(from: number, to: number) {
    const rename = (id: number) => (id === from ? to : id);
    for (const [id, old] of this.byId) {
      if (!old.memberIds.includes(from)) continue;
      const otherId = old.memberIds.find((one) => one !== from) ?? to;
      this.byPair.delete(getPair(from, otherId));
      this.byId.delete(id);
      if (otherId === to) continue; // nobody writes to themselves

      const pair = getPair(to, otherId);
      const talk: StoredConversation = this.byPair.get(pair) ?? {
        ...old,
        memberIds: [to, otherId],
        messages: [],
        seen: new Map(),
      };
      const moved = old.messages.map((message) => ({ ...message, profileId: rename(message.profileId) }));
      talk.messages.push(...moved);
      talk.messages.sort((a, b) => a.dateCreated - b.dateCreated);
      for (const [reader, date] of old.seen) {
        const known = talk.seen.get(rename(reader)) ?? date;
        talk.seen.set(rename(reader), Math.min(known, date)); // better read twice than never
      }
      this.byPair.set(pair, talk);
      this.byId.set(id, talk); // links name it
    }
  }

  countUnseen(member: Member): number {
    return this.of(member).filter((conversation) => isUnseen(conversation, member.id)).length;
  }

  write(
    conversation: StoredConversation,
    profileId: number,
    body: string,
    about: Partial<StoredMessage> = {},
  ): StoredMessage {
    const dateCreated = about.dateCreated ?? Date.now();
    const message = { body, profileId, ...about, dateCreated, id: ++this.lastMessageId };
    conversation.messages.push(message);
    conversation.seen.set(profileId, dateCreated);
    return message;
  }

  /** Lets the two have written so much before: some conversations go on for years. */
  addHistory({ memberIds, messages, dateStarted }: StoredConversation, count: number) {
    const lines = DIALOGUES.flat();
    const r = random('history', count);
    let date = dateStarted;
    const history = Array.from({ length: count }, () => {
      date -= r.between(0.0001, 0.2) * DAY;
      const [profileId, body] = [r.pick(memberIds), r.pick(lines)];
      return { id: ++this.lastMessageId, profileId, body, dateCreated: Math.round(date) };
    });
    messages.unshift(...history.reverse());
  }

  private start(one: number, other: number, dateStarted: number): StoredConversation {
    const conversation: StoredConversation = {
      id: ++this.lastId,
      memberIds: [one, other],
      dateStarted,
      messages: [],
      seen: new Map(),
    };
    this.byPair.set(getPair(one, other), conversation);
    this.byId.set(conversation.id, conversation);
    return conversation;
  }

  private remember({ id }: Member) {
    const { db } = this;
    for (const otherId of db.get(follows).connections(id)) {
      const pair = getPair(id, otherId);
      const r = random('talk', pair);
      if (this.byPair.has(pair) || !r.chance(TALKATIVE) || !db.get(members).byId(otherId)) continue;
      if (db.get(blocks).has(id, otherId) || db.get(blocks).has(otherId, id)) continue;

      const [asking = id, asked = otherId] = r.some([id, otherId], 2);
      const lines = r.pick(DIALOGUES);
      let date = db.startedAt - r.between(0.1, 120) * DAY;
      const conversation = this.start(asking, asked, date);
      lines.forEach((line, index) => {
        this.write(conversation, index % 2 ? asked : asking, line, { dateCreated: Math.round(date) });
        date = Math.min(db.startedAt - 60_000, date + r.between(0.001, 0.2) * DAY);
      });
      // Whoever got the last word has mostly read it.
      const reader = lines.length % 2 ? asked : asking;
      if (r.chance(0.6)) conversation.seen.set(reader, db.startedAt);
    }
  }
}

const getLatestDate = ({ messages, dateStarted }: StoredConversation): number =>
  messages.at(-1)?.dateCreated ?? dateStarted;

function isUnseen({ messages, seen }: StoredConversation, memberId: number): boolean {
  const latest = messages.at(-1);
  return !!latest && latest.profileId !== memberId && (seen.get(memberId) ?? 0) < latest.dateCreated;
}

const getPair = (one: number, other: number) => `${Math.min(one, other)}/${Math.max(one, other)}`;

export const conversations = (db: Db) => new Conversations(db);
