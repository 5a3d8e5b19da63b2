import { useRef } from 'react';

import { InvariantError } from '@/core/errors';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { useRefocused } from '@/navigation/focus';
import { readText } from '@/navigation/readParams';
import { getEditCallForWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { LoadingContent } from '@/ui/loading/LoadingContent';

import { CallFormPage } from '../CallFormPage';
import { useReturnToDashboard } from '../useReturnToDashboard';
import { CallForWorkAddForm } from './CallForWorkAddForm';
import { useMostRecentPublishedCategoryFetcher } from './useMostRecentPublishedCategoryFetcher';

/** Starts a call for work; all but its title is asked on the next screen. */
export function CallForWorkAddScreen() {
  const orgSlug = readText(useRouteParams().orgSlug);
  if (!orgSlug) throw new InvariantError('Missing organisation slug');
  useTrackPageView({
    title: t('addCallForWork'),
    contentGroup: 'submission-admin',
    eventType: 'viewedCategoryAdd',
  });

  return <CallFormPage orgSlug={orgSlug}>{(org) => <CallForWorkAddScreenContent org={org} />}</CallFormPage>;
}

function CallForWorkAddScreenContent({ org }: { readonly org: Profile }) {
  const router = useRouter();
  const returnToDashboard = useReturnToDashboard();
  const { req, refresh } = useMostRecentPublishedCategoryFetcher(org.id);
  const addedRef = useRef<SubmissionCategory | null>(null);
  const goOn = () => {
    if (!addedRef.current || !router.isFocused()) return;
    // Going back from the new call must not lead here: that would start another one.
    router.replace(getEditCallForWorkRoute({ orgSlug: org.slug, categoryId: addedRef.current.id }));
  };
  useRefocused(goOn); // the member was elsewhere when it was made

  return (
    <LoadingContent req={{ ...req, refresh }}>
      {({ category }) => (
        <CallForWorkAddForm
          onAdd={(call) => {
            addedRef.current = call;
            goOn();
          }}
          onCancel={() => returnToDashboard({ slug: org.slug })}
          org={org}
          previousCategory={category}
        />
      )}
    </LoadingContent>
  );
}
