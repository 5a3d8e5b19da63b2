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
      <RosterPanel minHeight={100} title="You have talent to review">
        <RosterPanelButton count={unverifiedCount} label="Review Unconfirmed" onPress={onReview} />
      </RosterPanel>
    );
  }
  if (reviewStatus === 'unverified' && unverifiedCount > 0) {
    return <AlertBox type="info">These are people that claim to be represented by your agency</AlertBox>;
  }
  if (reviewStatus === 'rejected') {
    return <AlertBox type="info">These are people that your agency has marked as not represented</AlertBox>;
  }
  return null;
}

interface EmptyRosterProps {
  readonly reviewStatus: ReviewStatus;
  readonly unverifiedCount: number;
  readonly onSelectStatus: (status: ReviewStatus) => void;
}

/** In place of a list with nobody on it. */
export function EmptyRoster({ reviewStatus, unverifiedCount, onSelectStatus }: EmptyRosterProps) {
  if (reviewStatus === 'verified' && unverifiedCount > 0) {
    return (
      <RosterPanel title="No confirmed talent">
        <RosterPanelButton
          count={unverifiedCount}
          label="Review Unconfirmed"
          onPress={() => onSelectStatus('unverified')}
        />
      </RosterPanel>
    );
  }
  if (reviewStatus === 'unverified') {
    return (
      <RosterPanel
        message="People show up here when they claim to be represented by your agency"
        title="No unconfirmed talent"
      >
        <RosterPanelButton label="View Confirmed" onPress={() => onSelectStatus('verified')} />
      </RosterPanel>
    );
  }
  return <RosterPanel title={t('noResults')} />;
}
