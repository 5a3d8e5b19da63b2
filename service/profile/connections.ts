import type { Db } from '../db';
import { blocks } from './blocks';
import { collaborators } from './collaborators';
import { canFollow, follows } from './follows';
import { type Member, members, toMember } from './members';

/** The members whom somebody is connected with: they follow each other, or made something together. A block ends both. */
export function getConnections(db: Db, id: number): Member[] {
  const member = db.get(members).byId(id);
  if (!member || !canFollow(member)) return [];
  const ids = new Set([...db.get(follows).connections(id), ...db.get(collaborators).of(id).keys()]);
  const blocked = db.get(blocks).around(id);
  return [...ids].flatMap(toMember({ db })).filter((other) => canFollow(other) && !blocked.has(other.id));
}
