import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { camelCaseToTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';

/** One time that somebody changed a profile. */
export interface ProfileChangeLog {
  readonly id: number;
  /** Null for what the service did by itself. */
  readonly editor: Pick<Profile, 'fullName'> | null;
  readonly dateCreated: number;
  /** By the name of the field. */
  readonly updatedValues: Readonly<Record<string, ChangedValue>>;
}

interface ChangedValue {
  readonly newValue: unknown;
  readonly oldValue: unknown;
}

/** The newest change comes first. */
export function fetchProfileChangeLog(
  apiClient: ApiClient,
  { slug, offset, limit }: ProfileSlug & { readonly offset: number; readonly limit: number },
): Promise<ProfileChangeLog[]> {
  const path = apiPath`/v2/admin/profiles/${slug}/change-log`;
  return apiClient.getRequiredRecords<ProfileChangeLog>(path, 'profileChangeLog', { offset, limit });
}

export const getEditorName = ({ editor }: ProfileChangeLog): string => editor?.fullName ?? t('pelgraSystem');

/** The changed fields by the names that staff read, with their values as texts. */
export function getChanges({ updatedValues }: ProfileChangeLog) {
  return Object.entries(updatedValues).map(([field, { newValue, oldValue }]) => ({
    id: field,
    name: camelCaseToTitleCase(field),
    newText: toPlainText(newValue),
    oldText: toPlainText(oldValue),
  }));
}

/** Lists and records are shown as they are written in JSON. */
function toPlainText(value: unknown): string {
  if (typeof value === 'string') return value;
  return JSON.stringify(value ?? null);
}
