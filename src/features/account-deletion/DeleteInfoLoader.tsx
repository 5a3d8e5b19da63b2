import type { ReactNode } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import type { LoggedInSession } from '@/core/session/session';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { fetchDeleteInfo, fetchDeleteInventory } from './deleteRequestApi';
import { type DeleteStep, type DeleteWizardInfo, getOwnedProfiles, type ProfileLoss } from './deleteRules';

interface DeleteInfoLoaderProps {
  readonly session: LoggedInSession;
  /** The chosen profile. */
  readonly slug: string;
  readonly step: DeleteStep;
  readonly children: (wizard: DeleteWizardInfo) => ReactNode;
}

/** Finds out what goes with the chosen profile, and draws the step around it. */
export function DeleteInfoLoader({ session, slug, step, children }: DeleteInfoLoaderProps) {
  const isOwn = slug === session.profile.slug;
  const slugs = [slug, ...(isOwn ? getOwnedProfiles(session).map((profile) => profile.slug) : [])];
  const { req, refresh } = useFetcher(fetchProfilesDeleteInfo, { slugs });
  return (
    <StartStepLayout canGoBack contentAlign={req.data ? 'top' : 'center'} key={step} paddingTop={100}>
      <LoadingContent req={{ ...req, error: req.loading ? null : req.error, refresh }} spinnerTimeout={0}>
        {([chosen, ...orgsInfo]) => {
          const ownType = orgsInfo.length > 0 ? 'orgOwnerDelete' : 'personalDelete';
          return children({ ...chosen!, orgsInfo, deleteType: isOwn ? ownType : 'orgDelete' });
        }}
      </LoadingContent>
    </StartStepLayout>
  );
}

/** What goes with each of these profiles, in their order. */
export function fetchProfilesDeleteInfo(
  apiClient: ApiClient,
  { slugs }: { readonly slugs: readonly string[] },
): Promise<ProfileLoss[]> {
  return Promise.all(
    slugs.map(async (slug) => {
      const [info, inventory] = await Promise.all([
        fetchDeleteInfo(apiClient, { slug }),
        fetchDeleteInventory(apiClient, { slug, deletingSubmissions: true }),
      ]);
      return { info, inventory };
    }),
  );
}
