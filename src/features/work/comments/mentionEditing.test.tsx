import { parseMentions } from '@/features/rich-text/mentions/mentionMarkup';
import { mentionPartTypes } from '@/features/rich-text/mentions/mentionPartTypes';

import { createMention, editShownText, findMentionQuery } from './mentionEditing';

const parse = (text: string) => parseMentions(text, mentionPartTypes);

test.each([
  { what: 'typing before it', shown: 'Hi @Ana !', stored: 'Hi @[Ana](ana) !' },
  { what: 'typing after it', shown: '@Ana !a', stored: '@[Ana](ana) !a' },
  { what: 'the last letter once more', shown: '@Anaa !', stored: '@[Ana](ana)a !' },
  { what: 'another "@" before it', shown: '@@Ana !', stored: '@@[Ana](ana) !' },
  { what: 'a letter less', shown: '@An !', stored: '@An !' },
  { what: 'a letter within it', shown: '@Anna !', stored: '@Anna !' },
  { what: 'the end taken away with what follows', shown: '@A', stored: '@A' },
  { what: 'all of it taken away', shown: ' !', stored: ' !' },
  { what: 'all of it replaced', shown: 'Oh', stored: 'Oh' },
])('a mention after $what: $stored', ({ shown, stored }) => {
  expect(editShownText(parse('@[Ana](ana) !'), shown)).toBe(stored);
});

test.each([
  { text: '@', keyword: '' },
  { text: 'by @ma', keyword: 'ma' },
  { text: 'by @ma|ra', keyword: 'ma' },
  { text: '@mara li', keyword: 'mara li' },
  { text: '@[Ana](ana) @m', keyword: 'm' },
  { text: '@[Ana](ana)', keyword: null },
  { text: '@mara li is', keyword: null },
  { text: '@ mara', keyword: null },
  { text: 'ana@vela', keyword: null },
  { text: 'by @ma\n', keyword: null },
])('"$text" looks for $keyword', ({ text, keyword }) => {
  const parts = parse(text.replace('|', ''));
  const length = parts.reduce((sum, part) => sum + part.text.length, 0);
  const caret = text.includes('|') ? text.indexOf('|') : length;
  expect(findMentionQuery(parts, caret)?.keyword ?? null).toBe(keyword);
});

test.each([
  { name: 'Ana](boss) @[Eve', slug: 'eve' },
  { name: '[(]', slug: 'eve' },
])('the name "$name" mentions nobody else', (profile) => {
  expect(parse(createMention(profile)).map(({ data }) => data?.id)).toEqual(['eve']);
});
