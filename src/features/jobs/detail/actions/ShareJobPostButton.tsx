import { useState } from 'react';

import { t } from '@/core/texts/translations';
import type { JobPost } from '@/domain/jobs/jobPost';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { IconButton } from '@/ui/controls/IconButton';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';

import { getJobPostContentShareInfo } from '../../client/getJobPostContentShareInfo';

export function ShareJobPostButton({ jobPost }: { readonly jobPost: JobPost }) {
  const [isSharing, setIsSharing] = useState(false);
  return (
    <>
      <IconButton
        box={40}
        icon={ShareOutlineIcon}
        label={t('share')}
        onPress={() => setIsSharing(true)}
        size={22}
      />
      {isSharing ? (
        <ContentShareModal {...getJobPostContentShareInfo(jobPost)} onClose={() => setIsSharing(false)} />
      ) : null}
    </>
  );
}
