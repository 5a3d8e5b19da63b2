import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { useRouter } from '@/navigation/router';
import { IconButton } from '@/ui/controls/IconButton';
import { EditIcon } from '@/ui/icons/EditIcon';

import { getJobPostEditRoute } from '../../client/getJobPostEditRoute';

export function EditJobPostButton({ jobPost }: { readonly jobPost: JobPost }) {
  const router = useRouter();
  return (
    <IconButton
      box={40}
      icon={EditIcon}
      label={t('edit')}
      onPress={() => router.navigate(getJobPostEditRoute(jobPost))}
      size={18}
    />
  );
}
