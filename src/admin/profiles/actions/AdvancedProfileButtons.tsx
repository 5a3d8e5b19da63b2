import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { unverifyInstagram } from '@/domain/profile/accountApi';
import { isSuperAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { isPublisherProfile } from '@/domain/profile/profileRules';
import { adminVerifyInstagram, setIdentityVerifiedStatus } from '@/domain/profile/staffProfileApi';
import { EmailIcon } from '@/ui/icons/EmailIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { IdCardIcon } from '@/ui/icons/IdCardIcon';
import { InsightsIcon } from '@/ui/icons/InsightsIcon';
import { InstagramIcon } from '@/ui/icons/InstagramIcon';
import { NotableIcon } from '@/ui/icons/NotableIcon';
import { PostedJobsIcon } from '@/ui/icons/PostedJobsIcon';
import { RearrangeIcon } from '@/ui/icons/RearrangeIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { Text } from '@/ui/theme/Text';

import { AdminNewsletterActionButtons } from './AdminNewsletterActionButtons';
import { AdminSidebarButton } from './AdminSidebarButton';
import { GridDivider } from './GridDivider';
import {
  calculateReputation,
  recalculateViewCount,
  reindexProfile,
  updateEmailContactInfo,
} from './profileActionApi';
import { PublisherButtons } from './PublisherButtons';
import type { RunProfileAction } from './useProfileAction';

const SUPER_ACTIONS = [
  { icon: SearchIcon, label: 'reindex', send: reindexProfile, done: 'profileSetToReIndex' },
  {
    icon: EmailIcon,
    label: 'sendGridSync',
    send: updateEmailContactInfo,
    done: 'marketingContactEmailUpdated',
  },
  { icon: NotableIcon, label: 'updateRep', send: calculateReputation, done: 'reputationUpdated' },
  {
    icon: InsightsIcon,
    label: 'recalculateViewCounts',
    send: recalculateViewCount,
    done: 'viewCountsRecalculated',
  },
] as const;

interface AdvancedProfileButtonsProps {
  readonly profile: Profile;
  readonly run: RunProfileAction;
  readonly onRefresh?: () => unknown;
}

/** What staff rarely need. */
export function AdvancedProfileButtons({ profile, run, onRefresh }: AdvancedProfileButtonsProps) {
  const { id: profileId, slug, account, securityLevel } = profile;
  const isSuper = isSuperAdmin(useLoggedInSession());

  const onVerifyInstagram = () =>
    run((apiClient) => adminVerifyInstagram(apiClient, { slug }), t('instagramConnected'));
  const onUnverifyInstagram = () =>
    run((apiClient) => unverifyInstagram(apiClient, { slug }), t('instagramDisconnected'));
  const setIdentityVerified = (identityVerified: boolean) =>
    run(
      (apiClient) => setIdentityVerifiedStatus(apiClient, { slug, identityVerified }),
      t(identityVerified ? 'identityVerified' : 'identityUnverified'),
    );

  return (
    <>
      <GridDivider />
      <AdminSidebarButton
        disabled={!profile.instagramUrl || !account}
        icon={InstagramIcon}
        label={t(account?.instagramAuthorized ? 'disconnectIg' : 'connectIg')}
        onPress={account?.instagramAuthorized ? onUnverifyInstagram : onVerifyInstagram}
      />
      {SUPER_ACTIONS.map(({ icon, label, send, done }) => (
        <AdminSidebarButton
          disabled={!isSuper}
          icon={icon}
          key={label}
          label={t(label)}
          onPress={() => run((apiClient) => send(apiClient, { profileId }), t(done))}
        />
      ))}
      <AdminSidebarButton
        disabled={!isSuper}
        icon={SwapIcon}
        label={t('transferCredits')}
        route={{ routeName: 'admin', params: { subpath: '/transfer-credits', destSlug: slug } }}
      />
      {securityLevel > UnclaimedLevel ? (
        <AdminSidebarButton
          icon={IdCardIcon}
          label={t(account?.identityVerified ? 'unVerifiedIdentity' : 'verifyIdentity')}
          onPress={() => setIdentityVerified(!account?.identityVerified)}
        />
      ) : null}
      {isPublisherProfile(profile) ? (
        <PublisherButtons onRefresh={onRefresh} publisher={profile} run={run} />
      ) : null}

      <GridDivider />
      <Text style={styles.heading} weight={600}>
        {t('opportunitiesNewsletter')}
      </Text>
      <AdminNewsletterActionButtons profile={profile} />
      <GridDivider />
      <Text style={styles.heading} weight={600}>
        {t('jobs')}
      </Text>
      <AdminSidebarButton
        icon={PostedJobsIcon}
        label={t('digestInfo')}
        route={{ routeName: 'admin', params: { subpath: '/job-post-digests', profileSlug: slug } }}
      />
    </>
  );
}

function SwapIcon(props: IconProps) {
  return (
    <View style={{ transform: [{ rotate: '90deg' }] }}>
      <RearrangeIcon {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ heading: { width: '100%', paddingTop: 6, paddingBottom: 2 } });
