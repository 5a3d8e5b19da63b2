import { getNextStep, getTargetPath, parseStep } from './proSetupSteps';

test.each([
  { sourcePath: '%2Fjobs%3Fa%3Db', orgSlug: 'vela', path: '/jobs?a=b' },
  { sourcePath: '/100%', orgSlug: null, path: '/100%' },
  { sourcePath: undefined, orgSlug: 'vela', path: '/my-org?slug=vela' },
  { sourcePath: '//vela.example', orgSlug: null, path: '/my-profile' },
  { sourcePath: undefined, orgSlug: null, path: '/my-profile' },
])('from "$sourcePath" the wizard ends on $path', ({ sourcePath, orgSlug, path }) => {
  expect(getTargetPath(sourcePath, orgSlug)).toBe(path);
});

test('one step follows the other', () => {
  expect([parseStep('website'), parseStep('elsewhere'), parseStep(undefined)]).toEqual([
    'website',
    null,
    null,
  ]);
  expect(getNextStep('welcome')).toBe('button');
  expect(getNextStep('bioLink')).toBeNull();
});
