import type { ReactNode } from 'react';

import { t } from '@/core/texts/translations';
import { ADVERTISING_CONTRIBUTION_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';

import { OptionSectionFrame } from './OptionSectionFrame';
import { QuietLink } from './QuietLink';

/** The options of those who pay for a place in the magazine. */
export function AdvertiseSection({ children }: { readonly children?: ReactNode }) {
  return (
    <OptionSectionFrame
      link={
        <HelpDocModalToggle articleId={ADVERTISING_CONTRIBUTION_ARTICLE_ID} closeLabel={t('done')}>
          {(open) => <QuietLink onPress={open}>{t('howItWorks')}</QuietLink>}
        </HelpDocModalToggle>
      }
      title={t('advertise')}
    >
      {children}
    </OptionSectionFrame>
  );
}
