import { randomUUID } from 'node:crypto';

import type { Db } from '../db';
import { type Member, members } from '../profile/members';

/** Who is logged in on the browser that asks. */
export interface Login {
  readonly member: Member | null;
  /** The invite that a visitor came with. */
  readonly inviteToken: string | null;
  /** Logs this browser in as another member, or out. */
  switchTo(member: Member | null): void;
  rememberInvite(token: string | null): void;
  /** For a form on a page whose requests bring no cookie: it says which browser got the page. */
  createFormToken(): string;
}

interface Visit {
  readonly memberId: number | null;
  readonly inviteToken: string | null;
}

const VISITOR: Visit = { memberId: null, inviteToken: null };

/** The browsers that logged in or out, or came with an invite; all others are the default member's. */
export class Logins {
  private readonly byCookie = new Map<string, Visit>();
  private readonly cookieByFormToken = new Map<string, string | undefined>();
  private defaultVisit = VISITOR;

  constructor(private readonly db: Db) {}

  /** From now on every browser is this member's. */
  setDefault(member: Member | null) {
    this.defaultVisit = { ...VISITOR, memberId: member?.profile.id ?? null };
    this.byCookie.clear();
  }

  getCookieOfForm(token: unknown): string | undefined {
    return typeof token === 'string' ? this.cookieByFormToken.get(token) : undefined;
  }

  open(cookie: string | undefined, setCookie: (value: string) => void): Login {
    const { byCookie, cookieByFormToken, db } = this;
    let visit = (cookie && byCookie.get(cookie)) || this.defaultVisit;

    function change(next: Visit) {
      visit = next;
      const value = randomUUID();
      byCookie.set(value, next);
      setCookie(value);
    }
    return {
      get member() {
        const member = visit.memberId === null ? null : db.get(members).byId(visit.memberId);
        return member?.admin.deletedDate ? null : member; // whoever is gone is logged out everywhere
      },
      get inviteToken() {
        return visit.inviteToken;
      },
      switchTo(member) {
        // What is still on its way with the old cookie comes from nobody.
        if (cookie) byCookie.set(cookie, VISITOR);
        change({ ...VISITOR, memberId: member?.profile.id ?? null });
      },
      rememberInvite(inviteToken) {
        if (inviteToken !== visit.inviteToken) change({ ...visit, inviteToken });
      },
      createFormToken() {
        const token = randomUUID();
        cookieByFormToken.set(token, cookie);
        return token;
      },
    };
  }
}

export const logins = (db: Db) => new Logins(db);
