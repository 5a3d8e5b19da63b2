import type { SearchRecord } from '@/features/discover/omnisearch/searchHistory';

import type { Db } from '../db';
import { members } from '../profile/members';

export type StoredSearch = SearchRecord & { readonly id: number };

/** What members looked for, the last search first. */
export class SearchHistory {
  private readonly byMember = new Map<number, StoredSearch[]>();
  private lastId = 0;

  of(memberId: number): readonly StoredSearch[] {
    return this.byMember.get(memberId) ?? [];
  }

  add(memberId: number, search: SearchRecord) {
    this.lastId += 1;
    this.byMember.set(memberId, [{ ...search, id: this.lastId }, ...this.of(memberId)]);
  }
}

export function searchHistory(db: Db): SearchHistory {
  const found = new SearchHistory();
  const { all } = db.get(members);
  for (const { id, profile } of all.filter((one) => one.profile.securityLevel >= 30)) {
    found.add(id, { searchType: 'works', query: 'dramatic lighting' });
    found.add(id, { searchType: 'members', specialtyName: 'Makeup Artist', location: 'New York, NY' });
    const known = all.find(
      (other) => other.id !== id && other.profile.defaultSpecialtyName !== profile.defaultSpecialtyName,
    );
    if (known) found.add(id, { searchType: 'member', searchedProfileId: known.id });
  }
  return found;
}
