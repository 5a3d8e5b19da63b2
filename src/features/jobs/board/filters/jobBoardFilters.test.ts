import {
  countJobBoardFilters,
  DEFAULT_JOB_BOARD_FILTERS,
  type JobBoardFilters,
  parseJobBoardFilters,
  renderJobBoardFilterString,
} from './jobBoardFilters';

const inLisbon: JobBoardFilters = {
  ...DEFAULT_JOB_BOARD_FILTERS,
  cityName: 'Lisbon, PT',
  lat: 38.7,
  lon: -9.1,
  country: 'PT',
  nearYou: true,
  maxDistanceMiles: 80,
  payment: 'paid',
};

test.each<{ params: object; gives: Partial<JobBoardFilters> }>([
  { params: {}, gives: { cityName: 'Lisbon, PT', nearYou: true, payment: null, maxDistanceMiles: 80 } },
  {
    params: { cityName: 'any', lat: '48', nearYou: 'true' },
    gives: { cityName: null, lat: null, lon: null, country: null, nearYou: null, maxDistanceMiles: 80 },
  },
  { params: { payment: 'PAID' }, gives: { payment: null } },
  { params: { payment: 'unpaid' }, gives: { payment: 'unpaid' } },
  {
    params: { maxDistanceMiles: '120', lat: '0', nearYou: 'no' },
    gives: { maxDistanceMiles: 120, lat: 38.7 },
  },
  {
    params: { maxDistanceMiles: 'far', country: '  ', nearYou: false },
    gives: { country: 'PT', nearYou: false },
  },
  { params: { country: ' DE ', genre: 'nonsense' }, gives: { country: 'DE', genre: null } },
  {
    params: { refreshKey: 41, seekingSpecialtyName: 7 },
    gives: { refreshKey: '41', seekingSpecialtyName: null },
  },
])('over defaults, $params are read as $gives', ({ params, gives }) => {
  expect(parseJobBoardFilters({ ...params }, inLisbon)).toMatchObject(gives);
});

test('filters are counted and named, the reload key is neither', () => {
  const filters = { ...DEFAULT_JOB_BOARD_FILTERS, refreshKey: '41' };
  expect([countJobBoardFilters(filters), renderJobBoardFilterString(filters)]).toEqual([0, '']);

  const paid = { ...filters, payment: 'paid', seekingSpecialtyName: 'Model', genre: 'fashion' } as const;
  expect([countJobBoardFilters(paid), renderJobBoardFilterString(paid)]).toEqual([3, 'Model, Fashion, paid']);
});
