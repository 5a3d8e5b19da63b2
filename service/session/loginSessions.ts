import type { LoginSession } from '@/features/auth/sessions/loginSessionApi';

import type { Db } from '../db';
import type { Member } from '../profile/members';
import { random } from '../random';

const DAY = 86_400_000;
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

/** Where members logged in over the last months. To themselves, the newest is the device that asks. */
export class LoginSessions {
  private readonly byMember = new Map<number, LoginSession[]>();

  of(member: Member): LoginSession[] {
    let sessions = this.byMember.get(member.id);
    if (!sessions) this.byMember.set(member.id, (sessions = createSessions(member)));
    return sessions;
  }

  /** Without an id, all of them. */
  end(member: Member, id: number | null) {
    const ended = this.of(member).map((session) =>
      (id === null || session.id === id) && session.dateInvalidated === null
        ? { ...session, dateInvalidated: Date.now() }
        : session,
    );
    this.byMember.set(member.id, ended);
  }
}

function createSessions(member: Member): LoginSession[] {
  const chance = random('logins', member.id);
  const home = member.detail.city?.displayName;
  let dateLastActive = member.account.lastActiveDate ?? Date.now();
  return Array.from({ length: 13 }, (_, index) => {
    if (index > 0) dateLastActive -= chance.between(2, 9) * DAY;
    const device = index === 0 ? DEVICES[0] : chance.pick(DEVICES);
    const place = chance.chance(0.8) ? home : chance.pick(['Paris, France', 'Milan, Italy', undefined]);
    return {
      id: member.id * 100 + index,
      isCurrent: index === 0,
      dateLastActive,
      dateInvalidated: index > 4 ? dateLastActive + DAY : null,
      userAgent: {
        ...device,
        loginMethod: index === 3 ? 'google' : 'email',
        city: place ? { displayName: place } : null,
        ip: `203.0.113.${chance.whole(2, 250)}`,
        fingerprint: chance.next().toString(36).slice(2, 12),
      },
    };
  });
}

export const loginSessions = (_db: Db) => new LoginSessions();
