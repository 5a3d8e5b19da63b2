import { screen } from '@testing-library/react';

import type { Profile } from '@/domain/profile/profile';

import { ana } from '../../../../test/members';
import { renderInScreen } from '../../../../test/renderInScreen';
import { CircleHeadshot } from './CircleHeadshot';
import { Headshot } from './Headshot';

const pictures = { logoUuid: 'logo', headshotUuid: 'face', headshotUrl: 'https://example.com/old.jpg' };

test.each([
  { name: 'a logo before a face', profile: pictures, shows: 'logo_logo_500x200_trim.png' },
  { name: 'a face', profile: { ...pictures, logoUuid: null }, shows: 'face_160x160_jpg.webp' },
  { name: 'an old picture', profile: { headshotUrl: pictures.headshotUrl }, shows: 'old.jpg' },
])('$name', ({ profile, shows }) => {
  const { container } = renderInScreen(<Headshot profile={{ ...ana, ...profile }} />);
  expect(container.querySelector('img')!.getAttribute('src')).toContain(shows);
});

test('without a picture the initials stand in; the service shows its mark', () => {
  const { container } = renderInScreen(
    <>
      <Headshot profile={ana} />
      <Headshot profile={{ ...ana, ...pictures, slug: 'pelgra' }} />
    </>,
  );
  expect(screen.getByText('AP')).toBeTruthy();
  expect(container.querySelector('img')).toBeNull();
});

test.each([
  { level: 'basic', size: 36, hideRing: undefined, rings: 0 },
  { level: 'founding', size: 36, hideRing: undefined, rings: 1 },
  { level: 'elite', size: 48, hideRing: true, rings: 0 },
] satisfies { level: Profile['profileLevel']; size: number; hideRing?: boolean; rings: number }[])(
  '$level at $size: $rings rings',
  ({ level, size, hideRing, rings }) => {
    const { container } = renderInScreen(
      <CircleHeadshot hideRing={hideRing} profile={{ ...ana, profileLevel: level }} size={size} />,
    );
    expect(container.querySelectorAll('linearGradient')).toHaveLength(rings);
  },
);
