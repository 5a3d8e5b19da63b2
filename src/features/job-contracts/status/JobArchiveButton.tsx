import { t } from '@/core/texts/translations';
import { JobArchiveIcon } from '@/ui/icons/JobArchiveIcon';

import { JobSortingButton, type JobSortingButtonProps } from './JobSortingButton';

/** Puts an application aside, or takes it back. */
export function JobArchiveButton(props: JobSortingButtonProps) {
  return <JobSortingButton {...props} icon={JobArchiveIcon} label={t('archive')} />;
}
