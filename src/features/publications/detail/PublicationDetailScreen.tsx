import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { canEditPublication } from '@/domain/profile/permissions';
import { useProfileDetailFetcher } from '@/domain/profile/useProfileDetailFetcher';
import { useRefocused } from '@/navigation/focus';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useToggleState } from '@/ui/controls/useToggleState';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Nav } from '@/ui/navigation/Nav';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';
import { WindowScrollView } from '@/ui/scrolling/WindowScrollView';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { ScreenTheme, useTheme } from '@/ui/theme/themes';

import { checkPublicationFeatureAllowed } from '../checkPublicationFeatureAllowed';
import type { Publication } from '../publication';
import { PublicationPreviewBar } from '../publish/PublicationPreviewBar';
import { PublicationPublishModal } from '../publish/PublicationPublishModal';
import { usePublicationFetcher } from '../usePublicationFetcher';
import { PubDetailContent } from './PubDetailContent';

/** From here on the title in the page is out of sight. */
const TITLE_END = 150;

/** An issue of a magazine, with the stories in it. */
export function PublicationDetailScreen() {
  checkPublicationFeatureAllowed();
  const params = useRouteParams();
  const [orgSlug, pubSlug] = [readText(params.orgSlug), readText(params.pubSlug)];
  if (!orgSlug || !pubSlug) throw new InvariantError('Missing org or publication slug');

  const session = useSession();
  const publication = usePublicationFetcher({ orgSlug, pubSlug });
  const org = useProfileDetailFetcher(orgSlug, null, { revalidate: false, updateViewerSession: false });
  const [isTitleShown, setIsTitleShown] = useState(false);
  const [isPublishing, , startPublishing, endPublishing] = useToggleState(false);
  const { data } = publication;
  const canEdit = data !== null && canEditPublication(session, data);
  const isPreview = canEdit && data.status === 'draft';
  // Its form is another screen, which leads back here.
  useRefocused(() => {
    if (canEdit) void publication.refresh();
  });

  return (
    <ScreenTheme type="dark">
      <View style={styles.screen}>
        <Nav
          bg={isPreview ? darkColors.bg : getTransparentColor(darkColors.bg, 200)}
          title={data && isTitleShown ? <PublicationNavTitle publication={data} /> : null}
        />
        {isPreview ? <PublicationPreviewBar onStartPublish={startPublishing} publication={data} /> : null}
        <WindowScrollView
          keyboardDismissMode="interactive"
          keyboardShouldPersistTaps="handled"
          onScroll={({ nativeEvent }) => setIsTitleShown(nativeEvent.contentOffset.y > TITLE_END)}
          scrollEventThrottle={100}
          showsVerticalScrollIndicator={false}
        >
          <TopNavSpacer />
          {isPreview ? <View style={styles.previewSpace} /> : null}
          <LoadingContent req={publication} style={styles.loading}>
            {(loaded) => (
              <LoadingContent req={org} style={styles.loading}>
                {(owner) =>
                  owner.detail ? (
                    <ScrollViewObserver>
                      <PubDetailContent onRefresh={publication.refresh} org={owner} publication={loaded} />
                    </ScrollViewObserver>
                  ) : null
                }
              </LoadingContent>
            )}
          </LoadingContent>
          <View style={styles.end} />
        </WindowScrollView>
        {data && isPublishing ? (
          <PublicationPublishModal
            onCancel={endPublishing}
            onComplete={() => {
              endPublishing();
              void publication.refresh();
            }}
            publication={data}
          />
        ) : null}
      </View>
    </ScreenTheme>
  );
}

/** Names the publication once its own title has scrolled away. */
function PublicationNavTitle({ publication }: { readonly publication: Publication }) {
  const { colors } = useTheme();
  return (
    <SlideIn amount={0} style={styles.title}>
      <Text center numberOfLines={1} size={14} weight={600}>
        {publication.owner.fullName}
      </Text>
      <Text center color={colors.semiMuted} numberOfLines={1} size={12}>
        {publication.title}
      </Text>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darkColors.bg },
  previewSpace: { height: 70 },
  loading: { minHeight: 200 },
  end: { height: 200 },
  title: { maxWidth: 200 },
});
