import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { BLOCKING_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { useProfileBlocking } from './useProfileBlocking';

export interface ProfileBlockProps {
  readonly profile: Profile;
  readonly onRefresh: () => unknown;
  readonly onClose: () => void;
}

export function ProfileBlockDialog({ profile, onRefresh, onClose }: ProfileBlockProps) {
  const session = useLoggedInSession();
  const { colors } = useTheme();
  const setBlocked = useProfileBlocking(profile);
  const isBlocked = profile.blockStatus === 'blockedByViewer';

  const toggle = async () => {
    await setBlocked({
      blockerSlug: session.profile.slug,
      isBlocked: !isBlocked,
      onChanged: onRefresh,
    });
    onClose();
  };

  return (
    <ConfirmDialog
      confirmColor={colors.destructiveFg}
      confirmLabel={t(isBlocked ? 'unblockProfile' : 'blockProfile')}
      message={isBlocked ? undefined : <BlockingExplained />}
      onCancel={onClose}
      onConfirm={toggle}
      title={t(isBlocked ? 'unblockProfileQuestion' : 'blockProfileQuestion')}
    />
  );
}

function BlockingExplained() {
  const { colors } = useTheme();
  return (
    <>
      <Text color={colors.semiMuted} lineHeight={1.3} size={16}>
        {t('blockProfileMessage')}
      </Text>
      <HelpDocModalToggle articleId={BLOCKING_ARTICLE_ID} closeLabel={t('done')} hitSlop={12}>
        <Text lineHeight={1.3} size={16} textDecoration="underline">
          {t('learnMoreRegularCase')}
        </Text>
      </HelpDocModalToggle>
    </>
  );
}
