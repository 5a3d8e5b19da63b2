import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import type { WorkCollectionFetchParams } from '@/domain/works/workCollection';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { NoResults } from '@/ui/lists/NoResults';
import type { Size } from '@/ui/scrolling/ScrollContext';

import { WorkFeed, type WorkFeedProps } from './WorkFeed';

interface WorkFeedModalProps {
  readonly collectionId: string;
  readonly extraParams?: WorkCollectionFetchParams['extraParams'];
  readonly excludeSensitiveContent?: boolean;
  readonly title?: string;
  readonly renderWorkOverlay?: WorkFeedProps['renderWorkOverlay'];
  readonly onClose: () => void;
}

/** The works of one collection in a sheet. It is open for as long as it is drawn. */
export function WorkFeedModal(props: WorkFeedModalProps) {
  const { collectionId, extraParams, excludeSensitiveContent, title = 'Private Photos', onClose } = props;
  const session = useSession();
  const { insets } = useNavDimensions();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [size, setSize] = useState<Size | null>(null);
  const collection = useWorkCollectionFetcher({
    collectionId,
    extraParams,
    excludeSensitiveContent,
    revalidate: true,
  });

  return (
    <ContentModal
      footer={
        <View style={[styles.footer, { paddingBottom: insets.bottom + 10 }]}>
          <SimpleButton onPress={() => sheetRef.current?.dismiss()} style="outline">
            {t('close')}
          </SimpleButton>
        </View>
      }
      handleScroll={false}
      header={
        <SheetTitle size={14} weight={500}>
          {title}
        </SheetTitle>
      }
      onClose={onClose}
      ref={sheetRef}
    >
      <View
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
        style={styles.area}
      >
        <ContentModalScrollView showsVerticalScrollIndicator={false} style={styles.area}>
          {collection.works?.length === 0 ? <NoResults /> : null}
          {size && collection.works?.length ? (
            <WorkFeed
              {...collection}
              collectionId={collectionId}
              containerHeight={size.height}
              containerWidth={size.width}
              insetBottom={0}
              insetTop={0}
              isModerator={isModeratorAdmin(session)}
              minCols={3}
              renderWorkOverlay={props.renderWorkOverlay}
              workDetailRouteName="standalone-work-detail"
            />
          ) : null}
        </ContentModalScrollView>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  footer: { paddingHorizontal: 20, paddingTop: 10 },
});
