import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { InvariantError, isGoneError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import { Spinner2 } from '@/ui/controls/Spinner2';

import { NiceError } from './NiceError';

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

/**
 * What a screen shows of a request: a spinner that a quick answer never shows, an error, or the content. Behind the error
 * of a refresh the content lives on, with its open sheets and what is being written in them.
 */
export function LoadingContent<Data>(props: LoadingContentProps<Data>) {
  const { req, children, style, noViewWrapperWhenLoaded } = props;
  const { data, error } = req;
  const notice = error || data === null ? <RequestNotice {...props} /> : null;
  if (noViewWrapperWhenLoaded) return notice ?? children(getData(data));

  const hasContent = data !== null && !(error && (data === undefined || isGoneError(error)));
  return (
    <>
      {notice ? <View style={style}>{notice}</View> : null}
      {hasContent ? <View style={[style, notice && styles.hidden]}>{children(getData(data))}</View> : null}
    </>
  );
}

/** Stands in the content's place. */
function RequestNotice<Data>(props: LoadingContentProps<Data>) {
  const { req, style, placeholder, spinnerTimeout, sendErrorReport } = props;

  if (!req.error) {
    if (placeholder !== undefined) return placeholder;
    return (
      <View style={[styles.center, style]}>
        <Spinner2 timeout={typeof spinnerTimeout === 'number' ? spinnerTimeout : DEFAULT_SPINNER_TIMEOUT} />
      </View>
    );
  }

  const onRetry = props.onRetry ?? req.refresh;
  return (
    <View style={[styles.center, style]}>
      <NiceError
        buttonLabel={onRetry ? t('retry') : undefined}
        error={req.error}
        onButtonPress={onRetry}
        sendReport={sendErrorReport}
      />
    </View>
  );
}

function getData<Data>(data: Data | null | undefined): Data {
  if (data === undefined || data === null) throw new InvariantError('No data for request in LoadingContent');
  return data;
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  hidden: { display: 'none' },
});
