import type { Db } from '../db';
import { type Member, members } from '../profile/members';
import { isStaff } from '../session/speaker';

/** The people who look after the service. */
export const getTeam = (db: Db): readonly Member[] => db.get(members).all.filter(isStaff);
