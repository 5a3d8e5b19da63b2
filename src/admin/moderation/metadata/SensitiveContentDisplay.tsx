import { View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { formatLocaleDateTime } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import type { WorkMetadata, WorkSensitiveContentHistory } from '@/domain/works/workMetadata';
import { getSensitiveContentHistory } from '@/domain/works/workStaffApi';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { TextLink } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { lastMarkRef } from '../work/useToggleWorkSensitiveContent';
import { getModerationLabels, readableWord } from './imageMetadata';
import { LabelSection } from './LabelSection';
import { MetadataChip } from './MetadataChip';

interface SensitiveContentDisplayProps {
  readonly metadata: WorkMetadata | null;
  readonly work: Work;
}

const getMark = (isSensitive: boolean) => t(isSensitive ? 'sensitiveContent' : 'noSensitiveContent');

/** Whether a work counts as sensitive, why, and who said so. */
export function SensitiveContentDisplay({ metadata, work }: SensitiveContentDisplayProps) {
  const { colors } = useTheme();
  const { slug, hasSensitiveContent } = work;
  const { req, refresh } = useFetcher(fetchHistory, { slug, hasSensitiveContent });
  const labels = getModerationLabels(metadata);

  return (
    <MetadataChip
      bg={hasSensitiveContent ? colors.errorBg : colors.bg}
      disabled={!labels && !req.data?.length}
      heading={t('sensitiveContent')}
      label={getMark(hasSensitiveContent)}
    >
      {labels ? (
        <LabelSection labels={labels} labelStyle={{ width: '50%' }} title={t('moderationLabels')} />
      ) : null}
      <Text accessibilityRole="header" size={18} style={{ marginVertical: 10 }} weight={500}>
        {t('history')}
      </Text>
      <LoadingContent req={{ ...req, refresh }}>
        {(changes) => changes.map((change) => <HistoryEntry change={change} key={change.id} />)}
      </LoadingContent>
    </MetadataChip>
  );
}

function HistoryEntry({ change }: { readonly change: WorkSensitiveContentHistory }) {
  const { colors } = useTheme();
  const { hasSensitiveContent, reason, changedBy, dateChanged } = change;
  const date = formatLocaleDateTime(new Date(dateChanged), { dateStyle: 'short', timeStyle: 'short' });
  return (
    <View style={{ paddingHorizontal: 20, paddingVertical: 10, backgroundColor: colors.panel1 }}>
      <Text>
        {getMark(hasSensitiveContent)}
        {reason ? ` (${readableWord(reason)})` : ''}
      </Text>
      <Text color={colors.mutedText} size={12}>
        {changedBy ? (
          <TextLink {...getProfileRoute(changedBy.slug)} color={colors.semiMuted}>
            {changedBy.fullName}
          </TextLink>
        ) : (
          <Text color={colors.semiMuted}>{t('moderationLabelMetadataService')}</Text>
        )}
        {` - ${date}`}
      </Text>
    </View>
  );
}

/** A new mark adds to the history, as soon as the service has it. */
async function fetchHistory(apiClient: ApiClient, { slug }: Pick<Work, 'slug' | 'hasSensitiveContent'>) {
  await lastMarkRef.current;
  return getSensitiveContentHistory(apiClient, { slug });
}
