import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { BLOCKING_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface BlockedStatusInfoProps {
  readonly profile: Pick<Profile, 'blockStatus'>;
  readonly height: number;
  readonly bg?: string;
}

/** Says who blocked whom, in the place of what the two could do with each other. */
export function BlockedStatusInfo({ profile, height, bg }: BlockedStatusInfoProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { minHeight: height, backgroundColor: bg ?? colors.panel1 }]}>
      <BlockIcon color={colors.fg} size={24} />
      <Text size={16} style={styles.text} weight={600}>
        {t(profile.blockStatus === 'blockedByViewer' ? 'youBlockedThem' : 'youAreBlocked')}
      </Text>
      <HelpDocIcon articleId={BLOCKING_ARTICLE_ID} color={colors.semiMuted} size={14} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderRadius: 10,
  },
  text: { flexShrink: 1 },
});
