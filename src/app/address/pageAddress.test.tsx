/*
 * Checks which path stands for an open screen, with the linking configuration of a member and of a
 * visitor.
 */
import { LOGGED_IN_LINKING_CONFIG, LOGGED_OUT_LINKING_CONFIG } from '@/navigation/paths/linkingConfig';

import { getPageAddress } from './pageAddress';

// Each row holds a route name, its parameters and the expected path. In the first row refreshedAt
// is dropped as a passing parameter and category as null, so type alone shapes the path.
test.each([
  ['feed-screen', { refreshedAt: 5, type: 'latest', category: null }, '/feed/latest'],
  ['feed-screen', { category: 'all' }, '/feed/popular'], // "/feed" is what the member follows
  ['profile', { slug: 'ana', tab: 'latest' }, '/ana?tab=latest'],
  ['profile', { slug: 'ana', tab: 'latest', section: 'team' }, '/ana?section=team&tab=latest'],
  ['job-post-detail', { slug: 'x' }, '/jobs/x'],
  ['list-work-detail', { slug: 'x', collection: 'list/best' }, '/works/x?collection=list%2Fbest'],
  ['add-work', { slug: 'ana' }, '/add-work?slug=ana'], // its path in the web app means nothing here
  ['inbox-other', { slug: 'ana', tab: 'messages' }, '/ana/messages'],
  ['reset-password-logged-in', { token: 't' }, '/reset-password?token=t'],
  ['mission', undefined, '/'], // "/mission" is a member
])('the address of %s %o is %s', (name, params, address) => {
  expect(getPageAddress({ name, params }, LOGGED_IN_LINKING_CONFIG)).toBe(address);
});

test('a visitor on the start screen comes back to it', () => {
  // The target has to survive inside the query, so its slash comes out as %2F.
  const route = { name: 'start', params: { target: '/jobs' } };
  expect(getPageAddress(route, LOGGED_OUT_LINKING_CONFIG)).toBe('/start?target=%2Fjobs');
});
