import type { AccountOwner } from '@/domain/profile/profile';

import type { Db } from '../db';
import { members } from './members';
import { reps } from './reps';

/** The people whom an organisation's account belongs to, as the law knows them. */
export class AccountOwners {
  private readonly changes = new Map<number, Partial<AccountOwner>>();

  constructor(private readonly db: Db) {}

  of(organisationId: number): AccountOwner[] {
    const owners = this.db
      .get(reps)
      .of(organisationId)
      .filter(({ isOwner }) => isOwner);
    return owners.flatMap(({ id, memberId }) => {
      const owner = this.db.get(members).byId(memberId);
      if (!owner) return [];
      const { fullName } = owner.profile;
      const known = { fullLegalName: fullName, email: owner.account.email, phone: null };
      return [{ id, ownerProfileId: memberId, ...known, ...this.changes.get(memberId) }];
    });
  }

  change(ownerId: number, changes: Partial<AccountOwner>) {
    this.changes.set(ownerId, { ...this.changes.get(ownerId), ...changes });
  }
}

export const accountOwners = (db: Db) => new AccountOwners(db);
