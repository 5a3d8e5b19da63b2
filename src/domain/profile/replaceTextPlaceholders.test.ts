import { replaceTextPlaceholders } from './replaceTextPlaceholders';

test('a text is filled with the names as they are', () => {
  const profile = { slug: 'ana', fullName: 'Ana $& {{slug}}', businessName: null };
  const text = '{{firstName}}|{{lastName}}|{{slug}} {{slug}}|{{businessName}}|{{other}}';
  expect(replaceTextPlaceholders(profile, text)).toBe('Ana|$& {{slug}}|ana ana||{{other}}');
  expect(replaceTextPlaceholders({ ...profile, fullName: 'Ana' }, '{{lastName}}')).toBe('');
});
