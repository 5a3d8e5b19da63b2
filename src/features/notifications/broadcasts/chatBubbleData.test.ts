import { createSession } from '../../../../test/members';
import { fillBroadcastPath, replaceBroadcastPlaceholders } from './chatBubbleData';

const reader = createSession({ fullName: 'Ana & Ben' });

test('a name can not cut the query of an address short', () => {
  expect(fillBroadcastPath('/works?q={{fullName}}&source={{slug}}', reader)).toBe(
    '/works?q=Ana%20%26%20Ben&source=ana',
  );
});

test('who has a page of their own finds it in the text', () => {
  const text = '{{firstName}}: {{email}}, {{websiteDomain}}';
  expect(replaceBroadcastPlaceholders(text, reader)).toBe('Ana: {{email}}, {{websiteDomain}}');
  const owner = { ...reader, detail: { websiteEnabled: true, websiteDomain: 'ana.example' } };
  expect(replaceBroadcastPlaceholders(text, owner)).toBe('Ana: ana@example.com, www.ana.example');
});
