import { randomUUID } from 'node:crypto';

import type { Db } from '../db';
import { type Member, members } from '../profile/members';

/** Who is logged in on the browser that asks. */
export interface Login {
  readonly member: Member | null;
  /** Logs this browser in as another member, or out. */
  switchTo(member: Member | null): void;
}

/** The browsers that logged in or out; all others are the default member's. */
export class Logins {
  private readonly idsByCookie = new Map<string, number | null>();
  private defaultId: number | null = null;

  constructor(private readonly db: Db) {}

  /** From now on every browser is this member's. */
  setDefault(member: Member | null) {
    this.defaultId = member?.profile.id ?? null;
    this.idsByCookie.clear();
  }

  open(cookie: string | undefined, setCookie: (value: string) => void): Login {
    const { idsByCookie, defaultId, db } = this;
    let id = defaultId;
    if (cookie && idsByCookie.has(cookie)) id = idsByCookie.get(cookie) ?? null;
    return {
      get member() {
        return id === null ? null : db.get(members).byId(id);
      },
      switchTo(member) {
        id = member?.profile.id ?? null;
        const next = randomUUID(); // an old cookie never becomes another member's
        if (cookie) idsByCookie.delete(cookie);
        idsByCookie.set(next, id);
        setCookie(next);
      },
    };
  }
}

export const logins = (db: Db) => new Logins(db);
