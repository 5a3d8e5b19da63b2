import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from '../displays/AdminPanel';
import { LogEntry } from '../displays/LogEntry';
import { type BotReview, getBotReviewHeading, hasFailed } from './botReview';

export function BotReviewEntry({ entry }: { readonly entry: BotReview }) {
  const { colors } = useTheme();
  return (
    <LogEntry date={entry.dateCreated} heading={getBotReviewHeading(entry)}>
      <AdminPanel>
        <Text color={colors.semiMuted} lineHeight={1.4}>
          {hasFailed(entry) ? entry.statusText : entry.review}
        </Text>
      </AdminPanel>
    </LogEntry>
  );
}
