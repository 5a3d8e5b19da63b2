import { Pressable } from 'react-native';

import type { JobPost } from '@/domain/jobs/jobPost';
import { useToggleState } from '@/ui/controls/useToggleState';

import { JobPostClientTipsBadge } from './JobPostClientTipsBadge';
import { JobPostClientTipsModal } from './JobPostClientTipsModal';

interface JobPostClientTipsButtonProps {
  readonly jobPost: JobPost;
  readonly onEdit?: () => void;
}

/** Tells the client how to get more applicants. */
export function JobPostClientTipsButton(props: JobPostClientTipsButtonProps) {
  const [isOpen, , open, close] = useToggleState(false);
  return (
    <>
      <Pressable accessibilityRole="button" hitSlop={10} onPress={open}>
        <JobPostClientTipsBadge />
      </Pressable>
      {isOpen ? <JobPostClientTipsModal {...props} onClose={close} /> : null}
    </>
  );
}
