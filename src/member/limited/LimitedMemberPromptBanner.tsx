import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { isLoggedIn, type Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { RejectedLevel } from '@/core/vocabulary/enums';
import { shouldShowProfileModelCard } from '@/domain/measurements/modelCard';
import type { Profile } from '@/domain/profile/profile';
import { getAddWorkRoute, getMyOrgRoute, getMyProfileRoute } from '@/navigation/routeHelpers';
import type { RouteRecord } from '@/navigation/routeNames';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { LimitedMemberBadge } from './LimitedMemberBadge';

/** Reminds a limited member of what their profile needs. */
export function LimitedMemberPromptBanner({ viewerSession }: { readonly viewerSession: Session }) {
  const { colors } = useTheme();
  const org = isLoggedIn(viewerSession) ? getDefaultOrgForRep(viewerSession.detail) : null;
  const { label, ...route } = getNextStep(viewerSession, org);

  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      <View style={styles.content}>
        <View style={styles.heading}>
          <Text size={16} weight={600}>
            {t('browsingAs')}
          </Text>
          <LimitedMemberBadge
            bg={colors.panel1}
            isBusiness={org !== null}
            isOwner
            showHelp={false}
            textSize={14}
          />
        </View>
        <Text center color={colors.semiMuted} lineHeight={1.3} size={14}>
          {org
            ? 'Finish your profile to become a full member and interact with our community'
            : t('browsingLimitedMemberDescription')}
        </Text>
        <ButtonLink {...route} buttonStyle="primary" height={36} textSize={14}>
          {label}
        </ButtonLink>
      </View>
    </View>
  );
}

function getNextStep(session: Session, org: Profile | null): RouteRecord & { readonly label: string } {
  const source = 'profileChecklist';
  if (org) return { label: t('finishProfile'), ...getMyOrgRoute({ slug: org.slug, source }) };

  const needsUpdate =
    isLoggedIn(session) &&
    (session.profile.securityLevel === RejectedLevel ||
      shouldShowProfileModelCard(session.profile, session.detail.digitals));
  return needsUpdate
    ? { label: t('updateProfile'), ...getMyProfileRoute({ source }) }
    : { label: t('addPhotos'), ...getAddWorkRoute({ source }) };
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', padding: 20, borderRadius: 12 },
  content: { width: '100%', maxWidth: 320, gap: 12 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
