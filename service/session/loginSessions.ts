import type { LoginSession } from '@/features/auth/sessions/loginSessionApi';

import type { Db } from '../db';
import { type Member, members } from '../profile/members';
import { random } from '../random';
import type { ServiceRequest } from '../server/readRequest';
import { accounts, hasAccount } from './accounts';

const DAY = 86_400_000;
const FIRST_ID = 100_000_000;
const WEBKIT = 'AppleWebKit/537.36 (KHTML, like Gecko)';

const DEVICES = [
  { appPlatform: 'android', userAgent: 'Pelgra/380 okhttp/4.12' },
  {
    appPlatform: 'web',
    userAgent: `Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${WEBKIT} Chrome/126.0.0.0 Safari/537.36`,
  },
  {
    appPlatform: 'web',
    userAgent:
      'Mozilla/5.0 (Macintosh; Intel Mac OS X 14_5) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.5 Safari/605.1.15',
  },
  { appPlatform: 'web', userAgent: 'Mozilla/5.0 (X11; Linux x86_64; rv:127.0) Gecko/20100101 Firefox/127.0' },
] as const;

/** How somebody came in, as the service names it. */
export type LoginMethod = 'email' | 'google' | 'facebook' | 'apple';

/** One device on which a member is logged in, or was. */
export interface StoredLoginSession extends Omit<LoginSession, 'isCurrent'> {
  readonly memberId: number;
  dateLastActive: number;
  dateInvalidated: number | null;
  userAgent: LoginSession['userAgent'];
}

/** Where members are logged in, and where they were in the months before. */
export class LoginSessions {
  private readonly all: StoredLoginSession[] = [];
  private readonly earlier = new Map<number, readonly StoredLoginSession[]>();

  constructor(private readonly db: Db) {}

  /** The one that was used last comes first. */
  of(member: Member): readonly StoredLoginSession[] {
    const earlier = this.earlier.get(member.id) ?? createEarlierSessions(this.db, member);
    this.earlier.set(member.id, earlier);
    // Whoever's profile went on as a part of another one stayed logged in.
    const own = this.all.filter(({ memberId }) => this.db.get(members).byId(memberId) === member);
    return [...own, ...earlier].sort((a, b) => b.dateLastActive - a.dateLastActive);
  }

  begin(member: Member, request: ServiceRequest, loginMethod = getUsualMethod(this.db, member)) {
    const session: StoredLoginSession = {
      id: FIRST_ID + this.all.length,
      memberId: member.id,
      dateLastActive: Date.now(),
      dateInvalidated: null,
      userAgent: { ...readDevice(request), loginMethod, city: getHome(member) },
    };
    this.all.unshift(session);
    return session;
  }
}

export const loginSessions = (db: Db) => new LoginSessions(db);

export function endLoginSession(session: StoredLoginSession) {
  session.dateInvalidated ??= Date.now();
}

/** What an app tells of its device, or else its requests do. */
export function readDevice({ body, userAgent }: ServiceRequest) {
  const { appPlatform, fingerprint } = body;
  return {
    userAgent,
    appPlatform: typeof appPlatform === 'string' ? appPlatform : 'web',
    ip: '127.0.0.1',
    fingerprint: typeof fingerprint === 'string' ? fingerprint : '',
  };
}

/** The way in that a member has. */
function getUsualMethod(db: Db, member: Member): LoginMethod {
  const { googleAuthorized, facebookAuthorized, appleAuthorized } = member.account;
  if (db.get(accounts).hasPassword(member)) return 'email';
  return googleAuthorized ? 'google' : facebookAuthorized ? 'facebook' : appleAuthorized ? 'apple' : 'email';
}

function getHome({ detail }: Member) {
  const displayName = detail.city?.displayName;
  return displayName ? { displayName } : null;
}

/** All of them are over: nobody has these devices any more. */
function createEarlierSessions(db: Db, member: Member): readonly StoredLoginSession[] {
  const chance = random('logins', member.id);
  const joinDate = member.detail.joinDate ?? Infinity;
  let date = member.account.lastActiveDate ?? db.startedAt;
  if (!hasAccount(member)) return [];
  const sessions = Array.from({ length: 13 }, (_, index): StoredLoginSession => {
    if (index > 0) date -= chance.between(2, 9) * DAY;
    const dateLastActive = Math.round(date);
    const isAtHome = chance.chance(0.8);
    const away = chance.pick([{ displayName: 'Paris, France' }, { displayName: 'Milan, Italy' }, null]);
    return {
      id: member.id * 100 + index,
      memberId: member.id,
      dateLastActive,
      dateInvalidated: dateLastActive,
      userAgent: {
        ...chance.pick(DEVICES),
        loginMethod: getUsualMethod(db, member),
        city: isAtHome ? getHome(member) : away,
        ip: `203.0.113.${chance.whole(2, 250)}`,
        fingerprint: chance.next().toString(36).slice(2, 12),
      },
    };
  });
  return sessions.filter(({ dateLastActive }) => dateLastActive > joinDate);
}
