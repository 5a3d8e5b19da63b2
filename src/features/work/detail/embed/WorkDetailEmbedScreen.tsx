import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { InvariantError } from '@/core/errors';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import type { Work } from '@/domain/works/work';
import { getFeedWorkCollectionId } from '@/navigation/paths/feedTypes';
import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { Link } from '@/ui/navigation/Link';
import { ThemeProvider, useTheme } from '@/ui/theme/themes';

import { getWorkAddress, getWorkEmbedDimensions } from './workEmbed';
import { WorkEmbedCard } from './WorkEmbedCard';

/** What another site shows of a work: a card that leads to it. */
export function WorkDetailEmbedScreen() {
  const { slug, collection, scale, width, theme } = useRouteParams();
  const work = useStoreStateSelector((state) => getOwn(state.worksBySlug, String(slug)));
  const windowWidth = useWindowDimensions().width;
  if (!work) throw new InvariantError('Missing work in embed screen');

  const collectionId = readText(collection) ?? getFeedWorkCollectionId();
  return (
    <ThemeProvider type={theme === 'light' ? 'light' : 'dark'}>
      <EmbedPage
        collectionId={collectionId}
        scale={readNumber(scale) || 1}
        width={Math.trunc(readNumber(width) ?? windowWidth)}
        work={work}
      />
    </ThemeProvider>
  );
}

interface EmbedPageProps {
  readonly work: Work;
  readonly collectionId: string;
  readonly width: number;
  readonly scale: number;
}

function EmbedPage({ work, collectionId, width, scale }: EmbedPageProps) {
  const { colors } = useTheme();
  const session = useSession();
  const viewerProfileId = getViewerProfile(session)?.id ?? null;
  const { height } = getWorkEmbedDimensions(width, work, viewerProfileId);
  // It shrinks towards its middle; its top edge stays where it is.
  const transform = [{ translateY: (-height * (1 - scale)) / 2 }, { scale }];

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: colors.bg }}
    >
      <View style={{ transform }}>
        <Link href={getWorkAddress(work.slug, collectionId)} hrefAttrs={TOP_WINDOW}>
          <WorkEmbedCard viewerProfileId={viewerProfileId} width={width} work={work} />
        </Link>
      </View>
    </ScrollView>
  );
}

const TOP_WINDOW = { target: '_top' };

const styles = StyleSheet.create({ page: { alignItems: 'center' } });
