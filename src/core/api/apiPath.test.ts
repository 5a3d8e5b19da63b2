import { apiPath } from './apiPath';

test('inserted values stay within their segments', () => {
  expect(apiPath`/v2/works/${'a/../b?c#d e'}/loves/${12}`).toBe('/v2/works/a%2F..%2Fb%3Fc%23d%20e/loves/12');
  expect(apiPath`/v2/works/${'%2e%2e'}`).toBe('/v2/works/%252e%252e');
});

test.each([
  ['', 'InvariantError'],
  ['\ud800', 'InvariantError'],
  ['.', 'ApiNotFoundError'], // a link may name it
  ['..', 'ApiNotFoundError'],
])('%j is no segment: %s', (value, name) => {
  expect(() => apiPath`/v2/works/${value}`).toThrow(expect.objectContaining({ name }));
});
