import type { AdminSidebarField } from '@/admin/kit/AdminSidebarMetadata';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';

import { AdminBotReviewLog } from '../bot-reviews/AdminBotReviewLog';
import { AdminProfileChangeLog } from '../change-log/AdminProfileChangeLog';
import { AdminPanel } from '../displays/AdminPanel';
import { AdminTagsDisplay } from '../displays/AdminTagsDisplay';
import { ProfileInstagramDisplay } from '../displays/ProfileInstagramDisplay';
import { ProfileLevelHistoryDisplay } from '../displays/ProfileLevelHistoryDisplay';
import { ProfileNotesDisplay } from '../displays/ProfileNotesDisplay';
import { ProfileReportsDisplay } from '../displays/ProfileReportsDisplay';
import { ReferralDisplay } from '../displays/ReferralDisplay';
import type { AdminModeProfileInfo } from '../info/adminModeProfileInfo';
import { AdminSidebarJobsInfo } from '../person/AdminSidebarJobsInfo';

interface SharedFieldsOptions {
  /** As the screen shows it. */
  readonly profile: Profile;
  readonly info: AdminModeProfileInfo;
  /** A new one starts the log afresh. */
  readonly changeLogKey?: string;
  readonly botReviewsKey: string;
  /** What stands there while nobody reported the profile. */
  readonly noReports: string | null;
}

/** What staff want to know of people and organisations alike; each sidebar has its own order. */
export function createSharedFields(options: SharedFieldsOptions) {
  const { profile, info, changeLogKey, botReviewsKey, noReports } = options;
  const { levelHistory, reports, notes, addedBy, invitesToProfile, trackingSessions } = info;
  const adminTags = info.session.profile.admin?.adminTags ?? [];
  return {
    instagram: {
      label: t('instagram'),
      value: profile.instagramUrl && profile.detail ? <ProfileInstagramDisplay profile={profile} /> : null,
    },
    profileId: { label: t('profileId'), value: String(profile.id) },
    status: {
      label: t('status'),
      value:
        levelHistory.length > 0 ? (
          <ProfileLevelHistoryDisplay levelHistory={levelHistory} profileId={profile.id} />
        ) : null,
    },
    adminTags: {
      label: t('adminTagList'),
      value: adminTags.length > 0 ? <AdminTagsDisplay adminTags={adminTags} /> : null,
    },
    referral: {
      label: t('referral'),
      value: (
        <ReferralDisplay
          addedBy={addedBy}
          creditsBeforeSignup={info.creditsBeforeSignup}
          invitesToProfile={invitesToProfile}
          profile={profile}
          trackingSessions={trackingSessions}
        />
      ),
    },
    jobs: { label: t('jobs'), value: <AdminSidebarJobsInfo profile={profile} />, stacked: true },
    /** What others wrote about the profile, and what became of it. */
    records: [
      {
        label: withCount(t('reportHistory'), reports),
        value: reports.length > 0 ? <ProfileReportsDisplay reports={reports} /> : noReports,
        stacked: true,
      },
      { label: t('notes'), value: <ProfileNotesDisplay notes={notes} profile={profile} />, stacked: true },
      {
        label: t('changeLog'),
        value: (
          <AdminPanel key={changeLogKey}>
            <AdminProfileChangeLog slug={profile.slug} />
          </AdminPanel>
        ),
        stacked: true,
      },
      {
        label: t('botReviews'),
        value: (
          <AdminPanel key={botReviewsKey}>
            <AdminBotReviewLog slug={profile.slug} />
          </AdminPanel>
        ),
        stacked: true,
      },
    ],
  } satisfies Record<string, AdminSidebarField | readonly AdminSidebarField[]>;
}

/** "Reports (2)"; without any, the label alone. */
export const withCount = (label: string, list: readonly unknown[]): string =>
  list.length > 0 ? `${label} (${list.length})` : label;
