import { parseWorkFeedParams, type WorkFeedParams } from '@/features/photos/workFeedParams';
import { FormModal } from '@/ui/dialogs/FormModal';

import { FeedParamsForm } from './FeedParamsForm';

interface FeedParamsFormModalProps {
  readonly feedParams: WorkFeedParams;
  readonly defaultParams: WorkFeedParams;
  readonly onChangeFeedParams: (params: WorkFeedParams) => void;
  readonly onClose: () => void;
}

/** Tunes how the service ranks the feed. */
export function FeedParamsFormModal(props: FeedParamsFormModalProps) {
  const { feedParams, defaultParams, onChangeFeedParams, onClose } = props;
  const { profileSlug, refreshedAt, experimentalCategoryFeed } = feedParams;

  const submit = (values: object) => {
    const params = parseWorkFeedParams({
      values: { ...values },
      viewerSlug: profileSlug,
      refreshedAt,
      experimentalCategoryFeed,
      defaults: defaultParams,
    });
    onChangeFeedParams(params);
  };

  return (
    <FormModal
      defaultValues={{ ...feedParams }}
      onClose={onClose}
      onSubmit={submit}
      submitLabel="Update"
      title="Custom Feed Params"
    >
      <FeedParamsForm />
    </FormModal>
  );
}
