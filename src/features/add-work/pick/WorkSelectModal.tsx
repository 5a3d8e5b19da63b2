import { StyleSheet } from 'react-native';

import type { RequestState } from '@/core/requests/useRequestReducer';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { FormModal } from '@/ui/dialogs/FormModal';
import { PagedList, type PagedListProps } from '@/ui/lists/PagedList';

import { WorkSelectItem } from './WorkSelectItem';

const COLUMNS = 3;

interface WorkSelectModalProps {
  readonly title: string;
  readonly submitLabel: string;
  readonly submitState: RequestState<unknown>;
  readonly list: PagedListProps<Work>['list'];
  readonly selectedWorks: readonly Work[];
  readonly onSelectWork: (work: Work) => void;
  readonly onSubmit: () => unknown;
  readonly onClose: () => void;
}

/** Works in a grid, to choose any number of them. */
export function WorkSelectModal(props: WorkSelectModalProps) {
  const { list, selectedWorks, onSelectWork, ...modalProps } = props;
  return (
    <FormModal {...modalProps} handleScroll={false} isDirty={selectedWorks.length > 0}>
      <PagedList
        empty={t('noResults')}
        extraData={selectedWorks}
        keyOf={({ id }) => id}
        list={list}
        numColumns={COLUMNS}
        style={styles.list}
      >
        {(work) => (
          <WorkSelectItem
            columns={COLUMNS}
            onSelect={onSelectWork}
            selected={selectedWorks.some(({ slug }) => slug === work.slug)}
            work={work}
          />
        )}
      </PagedList>
    </FormModal>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
