import type { ApiClient } from '@/core/api/ApiClient';
import { InvariantError } from '@/core/errors';
import { fetchDetailedSubmission } from '@/domain/submissions/submissionApi';
import { getSubmissionWorks } from '@/domain/submissions/submissionWorks';
import { fetchWorksForProfiles } from '@/domain/works/profileWorkApi';
import type { WorkCollectionFetchParams, WorkCollectionPage } from '@/domain/works/workCollection';
import { aggregateCredits } from '@/domain/works/workCredits';

/** The works of a submission, or with "/team" at the end of its id those of the people who made them. */
export async function fetchSubmissionWorkCollection(
  apiClient: ApiClient,
  { collectionId, offset, limit }: WorkCollectionFetchParams,
): Promise<WorkCollectionPage> {
  const [, idText, part] = collectionId.split('/');
  const id = Number(idText);
  if (!id) throw new InvariantError(`Invalid submission id: ${id}`);

  const submission = await fetchDetailedSubmission(apiClient, id, { includeDeletedWorks: true });
  const works = getSubmissionWorks(submission.workEntries, submission.statusDate);
  if (part !== 'team') return { works, total: null, complete: null };

  const slugs = aggregateCredits(works).map(({ creditedProfile }) => creditedProfile.slug);
  const teamWorks = await fetchWorksForProfiles({ apiClient, slugs, type: 'hot', offset, limit });
  return { works: teamWorks, total: null, complete: null };
}
