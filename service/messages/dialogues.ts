/** What people who make pictures together write to each other. The first line is the one who asked. */
export const DIALOGUES: readonly (readonly string[])[] = [
  [
    'Hi! I saw your series with the long shadows. Are you in town in January?',
    'Thank you! Yes, from the 8th to the 20th.',
    'Perfect. I have a small team and a studio with one very good window. Would you join us for a day?',
    'I’d love to. What are you after?',
    'Tailoring, no colour, lots of air around the people. I’ll put a board together tonight.',
    'Looking forward to it.',
  ],
  [
    'The selects are up. Could you look at 14 and 22 before I send them to the magazine?',
    '22, without a doubt. In 14 the hem catches the light.',
    'You’re right. I’ll take it out by hand.',
    'Then send both!',
  ],
  [
    'Do you still have the wool coats from the harbour shoot?',
    'Two of them. The grey one went back on Monday.',
    'Two are enough. Can I pick them up on Thursday?',
    'After four, somebody is always here.',
    'Thanks, you saved my week.',
  ],
  ['We’re looking for a second assistant on the 14th. Is that something for you?'],
  [
    'Your credit on the cover was missing, I just added it. Sorry!',
    'No harm done, thanks for looking after it.',
    'It went through, your name is on it now.',
  ],
  [
    'Hello! I’m putting together a beauty story on freckles, natural light only.',
    'That sounds like me.',
    'I thought so. Half a day, tear sheets for everybody, and lunch.',
    'Lunch decides it. When?',
    'The 17th or the 18th, whichever is brighter.',
    'Then let’s watch the sky.',
  ],
  ['Congratulations on the issue! Page 40 is my favourite.', 'Mine too. It almost didn’t make it.'],
  [
    'Could you send me your day rate for a lookbook, 30 looks?',
    'Sure. Is retouching part of it?',
    'Light retouching, yes.',
    'I’ll write it up this evening.',
  ],
];
