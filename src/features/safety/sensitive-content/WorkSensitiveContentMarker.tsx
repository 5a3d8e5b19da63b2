import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { isTextKey, t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { useToggleState } from '@/ui/controls/useToggleState';
import { SensitiveContentIcon } from '@/ui/icons/SensitiveContentIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { QuietLinkText, SensitiveContentHelpLink } from './SensitiveContentHelpLink';
import { WorkSensitiveContentUpdateConfirmDialog } from './SensitiveContentUpdateConfirmDialog';

interface SensitiveMarkerProps {
  readonly work: Pick<Work, 'slug'>;
  /** Says why the service takes the work for sensitive. */
  readonly metadata?: Pick<WorkMetadata, 'sensitiveContentReason'> | null;
  readonly style?: StyleProp<ViewStyle>;
  /** Clears the mark in place of the usual request. Whoever does that shows no marker afterwards. */
  readonly disableSensitiveContent?: () => unknown;
  /** Loads the work again, once the mark is gone. */
  readonly onRefreshWork?: () => void;
}

/** Says that a work counts as sensitive, and lets its makers disagree. */
export function WorkSensitiveContentMarker(props: SensitiveMarkerProps) {
  const { work, metadata, style, disableSensitiveContent, onRefreshWork } = props;
  const { colors } = useTheme();
  const reason = metadata?.sensitiveContentReason;
  const [isAsking, , ask, endAsking] = useToggleState(false);

  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }, style]}>
      <SensitiveContentIcon color={colors.fg} size={20} />
      <View style={styles.texts}>
        <Text size={14} weight={500}>
          {t('markedAsSensitiveContent')}
        </Text>
        {isTextKey(reason) ? (
          <Text color={colors.mutedText} size={14}>
            {t('sensitiveContentDetected', { type: t(reason) })}
          </Text>
        ) : null}
        <View style={styles.links}>
          <SensitiveContentHelpLink />
          <View style={[styles.rule, { backgroundColor: colors.divider }]} />
          <Pressable accessibilityRole="button" hitSlop={10} onPress={ask}>
            <QuietLinkText>{t('notSensitiveQ')}</QuietLinkText>
          </Pressable>
        </View>
      </View>
      {isAsking ? (
        <WorkSensitiveContentUpdateConfirmDialog
          disableSensitiveContent={disableSensitiveContent}
          onCancel={endAsking}
          onComplete={
            onRefreshWork &&
            (() => {
              endAsking();
              onRefreshWork();
            })
          }
          workSlug={work.slug}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', gap: 12, padding: 15, borderRadius: 10 },
  texts: { flex: 1, gap: 8 },
  links: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  rule: { width: 1, height: 16 },
});
