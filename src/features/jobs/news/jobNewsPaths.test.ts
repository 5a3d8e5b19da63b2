import { isNotificationForJobContract, isNotificationForJobPost } from './jobNewsPaths';

test.each<{ path: unknown; post: boolean; contract: boolean }>([
  { path: '/jobs/seeking-a-model-abc', post: true, contract: true },
  { path: '/jobs/abc', post: true, contract: true },
  { path: 'https://elsewhere.example/jobs/model-abc', post: true, contract: true },
  { path: '/jobs/model-abcd', post: false, contract: false },
  { path: '/jobs/abc/more', post: false, contract: false },
  { path: '/job-contract-detail?jobPostSlug=abc&contractId=8', post: true, contract: false },
  { path: '/job-contract-detail?contractId=7&tab=chat', post: false, contract: true },
  { path: '/jobs', post: false, contract: false },
  { path: 'http://[', post: false, contract: false },
  { path: 7, post: false, contract: false },
])('news at $path: about the post $post, about the contract $contract', ({ path, post, contract }) => {
  const content = { data: { path } };
  expect(isNotificationForJobPost(content, 'seeking-models-abc')).toBe(post);
  expect(isNotificationForJobContract(content, 7, 'abc')).toBe(contract);
});
