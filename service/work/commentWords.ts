import type { Lines } from './traits';

export const FIRST_WORDS: Lines = {
  any: [
    'Wow.',
    '😍😍😍',
    'Beautiful 👏',
    'I would hang this.',
    'Such a calm frame.',
    'Finally some shadows.',
    'This deserves a cover.',
    'Best of the series for me.',
    'Lovely tones. Film or digital?',
    'The crop is brave and right.',
    'Stunning work from the whole team.',
    'Proud of all of you.',
    'Congratulations on the publication 🎉',
    'Been thinking about this picture since yesterday.',
    'This is the one from the contact sheet, isn’t it?',
    'Makes me want to go back to the studio tonight.',
    'I saw this printed last week and it is even better on paper.',
  ],
  person: ['Hair is unreal here.', 'Skin looks like skin. Thank you.'],
  figure: ['That pose is so hard to hold and it looks like nothing.'],
  coat: ['That coat!', 'Where do I find this coat? Asking for all of us.'],
  dress: ['How many takes for the fabric?'],
  hat: ['The hat does half the work and knows it.'],
  outside: ['Where is this? I need to shoot there.'],
  studio: ['What did you use as a backdrop?'],
  window: ['The light on the shoulder. Come on.'],
  colour: ['How did you keep the colours apart?'],
  still: ['How long did you arrange this?', 'I can almost touch it.'],
};

/** What the one who posted answers. */
export const ANSWERS: readonly string[] = [
  'Thank you so much!',
  'Film, pushed one stop.',
  'It took eleven takes and a very patient assistant.',
  'Haha, exactly that one.',
  'All credit to the team 🙏',
  'Next time you come along.',
  'Means a lot coming from you.',
  'I’ll tell everybody, they will be happy.',
  'Let’s do it in spring.',
  'I’ll write you the details.',
];

/** What others add to somebody’s words. */
export const ECHOES: readonly string[] = [
  'Same here!',
  'My thought exactly.',
  'Was about to write this.',
  'Yes! And look at the corner on the left.',
  '👆',
  'So true.',
];
