import { getOwn } from '@/core/store/keyedRecord';
import { useStoreStateSelector } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { Field } from '@/ui/controls/Field';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';

import { useToggleWorkSensitiveContent } from './useToggleWorkSensitiveContent';

interface WorkSensitiveContentToggleProps {
  readonly work: Pick<Work, 'slug' | 'hasSensitiveContent'>;
  readonly onSensitiveContentChanged?: (hasSensitiveContent: boolean) => void;
}

/** Changes the mark at once: no form has to be saved for it. */
export function WorkSensitiveContentToggle(props: WorkSensitiveContentToggleProps) {
  const { work, onSensitiveContentChanged } = props;
  const toggle = useToggleWorkSensitiveContent();
  // A refused mark is taken back there.
  const isSensitive = useStoreStateSelector((state) =>
    Boolean((getOwn(state.worksBySlug, work.slug) ?? work).hasSensitiveContent),
  );

  return (
    <Field label={t('sensitiveContent')}>
      <SegmentedSelect
        onChange={(value) => {
          if (value === isSensitive) return;
          void toggle(work);
          onSensitiveContentChanged?.(value);
        }}
        options={[
          { value: false, label: t('no') },
          { value: true, label: t('yes') },
        ]}
        value={isSensitive}
      />
    </Field>
  );
}
