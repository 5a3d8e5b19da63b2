import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { RejectedLevel, SubmittedLevel } from '@/core/vocabulary/enums';
import { CompleteProfileButton } from '@/member/limited/CompleteProfileButton';
import { ProfileReviewStatusContent } from '@/member/limited/ProfileReviewStatusContent';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { ChecklistItem, TASK_GAP } from '@/ui/controls/Checklist';
import { ProgressBar } from '@/ui/controls/ProgressBar';
import { AccentGradient } from '@/ui/theme/gradients';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getProfileChecklist, type ProfileChecklist } from './profileChecklist';

interface CompleteProfileChecklistProps {
  readonly session: LoggedInSession;
  /** A colour, or "gradient". */
  readonly bg?: string;
  /** Asks for the short form. */
  readonly collapsed?: boolean;
  readonly promptTitle?: string;
  readonly promptDescription?: string;
  /** `false` leaves out where the review stands. */
  readonly showReviewInfo?: boolean;
  readonly onRefresh?: () => unknown;
}

/** What is left to do before a profile is complete, and where its review stands. */
export function CompleteProfileChecklist(props: CompleteProfileChecklistProps) {
  const { session, bg, collapsed, promptTitle, promptDescription, showReviewInfo, onRefresh } = props;
  const { colors } = useTheme();
  const { profile, detail } = session;
  const checklist = getProfileChecklist(session);
  const isComplete = checklist.progressPercent === 100;
  const isInReview = [SubmittedLevel, RejectedLevel].includes(profile.securityLevel);
  const isGradient = bg === 'gradient';

  return (
    <View
      style={[
        styles.card,
        !isGradient && {
          borderWidth: 1,
          borderColor: bg ?? colors.darkDivider,
          backgroundColor: bg ?? colors.bg,
        },
        { gap: collapsed ? 8 : 30 },
      ]}
    >
      {isGradient ? <AccentGradient style={StyleSheet.absoluteFill} type="muted" /> : null}
      {isInReview && showReviewInfo !== false ? (
        <ProfileReviewStatusContent collapsed={collapsed} onRefresh={onRefresh} profile={profile} />
      ) : promptTitle ? (
        <View style={styles.prompt}>
          <Text accessibilityRole="header" center size={16} weight={600}>
            {promptTitle}
          </Text>
          {promptDescription ? (
            <Text center color={colors.semiMuted} lineHeight={1.4} size={14}>
              {promptDescription}
            </Text>
          ) : null}
        </View>
      ) : null}
      {isComplete ? null : !collapsed ? (
        <Tasks {...checklist} session={session} />
      ) : isInReview ? null : (
        <CompleteProfileButton
          height={36}
          profile={getDefaultOrgForRep(detail) ?? profile}
          style="primary"
          textSize={13}
        />
      )}
    </View>
  );
}

interface TasksProps extends ProfileChecklist {
  readonly session: LoggedInSession;
}

function Tasks({ checklist, keys, progressPercent, session }: TasksProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.tasks}>
      <View style={styles.title}>
        <Text accessibilityRole="header" size={16} style={styles.words} weight={600}>
          {t('completeYourProfile')}
        </Text>
        <Text color={colors.semiMuted} size={14} weight={500}>
          {`${progressPercent}%`}
        </Text>
      </View>
      <ProgressBar fill="gradient" height={5} percent={progressPercent} />
      <View style={styles.items}>
        {keys.map((key) => (
          <ChecklistItem key={key} task={checklist[key]!}>
            {t(key)}
          </ChecklistItem>
        ))}
        <WebsiteTask {...session} />
      </View>
    </View>
  );
}

/** A profile is complete without a website, so it doesn't count. */
function WebsiteTask({ profile: { id, slug }, detail, account }: LoggedInSession) {
  const isOwn = useSession().profile?.id === id;
  if (!isOwn) return null; // the set-up is for whoever opens it
  // It begins with the username, and ends there for whoever has chosen theirs.
  const route = account.oldSlug
    ? getSettingsRoute({ slug, section: 'website' })
    : { routeName: 'pro-setup' as const };
  return (
    <ChecklistItem task={{ completed: Boolean(detail.websiteEnabled), route }}>
      {t('portfolioWebsite')}
    </ChecklistItem>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 10, overflow: 'hidden' },
  prompt: { gap: 6 },
  tasks: { gap: 10 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  words: { flexShrink: 1 },
  items: { width: 210, maxWidth: '100%', alignSelf: 'center', gap: TASK_GAP, paddingTop: 10 },
});
