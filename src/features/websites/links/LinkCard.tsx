import { DotsSixVerticalIcon } from 'phosphor-react-native/src/icons/DotsSixVertical';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { DragHandle, useIsDragged } from '@/ui/controls/DraggableGridBlock';
import { SwitchInput } from '@/ui/controls/SwitchInput';
import { EditIcon } from '@/ui/icons/EditIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { WebsiteLink } from '../websiteSettings';

interface LinkCardProps {
  readonly link: WebsiteLink;
  readonly onSelect: (link: WebsiteLink) => void;
  readonly onChangeEnabled: (enabled: boolean) => void;
}

export function LinkCard({ link, onSelect, onChangeEnabled }: LinkCardProps) {
  const { title, url, emoji, enabled } = link;
  const { colors } = useTheme();
  const isDragged = useIsDragged();

  return (
    <View style={[styles.card, { backgroundColor: colors.panel1 }, isDragged && styles.lifted]}>
      <DragHandle label={t('moveLink', { title })} style={styles.handle}>
        <DotsSixVerticalIcon color={colors.muted} size={22} weight="bold" />
      </DragHandle>
      <Pressable
        accessibilityRole="button"
        onPress={() => onSelect(link)}
        style={({ pressed }) => [styles.texts, pressed && styles.pressed]}
      >
        <View style={styles.title}>
          <Text numberOfLines={1} size={15} style={styles.shrinking} weight={600}>
            {emoji ? `${emoji} ${title}` : title}
          </Text>
          <EditIcon color={colors.muted} size={14} />
        </View>
        <Text color={colors.mutedText} numberOfLines={1} size={13}>
          {url.replace(/^https?:\/\/(www\.)?/i, '')}
        </Text>
      </Pressable>
      <SwitchInput accessibilityLabel={t('showLink', { title })} onChange={onChangeEnabled} value={enabled} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 12, borderRadius: 10 },
  lifted: { boxShadow: '0 6px 16px rgba(0, 0, 0, 0.25)' },
  handle: { width: 40, height: '100%', alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, height: '100%', justifyContent: 'center', gap: 3, marginRight: 12 },
  pressed: { opacity: 0.6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
});
