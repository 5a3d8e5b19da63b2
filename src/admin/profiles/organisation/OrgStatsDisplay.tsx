import { type TextKey, t } from '@/core/texts/translations';
import { formatCurrencyAmount, USD_SYMBOL } from '@/domain/money/money';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from '../displays/AdminPanel';
import { sumCounts } from '../displays/submissionCounts';
import type { OrgStats } from '../info/adminModeProfileInfo';

/** What an organisation received. */
export function OrgStatsDisplay({ stats }: { readonly stats: OrgStats }) {
  const { colors } = useTheme();
  const rows: readonly (readonly [label: TextKey, value: string | number])[] = [
    ['mtdSubmissions', sumCounts(stats.mtdStatusCounts)],
    ['mtdRevenue', formatCurrencyAmount(stats.mtdSubmissionRevenue, USD_SYMBOL)],
    ['lifetimeRevenue', formatCurrencyAmount(stats.totalSubmissionRevenue, USD_SYMBOL)],
  ];
  return (
    <AdminPanel>
      {rows.map(([label, value]) => (
        <Text key={label}>
          {t(label)}: <Text color={colors.semiMuted}>{value}</Text>
        </Text>
      ))}
    </AdminPanel>
  );
}
