import type { Credit } from '@/domain/works/work';

import { ana } from '../../../../test/members';
import { getCreditsText } from './getCreditsText';

const credit = (id: number, fullName = 'Somebody') =>
  ({ id, creditedProfile: { ...ana, fullName } }) as Credit;
const poster = credit(1, 'Ana Prado @anaprado');
const magazine = credit(2, 'Vela');

test.each([
  { gives: 'Ana Prado', credits: {} },
  { gives: 'Ana Prado +3', credits: { nonOpCredits: [credit(3), credit(4), credit(5)] } },
  { gives: 'Ana Prado +2', credits: { nonOpCredits: [magazine, credit(4), credit(5)] } },
  { gives: 'Vela +1', credits: { opCredit: magazine, nonOpCredits: [credit(4)] } },
  { gives: '+1', credits: { opCredit: magazine, nonOpCredits: [credit(4)], showPublicationAsOp: false } },
  { gives: null, credits: { opCredit: null, nonOpCredits: [credit(4)] } },
])('the credits line reads $gives', ({ gives, credits }) => {
  const all = { opCredit: poster, publicationCredit: magazine, nonOpCredits: [], showPublicationAsOp: true };
  expect(getCreditsText({ ...all, ...credits })).toBe(gives);
});
