import { StyleSheet, View } from 'react-native';

import { isName } from '@/core/api/apiPath';
import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

interface ProfileLoadErrorProps {
  readonly error: Error;
  readonly slug: string;
  readonly onRetry: () => Promise<void>;
}

/** In the place of a profile that can't be shown. */
export function ProfileLoadError({ error, slug, onRetry }: ProfileLoadErrorProps) {
  const { colors } = useTheme();
  const { back } = useRouter();
  const reason = getReason(error, slug);
  return (
    <View style={[styles.panel, { backgroundColor: colors.bg }]}>
      {reason ? (
        <NiceError {...reason} buttonLabel={t('goBack')} onButtonPress={back} />
      ) : (
        <NiceError buttonLabel={t('retry')} error={error} onButtonPress={onRetry} />
      )}
    </View>
  );
}

/** What no second try would change. */
function getReason({ name, message }: Error, slug: string) {
  if (name === 'ApiUnauthorizedError') {
    return { title: t('unauthorizedTitle'), message: t('unauthorizedMessage') };
  }
  const isMissing = name === 'ApiNotFoundError' && (message === 'Profile not found' || !isName(slug));
  return isMissing ? { title: t('notFoundTitle'), message: t('notFoundMessage', { path: slug }) } : null;
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
});
