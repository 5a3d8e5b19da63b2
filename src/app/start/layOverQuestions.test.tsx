import { layOverQuestions } from './layOverQuestions';

const home = { name: 'home' };
const city = { name: 'finish-profile', params: { step: 'city' } };
const dupes = { name: 'profile-dupe-list-logged-out', params: {} };
const mailedDupe = { name: 'profile-dupe-list-logged-out', params: { step: 'verifyEmail' } };
const proof = { name: 'profile-verify-ownership-logged-out', params: { token: 't' } };
const terms = { name: 'terms' };

test.each([
  { page: proof, left: undefined, over: [{ name: 'finish-profile' }] },
  { page: proof, left: [home, city, dupes, mailedDupe], over: [home, city, dupes] }, // the mail has answered the last one
  { page: terms, left: [home, city, dupes, mailedDupe], over: [home, city, dupes, mailedDupe] },
  { page: { ...city }, left: [home, city, dupes], over: [home] },
])('$page.name lies over $over', ({ page, left, over }) => {
  const link = { routes: [{ name: 'start' }, page] };
  expect(layOverQuestions(link, left && { routes: left })).toEqual({ routes: [...over, page] });
});
