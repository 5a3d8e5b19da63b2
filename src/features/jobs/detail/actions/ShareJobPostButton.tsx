import { useState } from 'react';

import { t } from '@/core/texts/translations';
import { ContentShareModal } from '@/features/settings/share/ContentShareModal';
import { IconButton } from '@/ui/controls/IconButton';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';

import { getJobPostContentShareInfo } from '../../client/getJobPostContentShareInfo';
import type { JobPost } from '../../jobPost';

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
