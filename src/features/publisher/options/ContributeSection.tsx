import type { ReactNode } from 'react';

import { t } from '@/core/texts/translations';
import { SubmitterProtectionModal } from '@/features/calls/start/SubmitterProtection';
import { useToggleState } from '@/ui/controls/useToggleState';

import { OptionSectionFrame } from './OptionSectionFrame';
import { QuietLink } from './QuietLink';

interface ContributeSectionProps {
  /** Adds a link that explains it. */
  readonly showSubmitterProtection?: boolean;
  readonly children?: ReactNode;
}

/** The options of those who offer their work. */
export function ContributeSection({ showSubmitterProtection, children }: ContributeSectionProps) {
  const [isExplained, , open, close] = useToggleState(false);
  return (
    <OptionSectionFrame
      link={showSubmitterProtection ? <QuietLink onPress={open}>{t('submitterProtection')}</QuietLink> : null}
      title={t('contribute')}
    >
      {children}
      {isExplained ? <SubmitterProtectionModal onClose={close} /> : null}
    </OptionSectionFrame>
  );
}
