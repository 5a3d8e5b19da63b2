import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { LoadingContent } from '@/ui/theme/LoadingContent';
import { useScrollViewObserverForceVisibilityCheck } from '@/ui/theme/scrollObserver';

import { CallForWorkGridVirtualList } from '../list/CallForWorkGridVirtualList';
import { useSavedCallsForWorkFetcher } from './useSavedCallsForWorkFetcher';

interface SavedCallsForWorkContentProps {
  readonly viewerSession: LoggedInSession;
  readonly refreshKey: string | null;
}

/** The calls that the member wants to come back to. */
export function SavedCallsForWorkContent({ viewerSession, refreshKey }: SavedCallsForWorkContentProps) {
  const { width } = useWindowDimensions();
  const { slug } = viewerSession.profile;
  const { req, fetchMore, refresh } = useSavedCallsForWorkFetcher({ slug, refreshKey });
  useScrollViewObserverForceVisibilityCheck(req.data);

  return (
    <LoadingContent onRetry={refresh} req={req}>
      {(calls) => (
        <>
          <CallForWorkGridVirtualList
            calls={calls}
            containerWidth={width}
            groupId="saved-calls"
            id="saved-calls-for-work"
            onEndReached={fetchMore}
            paddingHorizontal={20}
          />
          {calls.length === 0 ? (
            <View style={styles.button}>
              <ButtonLink buttonStyle="primary" routeName="get-published">
                {t('viewCallsForWork')}
              </ButtonLink>
            </View>
          ) : null}
        </>
      )}
    </LoadingContent>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', minWidth: 250 } });
