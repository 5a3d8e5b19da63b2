import { StyleSheet, View } from 'react-native';

import { useNavDimensions } from '@/navigation/navDimensions';
import { SubjectContext } from '@/ui/controls/subject';
import { useScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { SlideIn } from '@/ui/theme/SlideIn';

import { EditableWorkItem } from '../card/EditableWorkItem';
import { getPhotoName } from '../card/workItemView';
import { useEditableWorkSetContext } from '../set/EditableWorkSetContext';
import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';
import { renderPortfolioWorkError } from './PortfolioWorkError';

/** The room above a field in which the member writes. */
const FIELD_MARGIN = 40;

/** The photos that are being added, each to be described. */
export function AddPortfolioWorkItems({ paddingHorizontal = 10 }: { readonly paddingHorizontal?: number }) {
  const { workItems } = useEditableWorkSetContext();
  const { contextualContentCategorySlug } = useAddPortfolioWorkContext();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  useScrollToFocusedInput({
    alignment: 'top',
    offset: insets.top + topNavHeight + subnavHeight + FIELD_MARGIN,
  });

  return workItems.length === 0 ? null : (
    <View style={[styles.list, { paddingHorizontal }]}>
      {workItems.map((item, index) => (
        <SlideIn
          amount={10}
          key={item.id}
          // What opens from a photo lies over the photos below it.
          style={{ zIndex: workItems.length - index }}
        >
          <SubjectContext value={getPhotoName(index, workItems.length)}>
            <EditableWorkItem
              contextualContentCategorySlug={contextualContentCategorySlug}
              index={index}
              item={item}
              renderError={renderPortfolioWorkError}
            />
          </SubjectContext>
        </SlideIn>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 20, paddingBottom: 30 } });
