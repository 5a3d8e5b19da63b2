import type {
  Profile,
  ProfileAccount,
  ProfileAdminInfo,
  ProfileDetail,
  ProfileSocial,
} from '@/domain/profile/profile';

import type { Db } from '../db';
import type { Look } from '../pictures/look';
import { createPress } from '../press/createPress';
import { createMembers } from './createMembers';

/** One person or organisation, in the parts that different viewers may read. */
export interface Member {
  readonly id: number;
  /** What everybody sees; what depends on the viewer is added when it is shown. */
  profile: Profile;
  detail: ProfileDetail;
  account: ProfileAccount;
  admin: ProfileAdminInfo;
  agencyIds: readonly number[];
  /** The accounts with other companies that open this one. */
  identities?: readonly string[];
  /** Their reach elsewhere, where it is known. */
  readonly social?: ProfileSocial;
  /** How many follow them whom nobody here knows by name. */
  readonly crowd: number;
  readonly look: Look | null;
}

export class Members {
  /** Everybody who moves in the circles of this world. */
  readonly all: Member[] = [];
  private readonly ids = new Map<number, Member>();
  /** Old slugs go on leading to their member. */
  private readonly slugs = new Map<string, Member>();

  /** `press` are the magazines beside them, which are found by their calls and their names. */
  constructor(
    first: readonly Member[],
    readonly press: readonly Member[],
  ) {
    for (const member of first) this.add(member);
    for (const magazine of press) this.index(magazine);
  }

  add(member: Member): Member {
    this.all.push(member);
    this.index(member);
    return member;
  }

  /** All magazines that haven't left, the well-known ones first; we print a yearbook ourselves. */
  get publishers(): readonly Member[] {
    const isPublisher = ({ profile }: Member) =>
      profile.organizationAccountType === 'publisher' || profile.slug === 'pelgra';
    return [...this.all.filter(isPublisher), ...this.press].filter((one) => !hasLeft(one));
  }

  private index(member: Member) {
    this.ids.set(member.id, member);
    this.slugs.set(member.profile.slug, member);
  }

  byId(id: number): Member | null {
    return this.ids.get(id) ?? null;
  }

  bySlug(slug: string): Member | null {
    return this.slugs.get(slug) ?? null;
  }

  rename(member: Member, slug: string) {
    member.profile = { ...member.profile, slug };
    this.slugs.set(slug, member);
  }

  /** Whoever looks for this member finds another one from now on. */
  lead({ id }: Member, to: Member) {
    const gone = this.ids.get(id);
    for (const [slug, member] of this.slugs) if (member === gone) this.slugs.set(slug, to);
    for (const [old, member] of this.ids) if (member === gone) this.ids.set(old, to);
  }

  get nextId(): number {
    let last = 0; // there may be more than a call takes arguments
    for (const id of this.ids.keys()) if (id > last) last = id;
    return last + 1;
  }
}

export const isGone = ({ admin }: Member) => !!admin.deletedDate;

/** Nobody works with who has left, until they come back. */
export const hasLeft = (member: Member) => isGone(member) || member.admin.locked;

/** For lists of people, which leave out who is gone. */
export const toMember =
  ({ db }: { readonly db: Db }) =>
  (id: number): Member | [] => {
    const member = db.get(members).byId(id);
    return member && !isGone(member) ? member : [];
  };

export const members = (db: Db) => new Members(createMembers(db), createPress(db));
