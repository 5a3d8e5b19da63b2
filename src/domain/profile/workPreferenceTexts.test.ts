import type { WorkPreferenceSettings } from './workPreferences';
import { getWorkPreferencesDescription } from './workPreferenceTexts';

const paid: WorkPreferenceSettings = {
  paidProjects: true,
  unpaidCollaborations: false,
  rateType: 'hourly',
  rate: 50,
  currencyCode: 'USD',
};
const both = { ...paid, unpaidCollaborations: true, unpaidCollaborationDescription: 'Tests.' };
const unpaid = { ...paid, paidProjects: false, unpaidCollaborations: true };

test.each<{ data: WorkPreferenceSettings; text: string }>([
  { data: paid, text: 'Rate: USD $50 per hour' },
  { data: { ...paid, rateType: 'daily', rate: null }, text: 'Rate: Negotiable' },
  { data: { ...paid, currencyCode: 'XYZ' }, text: 'Rate: Negotiable' },
  {
    data: { ...both, paidProjectsDescription: ' Lookbooks. ' },
    text: 'Rate: USD $50 per hour. Lookbooks. Unpaid: Tests',
  },
  { data: { ...both, unpaidCollaborations: false }, text: 'Rate: USD $50 per hour' }, // switched off, not forgotten
  { data: { ...unpaid, unpaidCollaborationDescription: 'Tests.' }, text: 'Tests' },
  { data: unpaid, text: 'Ask' },
])('$text', ({ data, text }) => {
  expect(getWorkPreferencesDescription({ data, defaultUnpaidDescription: 'Ask' })).toBe(text);
});
