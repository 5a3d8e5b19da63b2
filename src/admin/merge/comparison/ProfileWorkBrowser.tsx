import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { WorkFeed } from '@/features/feed/WorkFeed';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { MeasureView } from '@/ui/controls/MeasureView';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';

const TYPES = ['latest', 'private'] as const;

interface ProfileWorkBrowserProps {
  readonly profileSlug: string;
  /** How many works the first page has. */
  readonly workLimit: number;
  readonly publicWorkCount: number;
  readonly privateWorkCount: number;
}

/** A profile's works: those that everybody sees, or the others. */
export function ProfileWorkBrowser(props: ProfileWorkBrowserProps) {
  const { profileSlug, workLimit, publicWorkCount, privateWorkCount } = props;
  const { width, height } = useWindowDimensions();
  const isMobile = isMobileWidth(width);
  const [type, setType] = useState<(typeof TYPES)[number]>('latest');
  const collectionId = getProfileWorksCollectionId(profileSlug, type);
  const labels = {
    latest: t('publicCount', { count: publicWorkCount }),
    private: t('privateCount', { count: privateWorkCount }),
  };
  const fetcher = useWorkCollectionFetcher({ collectionId, initialLimit: workLimit });

  return (
    <View style={styles.browser}>
      <SegmentedSelect
        height={36}
        onChange={setType}
        optionClassName={isMobile ? styles.narrow : null}
        options={TYPES.map((value) => ({ value, label: labels[value] }))}
        textSize={isMobile ? 12 : 14}
        value={type}
      />
      {fetcher.works?.length ? (
        <MeasureView style={styles.works}>
          {(box) => (
            <WorkFeed
              {...fetcher}
              collectionId={collectionId}
              containerHeight={height}
              containerWidth={box.width}
              insetBottom={0}
              insetTop={0}
              isModerator
              minCols={isMobile ? 2 : 3}
              workDetailRouteName="standalone-work-detail"
            />
          )}
        </MeasureView>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  browser: { gap: 10 },
  narrow: { paddingHorizontal: 8 },
  works: { minHeight: 300 },
});
