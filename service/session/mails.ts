import { randomUUID } from 'node:crypto';

import type { Db } from '../db';
import type { Call } from '../server/call';

export interface Mail {
  readonly to: string;
  readonly subject: string;
  readonly body: string;
  readonly link: string;
  readonly dateSent: number;
}

/** Every mail that went out, the newest first. */
export const mails = (_db: Db): Mail[] => [];

/** What the link of a mail is good for, once. */
export interface MailedToken {
  readonly purpose: 'login' | 'password' | 'ownership';
  readonly email: string;
  /** The invite that was open where the mail was asked for: the link may be followed elsewhere. */
  readonly inviteToken: string | null;
  /** Whose wish it was, where the mail goes to somebody else's address. */
  readonly memberId?: number;
}

export const mailedTokens = (_db: Db) => new Map<string, MailedToken>();

interface Letter extends MailedToken {
  readonly subject: string;
  readonly body: string;
  /** The page of the app that its link opens. */
  readonly page: string;
}

/** The link leads to where the member asked from, and carries on what they were about to do. */
export function sendLink(call: Call, { subject, body, page, ...good }: Letter) {
  const token = randomUUID();
  call.db.get(mailedTokens).set(token, good);

  const host = call.bodyText('baseUrl') ?? '';
  const link = new URL(`/${page}`, /^https?:\/\//.test(host) ? host : call.request.origin);
  link.searchParams.set('token', token);
  for (const name of ['source', 'target', 'inviteRecipientProfileId']) {
    const value = call.body[name];
    if (typeof value === 'number' || (typeof value === 'string' && value))
      link.searchParams.set(name, String(value));
  }
  call.db.get(mails).unshift({ to: good.email, subject, body, link: link.href, dateSent: Date.now() });
}
