import { config } from '@/core/settings/config';

import { getProfileSlugFromTarget, normalizeLoginTargetPath } from './loginTarget';

test.each([
  { target: '', path: '/' },
  { target: 'inbox', path: '/inbox' },
  { target: '/jobs?tab=applied#top', path: '/jobs?tab=applied' },
  { target: '/feed?new&q=red dress', path: '/feed?new=&q=red+dress' },
  { target: 'https://elsewhere.example/vela?tab=team', path: '/vela?tab=team' },
  { target: 'https://elsewhere.example//evil.example/vela', path: '/evil.example/vela' },
  { target: '/login?ref=mail', path: '/?ref=mail' }, // back to the login
  { target: 'https://elsewhere.example//login', path: '/' },
  { target: '/homepage', path: '/' },
  { target: '/my/home', path: '/my/home' },
])('after a login, "$target" leads to $path', ({ target, path }) => {
  expect(normalizeLoginTargetPath(target)).toBe(path);
});

test('an address that can not be read leads to the first page', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  expect(normalizeLoginTargetPath('/share?page=https://pelgra.example/vela')).toBe('/');
  expect(log).toHaveBeenCalledWith('Invalid target: /share?page=https://pelgra.example/vela');
  log.mockRestore();
});

test.each([
  { target: '/vela/team?tab=all', slug: 'vela' },
  { target: `${config.appUrl}/vela`, slug: 'vela' },
  { target: 'https://www.elsewhere.example/vela', slug: 'vela' },
  { target: '/%E0%A4%A', slug: null },
  { target: '/feed', slug: null },
  { target: '/', slug: null },
  { target: '', slug: null },
  { target: 'https://', slug: null },
])('"$target" shows the profile $slug', ({ target, slug }) => {
  expect(getProfileSlugFromTarget(target)).toBe(slug);
});
