import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';

import { NiceError } from './NiceError';
import { useTheme } from './themes';

const DEFAULT_SPINNER_TIMEOUT = 500;

interface LoadingContentProps<Data> {
  readonly req: {
    readonly data: Data | null;
    readonly error?: unknown;
    readonly refresh?: () => unknown;
  };
  readonly children: (data: Data) => ReactNode;
  readonly style?: StyleProp<ViewStyle>;
  /** Shown while loading in place of the spinner; an empty one shows nothing. */
  readonly placeholder?: ReactNode;
  readonly spinnerTimeout?: number;
  readonly sendErrorReport?: boolean;
  /** In place of the request's own `refresh`. */
  readonly onRetry?: () => unknown;
  readonly noViewWrapperWhenLoaded?: boolean;
}

/** What a screen shows of a request: a spinner that a quick answer never shows, an error, or the content. */
export function LoadingContent<Data>(props: LoadingContentProps<Data>) {
  const { style, noViewWrapperWhenLoaded } = props;
  const content = <RequestContent {...props} />;
  return noViewWrapperWhenLoaded ? content : <View style={style}>{content}</View>;
}

function RequestContent<Data>(props: LoadingContentProps<Data>) {
  const { req, children, style, placeholder, spinnerTimeout, sendErrorReport } = props;
  const { colors } = useTheme();

  if (req.data === null && !req.error) {
    if (placeholder !== undefined) return placeholder;
    return (
      <View style={[styles.center, style]}>
        <Spinner2 timeout={typeof spinnerTimeout === 'number' ? spinnerTimeout : DEFAULT_SPINNER_TIMEOUT} />
      </View>
    );
  }

  if (req.error) {
    const onRetry = props.onRetry ?? req.refresh;
    return (
      <View style={[styles.center, style]}>
        <NiceError
          buttonLabel={onRetry ? t('retry') : undefined}
          colors={colors}
          error={req.error}
          onButtonPress={onRetry}
          sendReport={sendErrorReport}
        />
      </View>
    );
  }

  if (req.data === undefined || req.data === null) {
    throw new InvariantError('No data for request in LoadingContent');
  }
  return children(req.data);
}

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
