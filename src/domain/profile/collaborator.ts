import { type ApiResponse, extractRecord } from '@/core/api/apiRecords';
import { isRecord } from '@/core/errors';
import type { KeyedRecord } from '@/core/store/keyedRecord';

import type { Profile } from './profile';

declare module '@/core/store/storeState' {
  interface StoreState {
    readonly profileBestCollaboratorsBySlug?: KeyedRecord<readonly Collaborator[]> | null;
  }
}

export interface Collaborator {
  readonly profile: Profile;
  /** How many works credit both. */
  readonly count: number;
  readonly collabDate?: number;
  readonly id?: number;
}

/** Whether an answer lets the viewer know who worked together. */
export function saysYes(answer: ApiResponse): boolean {
  const record = extractRecord(answer, 'boolean');
  return record === true || (isRecord(record) && record.boolean === true);
}
