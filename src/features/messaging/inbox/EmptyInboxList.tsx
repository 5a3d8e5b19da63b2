import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { PendingLevel } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { CompleteProfileButton } from '@/member/limited/CompleteProfileButton';
import { EmptyTab } from '@/ui/lists/EmptyTab';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface EmptyInboxListProps {
  readonly viewerSession: LoggedInSession;
  readonly profile: Profile;
  readonly text: string;
  /** For who has to finish their profile before others come to them. */
  readonly title: string;
  readonly hint: string;
}

/** Nothing has come yet. A new member learns what helps. */
export function EmptyInboxList({ viewerSession, profile, text, title, hint }: EmptyInboxListProps) {
  const { colors } = useTheme();
  const managesOthers = (viewerSession.detail.managedReps?.length ?? 0) > 0;
  if (managesOthers || profile.securityLevel !== PendingLevel) {
    return (
      <View style={styles.tab}>
        <EmptyTab text={text} />
      </View>
    );
  }
  return (
    <View style={[styles.box, { borderColor: colors.divider }]}>
      <Text center size={16} weight={600}>
        {title}
      </Text>
      <Text center color={colors.muted} size={14}>
        {hint}
      </Text>
      <CompleteProfileButton height={36} profile={profile} style="primary" textSize={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { padding: 15 },
  box: {
    alignSelf: 'center',
    maxWidth: 340,
    margin: 30,
    padding: 20,
    gap: 15,
    borderWidth: 1,
    borderRadius: 10,
  },
});
