import { titleCaseToSpaceCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { ProfileSupportRequestStatus, ProfileSupportRequestType } from '@/core/vocabulary/enums';

const listOptions = <Value extends string>(values: Readonly<Record<string, Value>>) =>
  Object.entries(values).map(([name, value]) => ({ label: titleCaseToSpaceCase(name), value }));

export const typeOptions = listOptions(ProfileSupportRequestType);
const statusOptions = listOptions(ProfileSupportRequestStatus);

const ALL = { label: t('all'), value: null } as const;
export const typeFilterOptions = [ALL, ...typeOptions];
export const statusFilterOptions = [ALL, ...statusOptions];
