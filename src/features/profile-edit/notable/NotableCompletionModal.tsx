import { StyleSheet, View } from 'react-native';

import { getProfileRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface NotableCompletionModalProps {
  readonly slug: string;
  readonly onClose: () => void;
}

/** Everything is done; the rest is up to us. */
export function NotableCompletionModal({ slug, onClose }: NotableCompletionModalProps) {
  const { colors } = useTheme();
  const router = useRouter();
  return (
    <ContentModal accessibilityLabel="Checklist Complete" closeOnNav handleScroll={false} onClose={onClose}>
      <View style={styles.content}>
        <Text accessibilityRole="header" center size={24} weight={600}>
          Checklist Complete
        </Text>
        <Text center color={colors.semiMuted} lineHeight={1.4} size={16}>
          Your profile is now eligible for the Notable badge. We'll review your profile and be in touch
          shortly.
        </Text>
        <View style={styles.button}>
          <SimpleButton
            onPress={() => router.navigate(getProfileRoute(slug, { isOwn: true }))}
            style="primary"
          >
            Got It
          </SimpleButton>
        </View>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: {
    alignSelf: 'center',
    gap: 10,
    width: 360,
    maxWidth: '100%',
    paddingVertical: 30,
    paddingHorizontal: 15,
  },
  button: { paddingTop: 30 },
});
