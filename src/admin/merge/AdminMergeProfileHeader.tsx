import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { ProfileDupeReport } from '@/features/profile/profileDupe';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { RearrangeIcon } from '@/ui/icons/RearrangeIcon';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import { useTheme } from '@/ui/theme/themes';

import { DupeScore } from './DupeScore';
import { isMergeAllowed } from './mergeRules';
import { UnableToMergeWarning } from './UnableToMergeWarning';

interface AdminMergeProfileHeaderProps {
  /** Null while it is asked for. */
  readonly report: ProfileDupeReport | null;
  readonly onSwap?: () => void;
  /** Without it there is nothing left to merge. */
  readonly onMerge?: () => void;
}

/** What the service thinks of a merge, between the ways to turn it round and to begin it. */
export function AdminMergeProfileHeader({ report, onSwap, onMerge }: AdminMergeProfileHeaderProps) {
  const { colors } = useTheme();
  const isMobile = isMobileWidth(useWindowDimensions().width);
  const height = isMobile ? 40 : 48;
  return (
    <View style={styles.header}>
      <EvenlySplitRow spacer={10}>
        <View>
          {onSwap ? (
            <SimpleButton
              accessibilityLabel={t('swapProfiles')}
              height={height}
              onPress={onSwap}
              style="outline"
            >
              <View style={styles.sideways}>
                <RearrangeIcon color={colors.fg} size={isMobile ? 20 : 24} />
              </View>
            </SimpleButton>
          ) : null}
        </View>
        <View style={styles.score}>
          {report ? <DupeScore report={report} /> : <Spinner2 timeout={500} />}
        </View>
        <SimpleButton
          disabled={!onMerge || !report || !isMergeAllowed(report)}
          height={height}
          onPress={onMerge}
          style="primary"
          textSize={isMobile ? 14 : 16}
        >
          {t('mergeEllipsis')}
        </SimpleButton>
      </EvenlySplitRow>
      {report ? <UnableToMergeWarning report={report} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 10, padding: 10 },
  sideways: { transform: [{ rotate: '90deg' }] },
  score: { minHeight: 44, justifyContent: 'center' },
});
