import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { getFollowStatus } from '@/domain/profile/followedState';
import { getConversationRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { InboxIcon } from '@/ui/icons/InboxIcon';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { FollowedIconButton } from './FollowedIconButton';

interface MessageAfterFollowProps {
  readonly slug: string;
  readonly name: string;
  readonly status: ReturnType<typeof getFollowStatus>;
  readonly onUnfollow: () => void;
}

/** What takes the place of a follow button: a message, and the way back. */
export function MessageAfterFollow({ slug, name, status, onUnfollow }: MessageAfterFollowProps) {
  const { colors } = useTheme();
  const router = useRouter();
  const hasLargeText = useHasLargeText();

  return (
    <View style={styles.row}>
      <View style={styles.message}>
        <SimpleButton
          accessibilityLabel={`${t('message')}: ${name}`}
          height={32}
          onPress={() =>
            router.navigate(getConversationRoute({ otherSlug: slug, message: true, body: null }))
          }
          style="outline"
          textSize={13}
        >
          {hasLargeText ? <InboxIcon color={colors.fg} size={17} /> : t('message')}
        </SimpleButton>
      </View>
      <View style={styles.followed}>
        <FollowedIconButton status={status} name={name} onUnfollow={onUnfollow} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  message: { flex: 1 },
  followed: { width: 32 },
});
