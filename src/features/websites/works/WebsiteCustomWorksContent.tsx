import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { WorkSelectTrigger } from '@/features/add-work/pick/WorkSelectTrigger';
import { RearrangeWorkItems } from '@/features/add-work/rearrange/RearrangeWorkItems';
import { createTempWorkFromSyncedWork } from '@/features/add-work/set/tempWork';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';
import { SimpleButton } from '@/ui/controls/SimpleButton';

interface WebsiteCustomWorksContentProps {
  readonly forProfile: Profile;
  readonly works: readonly Work[];
  readonly onAddWorks: (works: readonly Work[]) => void;
  readonly onRemoveWork: (workId: number) => void;
  readonly onChangeOrder: (workIds: readonly number[]) => void;
  readonly onClose: () => void;
}

export function WebsiteCustomWorksContent(props: WebsiteCustomWorksContentProps) {
  const { forProfile, works, onAddWorks, onRemoveWork, onChangeOrder, onClose } = props;
  const isEmpty = works.length === 0;

  return (
    <WorkSelectTrigger
      excludeWorkSlugs={works.map(({ slug }) => slug)}
      initialOpen={isEmpty}
      onCancel={isEmpty ? onClose : undefined}
      onSelect={onAddWorks}
      profile={forProfile}
      worksType="hot"
    >
      {(open) =>
        isEmpty ? (
          <View style={styles.center}>
            <SimpleButton customStyle={styles.button} onPress={open} style="primary">
              {t('addFromPortfolio')}
            </SimpleButton>
          </View>
        ) : (
          <View style={styles.filled}>
            <RearrangeWorkItems
              items={works.map((work, order) => createWorkItem(work, order, forProfile))}
              key={works.length} // other works begin a grid of their own
              onChangeOrder={onChangeOrder}
              onRemove={onRemoveWork}
            />
            <View style={styles.bar}>
              <SimpleButton customStyle={styles.button} onPress={open} style="outline">
                {t('addMorePhotos')}
              </SimpleButton>
            </View>
          </View>
        )
      }
    </WorkSelectTrigger>
  );
}

const createWorkItem = (work: Work, order: number, owner: Profile): EditableWorkSetItem => ({
  status: 'synced',
  id: work.id,
  work,
  order,
  tempWork: createTempWorkFromSyncedWork({ work, forProfile: owner, uploader: owner }),
  collectionEntry: { id: work.id, order },
  workMetadata: null,
});

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  filled: { flex: 1 },
  bar: { height: 70, alignItems: 'center', justifyContent: 'center' },
  button: { width: 240 },
});
