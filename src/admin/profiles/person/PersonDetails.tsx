import { type AdminSidebarField, toDate } from '@/admin/kit/AdminSidebarMetadata';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { AdminProfileSupportRequest } from '@/features/account-deletion/supportRequest';

import { ClaimedProfilesDisplay } from '../displays/ClaimedProfilesDisplay';
import { DeletedIndicator, LockedIndicator, MagRepIndicator, Under18Indicator } from '../displays/indicators';
import { ManagedOrgsDisplay } from '../displays/ManagedOrgsDisplay';
import { ProfileLoginActivity } from '../displays/ProfileLoginActivity';
import { SubmissionStatsDisplay } from '../displays/SubmissionStatsDisplay';
import { AdminProfileDupeListButton } from '../duplicates/AdminProfileDupeListButton';
import type { AdminModeProfileInfo } from '../info/adminModeProfileInfo';
import { createSharedFields } from '../sidebar/createSharedFields';
import { SidebarDetails } from '../sidebar/SidebarDetails';
import { AdminSidebarDeleteRequestInfo } from './AdminSidebarDeleteRequestInfo';
import { AgencyNames } from './AgencyNames';
import { EmailDisplay } from './EmailDisplay';

interface PersonDetailsProps {
  /** As the screen shows it. */
  readonly profile: Profile;
  readonly info: AdminModeProfileInfo;
  /** The person's own. */
  readonly session: LoggedInSession;
  /** That the profile is to go, if it is. */
  readonly deleteRequest: AdminProfileSupportRequest | null;
  /** Loads the information again. */
  readonly onRefresh: () => Promise<void>;
  readonly logKey: string;
}

export function PersonDetails(props: PersonDetailsProps) {
  const { profile, info, session, deleteRequest, onRefresh, logKey } = props;
  const { admin } = session.profile;
  const managedReps = session.detail.managedReps ?? [];
  const legacyAgencyName = profile.account?.legacyAgencyName;
  const agencies = profile.agencies ?? [];
  const claimedProfiles = info.claimedProfiles ?? [];
  const emails = [...info.emails].sort((a, b) => Number(b.isDefault) - Number(a.isDefault));
  const dupes = info.potentialDuplicates ?? [];
  const logKeys = { changeLogKey: logKey, botReviewsKey: logKey };
  const shared = createSharedFields({ profile, info, ...logKeys, noReports: null });

  const fields: readonly AdminSidebarField[] = [
    shared.jobs,
    {
      label: t('submissions'),
      value: info.submissionStats && (
        <SubmissionStatsDisplay profile={profile} stats={info.submissionStats} />
      ),
      stacked: true,
    },
    {
      label: t('AgencyPlural'),
      value:
        legacyAgencyName || agencies.length > 0 ? (
          <AgencyNames agencies={agencies} legacyName={legacyAgencyName} />
        ) : null,
    },
    {
      label: t('email'),
      value: emails.map((email) => (
        <EmailDisplay email={email} key={email.id} onRefresh={onRefresh} profile={profile} />
      )),
    },
    shared.instagram,
    shared.profileId,
    {
      label: t('lastActive'),
      value: session.account.lastActiveDate ? (
        <ProfileLoginActivity refreshSession={() => void onRefresh()} session={session} />
      ) : null,
      hideBlank: true,
    },
    { label: t('joinedOn'), value: toDate(session.detail.joinDate), hideBlank: true },
    { label: t('deleted'), value: toDate(admin?.deletedDate), hideBlank: true },
    shared.status,
    shared.adminTags,
    { label: t('addedBy'), value: info.addedBy?.fullName ?? null, hideBlank: true },
    shared.referral,
    {
      label: t('managerFor'),
      value: managedReps.length > 0 ? <ManagedOrgsDisplay reps={managedReps} /> : null,
      stacked: true,
      hideBlank: true,
    },
    {
      label: t('claimedProfiles'),
      value: claimedProfiles.length > 0 ? <ClaimedProfilesDisplay claimedProfiles={claimedProfiles} /> : null,
      stacked: true,
    },
    ...shared.records,
  ];

  return (
    <SidebarDetails
      fields={fields}
      indicators={
        <>
          {managedReps.length > 0 ? <MagRepIndicator /> : null}
          {admin?.locked ? <LockedIndicator lockedReason={profile.admin?.lockedReason} /> : null}
          {admin?.over18 === false ? <Under18Indicator /> : null}
          {admin?.deletedDate ? <DeletedIndicator /> : null}
          {dupes.length > 0 ? <AdminProfileDupeListButton dupes={dupes} profile={profile} /> : null}
          {deleteRequest ? <AdminSidebarDeleteRequestInfo deleteRequest={deleteRequest} /> : null}
        </>
      }
    />
  );
}
