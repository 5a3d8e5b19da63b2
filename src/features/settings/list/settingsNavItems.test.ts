import {
  getCreativeSettingsNavItems,
  getOrgSettingsNavItems,
  getRouteWithFallback,
} from './settingsNavItems';

const getSections = (items: readonly { readonly section: string }[]) =>
  items.map(({ section }) => section).join(' ');

test('staff and magazines have sections of their own, at the end', () => {
  expect(getSections(getCreativeSettingsNavItems(true))).toBe(
    'profile website account notifications blocking admin',
  );
  expect(getSections(getOrgSettingsNavItems(true, true))).toBe(
    'profile blocking team website primary-contact notifications payouts admin',
  );
  expect(getSections(getOrgSettingsNavItems())).not.toMatch(/payouts|admin/);
});

test.each([
  { to: 'settings-list', type: 'creative', section: null, opens: null },
  { to: 'settings-list', type: 'creative', section: 'account', opens: 'account' },
  { to: 'settings-detail', type: 'organization', section: 'account', opens: 'profile' },
  { to: 'settings-detail', type: 'creative', section: 'team', opens: 'profile' },
  { to: 'settings-detail', type: 'organization', section: 'payouts', opens: 'profile' }, // no magazine
  { to: 'settings-detail', type: 'creative', section: null, opens: 'profile' },
] as const)('$to of $type at $section opens $opens', ({ to, type, section, opens }) => {
  expect(getRouteWithFallback(to, type, false, false, section, 'ana')).toEqual(
    opens
      ? { routeName: 'settings-detail', params: { slug: 'ana', section: opens } }
      : { routeName: 'settings-list', params: { slug: 'ana' } },
  );
});
