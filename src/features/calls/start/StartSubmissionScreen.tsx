import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { getCurrentTimezoneOffsetMinutes } from '@/core/texts/dates';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors } from '@/ui/theme/palette';
import { ScreenTheme } from '@/ui/theme/themes';

import { useStartSubmission } from './useStartSubmission';

/** Where links and the login lead to: it begins the submission and makes room for its editor. */
export function StartSubmissionScreen() {
  const params = useRouteParams();
  const [orgSlug, catSlug] = [readText(params.orgSlug), readText(params.catSlug)];
  if (!orgSlug || !catSlug) throw new InvariantError('Missing call for the submission');

  const { startSubmission, startReq, modalContent } = useStartSubmission({
    orgSlug,
    catSlug,
    source: readText(params.source) ?? undefined,
    groupId: readText(params.groupId),
    redirect: true,
    showOwnerInfo: true,
  });
  const publisher = useProfileDetailFetcher(orgSlug, null, { revalidate: false, updateViewerSession: false });
  const orgId = publisher.data?.id ?? null;

  const start = () =>
    startSubmission({
      orgId,
      orgSlug,
      catSlug,
      pricingOptionId: readNumber(params.pricingOptionId) || null,
      isProOption: Boolean(readText(params.isProOption) ?? params.isProOption),
      tzOffset: readNumber(params.tzOffset) ?? getCurrentTimezoneOffsetMinutes(),
      buttonUsed: readText(params.buttonUsed),
    });
  const startNow = useEffectEvent(() => void start());
  const isIdle = !startReq.loading && !startReq.error;
  useEffect(() => {
    if (isIdle && orgId !== null) startNow();
  }, [isIdle, orgId]);

  const failure = startReq.error ?? (orgId === null ? publisher.error : null);
  const retry = () => (orgId === null ? publisher.refresh() : start());
  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav />
        <LoadingContent
          req={{ data: null, error: startReq.loading ? null : failure, refresh: retry }}
          sendErrorReport
          style={styles.content}
        >
          {() => null}
        </LoadingContent>
      </View>
      {modalContent}
    </ScreenTheme>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  content: { flex: 1, justifyContent: 'center' },
});
