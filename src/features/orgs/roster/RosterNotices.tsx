import { t } from '@/core/texts/translations';
import { AlertBox } from '@/ui/theme/AlertBox';

import type { ReviewStatus } from './agencyRosterApi';
import { RosterPanel, RosterPanelButton } from './RosterPanel';

interface RosterNoticeProps {
  readonly reviewStatus: ReviewStatus;
  readonly hasVerified: boolean;
  readonly unverifiedCount: number;
  readonly onReview: () => void;
}

/** What an agency should know about the list that it looks at. */
export function RosterNotice({ reviewStatus, hasVerified, unverifiedCount, onReview }: RosterNoticeProps) {
  if (reviewStatus === 'verified' && hasVerified && unverifiedCount > 0) {
    return (
      <RosterPanel minHeight={100} title={t('talentToReview')}>
        <RosterPanelButton count={unverifiedCount} label={t('reviewUnconfirmed')} onPress={onReview} />
      </RosterPanel>
    );
  }
  if (reviewStatus === 'unverified' && unverifiedCount > 0) {
    return <AlertBox type="info">{t('unconfirmedTalentInfo')}</AlertBox>;
  }
  if (reviewStatus === 'rejected') {
    return <AlertBox type="info">{t('deniedTalentInfo')}</AlertBox>;
  }
  return null;
}

interface EmptyRosterProps {
  readonly reviewStatus: ReviewStatus;
  readonly unverifiedCount: number;
  /** Nobody fits what is looked for; there may be others. */
  readonly isSearch: boolean;
  readonly onSelectStatus: (status: ReviewStatus) => void;
}

/** In place of a list with nobody on it. */
export function EmptyRoster(props: EmptyRosterProps) {
  const { reviewStatus, unverifiedCount, isSearch, onSelectStatus } = props;
  if (isSearch) return <RosterPanel title={t('noResults')} />;
  if (reviewStatus === 'verified' && unverifiedCount > 0) {
    return (
      <RosterPanel title={t('noConfirmedTalent')}>
        <RosterPanelButton
          count={unverifiedCount}
          label={t('reviewUnconfirmed')}
          onPress={() => onSelectStatus('unverified')}
        />
      </RosterPanel>
    );
  }
  if (reviewStatus === 'unverified') {
    return (
      <RosterPanel message={t('noUnconfirmedTalentInfo')} title={t('noUnconfirmedTalent')}>
        <RosterPanelButton label={t('viewConfirmed')} onPress={() => onSelectStatus('verified')} />
      </RosterPanel>
    );
  }
  return <RosterPanel title={t('noResults')} />;
}
