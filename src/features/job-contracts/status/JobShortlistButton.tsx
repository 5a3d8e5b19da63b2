import { t } from '@/core/texts/translations';
import { JobShortlistIcon } from '@/ui/icons/JobShortlistIcon';

import { JobSortingButton, type JobSortingButtonProps } from './JobSortingButton';

/** Keeps an application among the good ones, or takes it out. */
export function JobShortlistButton(props: JobSortingButtonProps) {
  return <JobSortingButton {...props} icon={JobShortlistIcon} label={t('shortlist')} />;
}
