import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useFetcher } from '@/core/requests/useFetcher';
import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { ContentCategoryFollowPrompt } from '@/features/photos/genres/ContentCategoryFollowPrompt';
import { useContentCategoriesFollowed } from '@/features/photos/genres/useContentCategoriesFollowed';
import { useTopApprovedGenresFetcher } from '@/features/photos/genres/useTopApprovedGenresFetcher';
import { getProfileSlugFromTarget } from '@/member/login/loginTarget';
import { useRefocused } from '@/navigation/focus';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { FollowLoveStepProps } from './followLoveSteps';
import { useLoveWorksFeed } from './useLoveWorksFeed';

const PRELOAD_MS = 500;

export function FollowGenresStep(props: Omit<FollowLoveStepProps, 'navigating'>) {
  const { viewerSession, target, refreshKey, onContinue } = props;
  const { profile, detail } = viewerSession;
  const { req, refresh } = useTopApprovedGenresFetcher();
  const { followedSet } = useContentCategoriesFollowed(req.data);
  const followedGenres = req.data?.filter(({ slug }) => followedSet[slug]) ?? [];
  const followCount = followedGenres.length;
  const referrer = useFetcher(fetchReferringSlug, { slug: profile.slug }).req;

  const [isLeaving, setIsLeaving] = useState(false);
  const [hasLeft, setHasLeft] = useState(false);
  useRefocused(() => {
    setIsLeaving(false);
    setHasLeft(false);
  });
  const { works } = useLoveWorksFeed({
    viewerSlug: profile.slug,
    followedGenres,
    refreshKey,
    enabled: isLeaving && !hasLeft,
  });

  // The next step is about photos: it gets a moment to have some.
  const isReady = isLeaving && works !== null;
  const leave = useEffectEvent(() => {
    if (!isLeaving || hasLeft) return;
    setHasLeft(true);
    void trackEvent(viewerSession, { type: 'finishedFollowGenres', data: { followCount } });
    onContinue();
  });
  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(() => leave(), isReady ? 0 : PRELOAD_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, isReady]);
  const goOn = () => setIsLeaving(true);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton disabled={followCount === 0} loading={isLeaving} onPress={goOn} onSkip={goOn} />
      }
      buttonsPaddingBottom="small"
      canGoBack
    >
      {referrer.loading ? (
        <Spinner2 timeout={500} />
      ) : (
        <>
          <StartStepHeading
            subtitle={t(getDefaultOrgForRep(detail) ? 'followGenresHintBusiness' : 'followSomeGenresHint')}
            title={t('followSomeGenres')}
          />
          <View style={styles.genres}>
            <ContentCategoryFollowPrompt
              buttonStyle="outline"
              columns={false}
              referringProfileSlug={referrer.data ?? getProfileSlugFromTarget(target)}
              topCatsRefresh={refresh}
              topCatsReq={req}
            />
          </View>
        </>
      )}
    </StartStepLayout>
  );
}

interface TrackingSession {
  readonly trackingPurpose: string;
  readonly referringProfile?: Profile | null;
}

/** Whose page or link won the member; what that one makes is likely to please. */
async function fetchReferringSlug(apiClient: ApiClient, { slug }: ProfileSlug): Promise<string | null> {
  const visits = await apiClient.getRecords<TrackingSession>(
    apiPath`/v2/profiles/${slug}/tracking-sessions`,
    'trackingSession',
  );
  const signup = visits?.find(({ trackingPurpose }) => trackingPurpose === 'signup');
  return signup?.referringProfile?.slug ?? null;
}

const styles = StyleSheet.create({ genres: { marginTop: 30 } });
