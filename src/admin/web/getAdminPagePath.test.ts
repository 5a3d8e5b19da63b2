import { getAdminPagePath } from './getAdminPagePath';

test.each([
  [{}, '/admin/dashboard'],
  [{ subpath: '' }, '/admin'],
  [{ subpath: 'profiles' }, '/admin/profiles'],
  [{ subpath: '/../login' }, '/admin/dashboard'],
  [{ subpath: '/%2e%2e/login' }, '/admin/dashboard'],
  [{ subpath: '/profiles', q: null }, '/admin/profiles'],
  [
    { subpath: '/support-requests', requestType: 'delete', requestStatus: 'a b&c' },
    '/admin/support-requests?requestStatus=a%20b%26c&requestType=delete',
  ],
  [{ subpath: '/newsletter?id=4', page: 2 }, '/admin/newsletter?id=4&page=2'],
])('%o opens %s', (params, path) => {
  expect(getAdminPagePath(params)).toBe(path);
});
