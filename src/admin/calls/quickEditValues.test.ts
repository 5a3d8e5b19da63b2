import { createCall } from '../../../test/orgs';
import { getUnknownCategoryTags } from './callTags';
import { getQuickEditErrors, getQuickEditForm, readQuickEditForm } from './quickEditValues';

const form = {
  ...getQuickEditForm(createCall({ title: 'Dawn', genres: ['fashion', 'men'] })),
  ownerBoost: 1,
};

test.each([
  { typed: { boost: 0 }, sends: { boost: 1 } }, // untouched
  { typed: { boost: '0' }, sends: { boost: 0 } },
  { typed: { boost: null }, sends: { boost: 1 } },
  { typed: { boost: '2.5 or so' }, sends: { boost: 2.5 } },
  { typed: {}, sends: { genres: 'fashion, men' } },
  { typed: { themeType: null }, sends: { themeType: '' } },
  { typed: { adminTags: 'foo, bar-baz' }, sends: { adminTags: 'foo, bar-baz' } },
])('$typed is sent as $sends', ({ typed, sends }) => {
  const values = readQuickEditForm({ ...form, ...typed });
  expect(values).toMatchObject(sends);
  expect(getQuickEditErrors(values)).toBeNull();
});

test.each([
  { typed: { boost: 'much' }, marks: ['boost'] },
  { typed: { ownerBoost: '0' }, marks: ['ownerBoost'] },
  { typed: { title: null, genres: [] }, marks: ['title', 'genres'] },
])('$typed marks $marks', ({ typed, marks }) => {
  expect(Object.keys(getQuickEditErrors(readQuickEditForm({ ...form, ...typed })) ?? {})).toEqual(marks);
});

test('a call without genres can be given some', () => {
  const call = { ...createCall(), genres: undefined as never };
  expect(getQuickEditForm(call).genres).toEqual([]);
});

test('tags are known in their exact spelling, or by an alias', () => {
  expect(getUnknownCategoryTags(['fashion', 'glam', 'Fashion', 'zine'])).toEqual(['Fashion', 'zine']);
});
