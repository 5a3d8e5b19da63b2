import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { ProfileDupeReport } from '@/features/profile/profileDupe';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { isMergeAllowed, isSwapNeeded } from './mergeRules';

/** Says why two profiles can't be merged, where they can't. */
export function UnableToMergeWarning({ report }: { readonly report: ProfileDupeReport }) {
  const { colors } = useTheme();
  const { reasonsCantBeMerged } = report;
  if (isMergeAllowed(report)) return null;
  return (
    <AlertBox padding={10} type="warning">
      <View>
        <Text weight={600}>{t('profilesCannotBeMerged')}</Text>
        {reasonsCantBeMerged.length > 0 ? (
          <Text color={colors.semiMuted}>{reasonsCantBeMerged.join(', ')}</Text>
        ) : null}
        {isSwapNeeded(report) ? <Text>{t('swapToMerge')}</Text> : null}
      </View>
    </AlertBox>
  );
}
