import { StyleSheet, View } from 'react-native';

import type { Session } from '@/core/session/session';
import type { Profile } from '@/domain/profile/profile';
import { useProfileAccountFetcher } from '@/domain/profile/useProfileAccountFetcher';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PrivateIcon } from '@/ui/icons/PrivateIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface PrivateWorkPromptProps {
  readonly viewer: Session;
  readonly profile: Pick<Profile, 'slug'>;
  readonly onShowPrivate: () => void;
}

/** Leads to the photos that only their owner sees. */
export function PrivateWorkPrompt({ viewer, profile, onShowPrivate }: PrivateWorkPromptProps) {
  const { colors } = useTheme();
  const { account } = useProfileAccountFetcher(viewer, profile.slug, {
    revalidate: true,
    useViewer: false,
    skipPermissionsCheck: true,
  });
  const count = account?.account.privateWorkCount ?? 0;
  if (count === 0) return null;

  const label = `${count} private photos`;
  return (
    <View style={styles.button}>
      <SimpleButton accessibilityLabel={label} height={36} onPress={onShowPrivate} style="outline">
        <View style={styles.label}>
          <PrivateIcon color={colors.semiMuted} size={16} />
          <Text color={colors.semiMuted} size={14} weight={500}>
            {label}
          </Text>
        </View>
      </SimpleButton>
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: '100%', paddingTop: 10 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
