import {
  areWorkFiltersActive,
  DEFAULT_WORK_SEARCH_PARAMS,
  getWorkSearchFilterKeys,
  isWorkSearchActive,
  parseWorkSearchParams,
  stringifyWorkSearchParams,
  type WorkSearchParams,
} from './workSearchParams';

test.each<[Record<string, unknown>, WorkSearchParams]>([
  [{ text: '  ', search: ' red tones' }, { text: ' red tones' }],
  [{ workSlug: '', imageUrl: 'javascript:alert(1)', other: 'x' }, {}],
  [{ imageUrl: 'https://x.test/a.jpg' }, { imageUrl: 'https://x.test/a.jpg' }],
  [{ sort: 'newest', qualityBoost: 'none' }, { qualityBoost: 'none' }],
  [
    { includeGloballyMuted: '1', excludeSensitiveContent: 'yes', excludeAI: false },
    { includeGloballyMuted: true, excludeSensitiveContent: false, excludeAI: false },
  ],
  [{ includeGloballyMuted: '', excludeAI: 0 }, {}],
  [
    { workEmbeddingWeight: ' 0.5 ', textEmbeddingWeight: '0', similarityProbes: '30 or so' },
    { textEmbeddingWeight: 0, workEmbeddingWeight: 0.5 },
  ],
  [{ similarityProbes: 0, similaritySubselectLimit: ' ' }, {}],
])('%j reads as %j', (values, params) => {
  expect(parseWorkSearchParams(values)).toEqual(params);
});

test('equal searches have equal ids, which leave out the defaults', () => {
  const one = parseWorkSearchParams({ sort: 'loves', text: 'red', excludeAI: true });
  const other = parseWorkSearchParams({ text: 'red', sort: 'loves' });
  expect(stringifyWorkSearchParams(one)).toBe('{"text":"red","sort":"loves"}');
  expect(stringifyWorkSearchParams(other)).toBe(stringifyWorkSearchParams(one));
  expect(stringifyWorkSearchParams(DEFAULT_WORK_SEARCH_PARAMS)).toBe('{}');
  expect(stringifyWorkSearchParams({ excludeSensitiveContent: true }, { alwaysShowSensitive: true })).toBe(
    '{"excludeSensitiveContent":true}',
  );
});

test('a subject makes a search, everything else filters it', () => {
  expect([{}, { text: '' }, { workSlug: 'w1' }].map(isWorkSearchActive)).toEqual([false, false, true]);
  expect(areWorkFiltersActive({ text: 'red', sort: undefined })).toBe(false);
  expect(getWorkSearchFilterKeys({ text: 'red', sort: 'loves', excludeAI: false })).toEqual([
    'sort',
    'excludeAI',
  ]);
});
