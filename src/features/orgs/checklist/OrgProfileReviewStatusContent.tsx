import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import { isOrgOwner } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { RejectedActions, ReviewStatus } from '@/member/limited/ProfileReviewStatusContent';
import { BUSINESS_PROFILE_REJECTED_ARTICLE_ID } from '@/ui/help/helpArticles';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { TextLink } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

interface OrgProfileReviewStatusContentProps {
  readonly profile: Pick<Profile, 'id' | 'slug' | 'fullName' | 'securityLevel'>;
  /** Called once the organisation is submitted again. */
  readonly onRefresh?: () => unknown;
}

/** Where the review of an organisation stands. */
export function OrgProfileReviewStatusContent({ profile, onRefresh }: OrgProfileReviewStatusContentProps) {
  const { colors } = useTheme();
  const isOwner = isOrgOwner(useSession(), profile);
  const { slug, fullName: businessName, securityLevel } = profile;
  if (securityLevel === SubmittedLevel) {
    return (
      <ReviewStatus
        description={t('profileReviewDescription')}
        icon={ClockIcon}
        title={t('profileAwaitingReview')}
      />
    );
  }
  if (securityLevel !== RejectedLevel) return null;
  return (
    <ReviewStatus
      description={t('profileRejectedDescriptionOrg', { businessName })}
      icon={InfoCircleOutlineIcon}
      title={t('profileNotApproved')}
    >
      <RejectedActions
        articleId={BUSINESS_PROFILE_REJECTED_ARTICLE_ID}
        onRefresh={onRefresh}
        question={t('rejectedResubmitTitleOrg', { businessName })}
        slug={slug}
      />
      {isOwner ? (
        <View style={styles.link}>
          <TextLink color={colors.semiMuted} routeName="request-delete" size={13} textDecoration="underline">
            {t('deleteBusinessProfile')}
          </TextLink>
        </View>
      ) : null}
    </ReviewStatus>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'center' } });
