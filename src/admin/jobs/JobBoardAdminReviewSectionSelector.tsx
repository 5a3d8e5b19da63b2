import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translations';
import { FilterPill } from '@/ui/controls/FilterPill';
import { FilterPillGroup } from '@/ui/controls/FilterPillGroup';

interface JobBoardAdminReviewSectionSelectorProps {
  readonly reviewType: string;
  readonly onChangeReviewType: (type: 'post' | 'contract') => void;
  readonly style?: StyleProp<ViewStyle>;
}

/** Chooses what our team looks through. */
export function JobBoardAdminReviewSectionSelector(props: JobBoardAdminReviewSectionSelectorProps) {
  const { reviewType, onChangeReviewType, style } = props;
  return (
    <View style={style}>
      <FilterPillGroup>
        <FilterPill
          active={reviewType === 'post'}
          label={t('jobPosts')}
          onChange={() => onChangeReviewType('post')}
        />
        <FilterPill
          active={reviewType === 'contract'}
          label={t('applications')}
          onChange={() => onChangeReviewType('contract')}
        />
      </FilterPillGroup>
    </View>
  );
}
