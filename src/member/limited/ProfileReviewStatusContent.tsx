import { type ComponentType, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { useSessionActions } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { submitProfileForReview } from '@/domain/profile/profileEditApi';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { type HelpArticleId, PROFILE_REJECTED_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModal } from '@/ui/help/HelpDocModal';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface ProfileReviewStatusContentProps {
  readonly profile: Pick<Profile, 'slug' | 'securityLevel'>;
  readonly collapsed?: boolean;
  /** Called once the profile is submitted again. */
  readonly onRefresh?: () => unknown;
}

const BUTTON = { height: 36, textSize: 13, textWeight: 600 } as const;

/** Where the review of the member's own profile stands. */
export function ProfileReviewStatusContent({
  profile,
  collapsed,
  onRefresh,
}: ProfileReviewStatusContentProps) {
  if (profile.securityLevel === SubmittedLevel) {
    return (
      <ReviewStatus
        description={t('profileReviewDescription')}
        icon={ClockIcon}
        title={t('profileAwaitingReview')}
      />
    );
  }
  if (profile.securityLevel !== RejectedLevel) return null;
  return (
    <ReviewStatus
      description={t('profileRejectedDescription')}
      icon={InfoCircleOutlineIcon}
      title={t('profileNotApproved')}
    >
      {collapsed ? (
        <ButtonLink {...BUTTON} buttonStyle="primary" routeName="my-profile">
          {t('updateYourProfile')}
        </ButtonLink>
      ) : (
        <RejectedActions onRefresh={onRefresh} slug={profile.slug} />
      )}
    </ReviewStatus>
  );
}

interface ReviewStatusProps {
  readonly icon: ComponentType<IconProps>;
  readonly title: string;
  readonly description: string;
  readonly children?: ReactNode;
}

/** Where a review stands, in a few words. */
export function ReviewStatus({ icon: Icon, title, description, children }: ReviewStatusProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.status}>
      <View style={styles.title}>
        <Icon color={colors.fg} size={20} />
        <Text size={16} style={styles.titleText} weight={600}>
          {title}
        </Text>
      </View>
      <Text center color={colors.semiMuted} lineHeight={1.3} size={14}>
        {description}
      </Text>
      {children}
    </View>
  );
}

interface RejectedActionsProps {
  readonly slug: string;
  /** Says why a profile may be rejected. */
  readonly articleId?: HelpArticleId;
  /** Asks before the profile goes out again. */
  readonly question?: string;
  readonly onRefresh?: () => unknown;
}

/** What the owner of a rejected profile can do. */
export function RejectedActions(props: RejectedActionsProps) {
  const { slug, articleId = PROFILE_REJECTED_ARTICLE_ID, question, onRefresh } = props;
  const apiClient = useApiClient();
  const { refreshSession } = useSessionActions();
  const { theme } = useTheme();
  const [request, submit] = useSubmitRequest();
  const [isArticleOpen, setIsArticleOpen] = useState(false);
  const confirm = useConfirmDialog(); // a profile that is approved meanwhile must not go back to its reviewers

  const ask = async () => {
    const isConfirmed = await confirm({
      theme,
      title: question ?? t('rejectedResubmitTitle'),
      message: t('rejectedResubmitMessage'),
      confirmLabel: t('rejectedResubmitConfirm'),
    });
    if (isConfirmed) await resubmit();
  };

  const resubmit = async () => {
    await submit(async () => {
      await submitProfileForReview(apiClient, { slug });
      void refreshSession(); // it also holds the organisations of its member
      if (onRefresh) await onRefresh();
    });
  };

  return (
    <View style={styles.actions}>
      <SimpleButton {...BUTTON} onPress={() => setIsArticleOpen(true)} style="outline">
        {t('findOutWhy')}
      </SimpleButton>
      {request.error ? (
        <NiceError buttonLabel={t('retry')} error={request.error} onButtonPress={resubmit} />
      ) : (
        <SimpleButton
          {...BUTTON}
          disabled={request.loading}
          loading={request.loading}
          onPress={() => void ask()}
          style="outline"
        >
          {t('resubmitForReview')}
        </SimpleButton>
      )}
      {isArticleOpen ? (
        <HelpDocModal articleId={articleId} closeLabel={t('done')} onClose={() => setIsArticleOpen(false)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  status: { gap: 10 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  titleText: { flexShrink: 1 },
  actions: { gap: 8 },
});
