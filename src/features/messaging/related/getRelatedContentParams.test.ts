import type { JobContractAndPost } from '@/domain/jobs/jobContractApi';
import type { RelatedContentEntry } from '@/domain/messages/conversation';

import { getRelatedContentParams } from './getRelatedContentParams';

const pair = (contractId: number, postId: number, dateClientLastActivity: number) =>
  ({ contract: { id: contractId, dateClientLastActivity }, post: { id: postId } }) as JobContractAndPost;
const old = pair(1, 10, 100);
const latest = pair(2, 20, 200);
const barePost: RelatedContentEntry = { contentType: 'jobPost', id: 10, data: { id: 10, dateCreated: 900 } };

test.each([
  { name: 'the contract that the link names', type: 'jobContract', id: 1, gives: old },
  { name: 'the latest, where that one is not known', type: 'jobContract', id: 99, gives: latest },
  { name: 'the named post with its contract, not the bare post', type: 'jobPost', id: 10, gives: old },
  {
    name: 'only the slug of a post that nobody applied for',
    type: 'jobPost',
    id: 99,
    gives: { jobPostSlug: 's' },
  },
  { name: 'the latest contract before any post', type: null, id: null, gives: latest },
] as const)('a talk is about $name', ({ type, id, gives }) => {
  const found = getRelatedContentParams({
    relatedContentType: type,
    relatedContentId: id,
    relatedContentSlug: 's',
    contractsInRange: [latest, old],
    relatedContentDataFromMessages: [barePost, { contentType: 'jobContract', id: 5, data: 'broken' }],
  });
  expect(found).toEqual(gives);
});
