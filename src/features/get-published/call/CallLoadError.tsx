import { t } from '@/core/texts/translations';
import { useRouter } from '@/navigation/router';
import { NiceError } from '@/ui/loading/NiceError';
import { useTheme } from '@/ui/theme/themes';

interface CallLoadErrorProps {
  readonly error: Error;
  /** The name that the service doesn't know, if it is that. */
  readonly slug: string;
  readonly onRetry: () => Promise<void>;
}

/** In the place of a call that can't be shown. */
export function CallLoadError({ error, slug, onRetry }: CallLoadErrorProps) {
  const { colors } = useTheme();
  const { back } = useRouter();
  const { name, message } = error;
  const isMissing =
    (name === 'ApiNotFoundError' && message === 'Profile not found') || message === 'Category not found';
  return isMissing ? (
    <NiceError
      buttonLabel={t('goBack')}
      colors={colors}
      message={t('notFoundMessage', { path: slug })}
      onButtonPress={back}
      title={t('notFoundTitle')}
    />
  ) : (
    <NiceError buttonLabel={t('retry')} colors={colors} error={error} onButtonPress={onRetry} />
  );
}
