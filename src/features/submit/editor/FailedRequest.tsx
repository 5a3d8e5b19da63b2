import { StyleSheet, View } from 'react-native';

import type { RequestState } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

interface FailedRequestProps {
  readonly req: Pick<RequestState<unknown>, 'loading' | 'error'>;
  /** What did not work. */
  readonly title: string;
  readonly onRefresh: () => void;
}

export function FailedRequest({ req, title, onRefresh }: FailedRequestProps) {
  const { colors } = useTheme();
  if (!req.error || req.loading) return null;
  return (
    <View style={styles.panel}>
      <NiceError
        buttonLabel={t('refreshSubmission')}
        colors={colors}
        message={getFriendlyErrorInfo(req.error).message}
        onButtonPress={onRefresh}
        title={title}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { marginBottom: 20 } });
