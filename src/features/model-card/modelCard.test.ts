import type { ProfileModelDigital } from '@/domain/profile/profile';

import { ana } from '../../../test/members';
import { getDigitalStripItems } from './digitalStrip';
import { getMeasurementsSummary, getUpdatedText, mayAskForDigitals } from './modelCardFacts';

const digitals = (['three_quarter_turn', 'walk_video', 'headshot'] as const).map(
  (shotType, id): ProfileModelDigital => ({ id, shotType, dateCreated: id * 1000 }),
);
const describeStrip = (isOwner: boolean, list = digitals) =>
  getDigitalStripItems(list, isOwner).map(
    ({ shotType, digital, joinsPrevious, joinsNext }) =>
      `${joinsPrevious ? '-' : ''}${shotType}${digital ? '' : '?'}${joinsNext ? '-' : ''}`,
  );

test('films stand apart, photos make one band, and the model sees what is missing', () => {
  const shown = ['walk_video', 'headshot-', '-three_quarter_turn'];
  expect(describeStrip(false)).toEqual(shown);
  expect(describeStrip(true)).toEqual([...shown, 'full_body?', 'half_turn?', 'intro_video?']);
  expect(describeStrip(true, [])).toEqual([]);
});

test('the card is as new as its newest part', () => {
  expect(getUpdatedText([], {})).toBeNull();
  const measurements = { dateLastCheckup: Date.now() - 3 * 86_400_000 } as never;
  expect(getUpdatedText(digitals, { measurements })).toBe('Updated 3d ago');
  expect(getMeasurementsSummary(ana, {}, 'en-US')).toEqual({ text: '', isMissing: true });
});

test.each([
  { profile: { followed: true }, asks: false },
  { profile: { followed: true, followedBack: true }, asks: true },
  { profile: { collabed: true }, asks: true },
])('who stands to a model as $profile may ask for digitals: $asks', ({ profile, asks }) => {
  expect(mayAskForDigitals({}, { ...ana, ...profile }, {})).toBe(asks);
});
