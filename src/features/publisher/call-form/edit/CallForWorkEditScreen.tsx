import { InvariantError } from '@/core/errors';
import { useSession } from '@/core/session/SessionProvider';
import { useStore } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import { getActiveAndRetiredPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { showChangedCall } from '@/domain/calls/submissionCategoryStore';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { readNumber, readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { CallFormPage } from '../CallFormPage';
import { useReturnToDashboard } from '../useReturnToDashboard';
import { CallForWorkEditForm } from './CallForWorkEditForm';
import { useOrgCategoryFetcher } from './useOrgCategoryFetcher';

/** Changes a call for work, and posts it once it is ready. */
export function CallForWorkEditScreen() {
  const params = useRouteParams();
  const orgSlug = readText(params.orgSlug);
  const categoryId = readNumber(params.categoryId);
  if (!orgSlug || !categoryId) throw new InvariantError('Missing call for work');

  return (
    <CallFormPage orgSlug={orgSlug}>
      {(org) => <EditContent categoryId={categoryId} org={org} />}
    </CallFormPage>
  );
}

function EditContent({ org, categoryId }: { readonly org: Profile; readonly categoryId: number }) {
  const session = useSession();
  const store = useStore();
  const returnToDashboard = useReturnToDashboard();
  const { categoryData, req, refresh } = useOrgCategoryFetcher(categoryId, {
    includeDeletedOpts: true,
  });
  useTrackPageView({
    title: t('editCallForWork'),
    contentGroup: 'submission-admin',
    eventType: 'viewedCategoryForm',
  });
  /** Who goes back to the call's page sees there what is stored by now. */
  const show = (call: SubmissionCategory) => {
    const [offered] = getActiveAndRetiredPricingOptions(call.pricingOptions ?? [], call.id);
    const shown = call.pricingOptions ? { ...call, pricingOptions: offered } : call;
    store.setState((state) => showChangedCall(state, shown));
  };

  return (
    <LoadingContent req={{ data: categoryData, error: categoryData ? null : req.error, refresh }}>
      {({ category }) => {
        // Whoever looks after several magazines can have one's call under another's address.
        const owner = category.owner.id === org.id ? org : category.owner;
        const leave = () => returnToDashboard({ slug: owner.slug, categoryId });
        return (
          <CallForWorkEditForm
            category={category}
            isAdmin={isStaffAdmin(session)}
            onCancel={leave}
            onSave={(saved) => {
              show(saved);
              leave();
            }}
            onStored={show}
            org={owner}
          />
        );
      }}
    </LoadingContent>
  );
}
