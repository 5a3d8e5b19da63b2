import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { ApprovedLevel, PendingLevel, RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { CompleteProfileButton } from './CompleteProfileButton';
import { getLimitedMemberPrompt, type LimitedMemberAction } from './limitedMemberRules';
import { ProfileReviewStatusContent } from './ProfileReviewStatusContent';

interface LimitedMemberInfoModalProps {
  /** What the member wanted to do. */
  readonly source: LimitedMemberAction;
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** Says why a member cannot do something yet, and leads to what is missing. */
export function LimitedMemberInfoModal({ source, profile, onClose }: LimitedMemberInfoModalProps) {
  const { detail } = useLoggedInSession();
  const { bottom } = useAppInsets();
  const org = getDefaultOrgForRep(detail);
  const isWaitingForOrg = org !== null && org.securityLevel < ApprovedLevel;
  const isTitleAndButton =
    source !== 'comment' && (isWaitingForOrg || profile.securityLevel === PendingLevel);

  return (
    <ContentModal onClose={onClose} topSnapPoint={(isTitleAndButton ? 220 : 320) + bottom}>
      {(close) => (
        <View style={[styles.body, { paddingBottom: 30 + bottom }]}>
          {isWaitingForOrg ? (
            <OrgPrompt onClose={close} source={source} />
          ) : (
            <MemberPrompt profile={profile} source={source} />
          )}
        </View>
      )}
    </ContentModal>
  );
}

interface OrgPromptProps {
  readonly source: LimitedMemberAction;
  readonly onClose: () => void;
}

/** For whoever acts for an organisation that is not approved. */
function OrgPrompt({ source, onClose }: OrgPromptProps) {
  const isComment = source === 'comment';
  return (
    <>
      <Title>
        {isComment ? 'Your profile must be approved to comment' : t('limitedMemberActionDefaultPromptTitle')}
      </Title>
      {isComment ? <CommentDescription /> : null}
      <SimpleButton onPress={onClose} style="outline">
        {t('close')}
      </SimpleButton>
    </>
  );
}

interface MemberPromptProps {
  readonly source: LimitedMemberAction;
  readonly profile: Profile;
}

function MemberPrompt({ source, profile }: MemberPromptProps) {
  const { securityLevel } = profile;
  return (
    <>
      <Title>{t(getLimitedMemberPrompt(source, securityLevel))}</Title>
      {securityLevel === SubmittedLevel || securityLevel === RejectedLevel ? (
        <DarkTheme>
          <View style={styles.review}>
            <ProfileReviewStatusContent collapsed profile={profile} />
          </View>
        </DarkTheme>
      ) : (
        <>
          {securityLevel === PendingLevel && source === 'comment' ? <CommentDescription /> : null}
          <CompleteProfileButton height={48} profile={profile} style="primary" textSize={15} />
        </>
      )}
    </>
  );
}

function Title({ children }: { readonly children: string }) {
  return (
    <Text accessibilityRole="header" center lineHeight={1.3} size={20} weight={600}>
      {children}
    </Text>
  );
}

function CommentDescription() {
  const { colors } = useTheme();
  return (
    <Text center color={colors.semiMuted} lineHeight={1.4} size={15}>
      {t('pendingMemberCommentDescription')}
    </Text>
  );
}

const styles = StyleSheet.create({
  body: { width: '100%', maxWidth: 400, alignSelf: 'center', padding: 30, gap: 20 },
  review: { padding: 20, borderRadius: 12, backgroundColor: darkColors.panel2 },
});
