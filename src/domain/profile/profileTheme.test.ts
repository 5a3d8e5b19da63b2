import { parseCategoryTags } from '@/features/profile/parseCategoryTags';

import { ana } from '../../../test/members';
import { getProfileTheme } from './profileTheme';

const org = { ...ana, profileType: 'organization' as const };
const empty = { publicWorkCount: 0, digitals: [], managedReps: [] };

test.each([
  { name: 'a member', profile: ana, isOwner: false, profileDetail: empty, theme: 'light' },
  { name: 'an owner without photos', profile: ana, isOwner: true, profileDetail: empty, theme: 'dark' },
  {
    name: 'an owner with a photo',
    profile: ana,
    isOwner: true,
    profileDetail: { ...empty, publicWorkCount: 1 },
    theme: 'light',
  },
  { name: 'an owner still loading', profile: ana, isOwner: true, profileDetail: null, theme: 'light' },
  { name: 'a founding member', profile: { ...ana, profileLevel: 'founding' as const }, theme: 'dark' },
  { name: 'a notable organisation', profile: { ...org, notable: true }, theme: 'dark' },
  { name: 'an organisation', profile: org, isOwner: true, profileDetail: empty, theme: 'light' },
  { name: 'the service itself', profile: { ...org, slug: 'pelgra' }, theme: 'dark' },
])('the page of $name is $theme', ({ profile, isOwner = false, profileDetail = null, theme }) => {
  expect(getProfileTheme({ profile, isOwner, profileDetail })).toBe(theme);
});

test.each([
  { text: 'Fine Art, #Glam , web editorial', tags: ['fine-art', 'glamour', 'web-editorial'] },
  { text: 'Open', tags: ['open-theme'] },
  { text: ' #, ,', tags: [] },
  { text: undefined, tags: [] },
])('"$text" names $tags', ({ text, tags }) => {
  expect(parseCategoryTags(text)).toEqual(tags);
});
