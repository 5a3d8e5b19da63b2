import { View } from 'react-native';

import { type AdminSidebarField, AdminSidebarMetadataField, toDate } from '@/admin/kit/AdminSidebarMetadata';
import { t } from '@/core/texts/translations';
import type { OrgSettings, Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { DeletedIndicator, LockedIndicator } from '../displays/indicators';
import { PublisherStatusText } from '../displays/PublisherStatusText';
import { AdminProfileDupeListButton } from '../duplicates/AdminProfileDupeListButton';
import type { AdminModeOrgProfileInfo } from '../info/adminModeProfileInfo';
import { createSharedFields, withCount } from '../sidebar/createSharedFields';
import { SidebarDetails } from '../sidebar/SidebarDetails';
import { OrgPrimaryContactInfo } from './OrgPrimaryContactInfo';
import { OrgStatsDisplay } from './OrgStatsDisplay';
import { RepsDisplay } from './RepsDisplay';

interface OrgDetailsProps {
  /** As the screen shows it. */
  readonly org: Profile;
  readonly info: AdminModeOrgProfileInfo;
  readonly settings: OrgSettings;
  readonly logKey: string;
}

export function OrgDetails({ org, info, settings, logKey }: OrgDetailsProps) {
  const { colors } = useTheme();
  const { profile, detail } = info.session;
  const { admin } = profile;
  const reps = detail.reps ?? [];
  const joinDate = detail.joinDate || admin?.dateCreated;
  const dupes = info.potentialDuplicates ?? [];
  const noReports = t('noReports');
  const shared = createSharedFields({ profile: org, info, botReviewsKey: logKey, noReports });

  const fields: readonly AdminSidebarField[] = [
    {
      label: t('contact'),
      value:
        settings.contactName || settings.contactEmail ? (
          <OrgPrimaryContactInfo org={org} settings={settings} />
        ) : null,
    },
    shared.instagram,
    shared.profileId,
    {
      label: t('settings'),
      value: (
        <View>
          <Text>{`${profile.acceptsSubmissions ? '✔' : '❌'} ${t('openOrg')}`}</Text>
          <Text>{`${profile.pelgraExclusive ? '✔' : '❌'} ${t('exclusiveOrg')}`}</Text>
        </View>
      ),
    },
    { label: t('joinedOn'), value: toDate(joinDate), hideBlank: true },
    shared.status,
    shared.adminTags,
    shared.referral,
    shared.jobs,
    {
      label: t('submissionStats'),
      value: info.orgStats && <OrgStatsDisplay stats={info.orgStats} />,
      stacked: true,
    },
    {
      label: withCount(t('reps'), reps),
      value: reps.length > 0 ? <RepsDisplay reps={reps} /> : t('noReps'),
      stacked: true,
    },
    ...shared.records,
  ];

  return (
    <SidebarDetails
      fields={fields}
      indicators={
        <>
          {admin?.locked ? <LockedIndicator lockedReason={org.admin?.lockedReason} /> : null}
          {admin?.deletedDate ? <DeletedIndicator /> : null}
          {dupes.length > 0 ? <AdminProfileDupeListButton dupes={dupes} profile={org} /> : null}
          {isPublisherProfile(org) && org.publisherAccountStatus ? (
            <AdminSidebarMetadataField
              label={t('publisherStatus')}
              stacked
              value={<PublisherStatusText plainColor={colors.fg} status={org.publisherAccountStatus} />}
            />
          ) : null}
        </>
      }
    />
  );
}
