import { type ApiResponse, extractRecord } from '@/core/apiRecords';
import { isRecord } from '@/core/errors';
import type { Profile } from '@/features/profile/profile';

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
