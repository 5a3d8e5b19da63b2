import { render, screen } from '@testing-library/react';

import { createTextStyles, getStyleObjectFromTextProps, Text } from './Text';
import { LightTheme } from './themes';

test.each([
  { size: 14, lineHeight: 1.3, gives: 18.2 },
  { size: 11, lineHeight: 0.5, gives: 5.5 },
  { size: 8, lineHeight: 8, gives: 8 }, // from 8 up it is a height, not a factor
  { size: undefined, lineHeight: 15.6, gives: 15.6 },
])('line height $lineHeight at size $size is $gives', ({ gives, ...props }) => {
  expect(getStyleObjectFromTextProps(props).lineHeight).toBeCloseTo(gives);
});

test('a style holds only what was given, so that it can lie over another', () => {
  const { link } = createTextStyles({ link: { weight: 600, color: undefined, letterSpacing: 1 } });
  expect(link).toEqual({ fontFamily: 'Montserrat-SemiBold', letterSpacing: 1 });
});

test('a text inside another one keeps what it does not give', () => {
  render(
    <LightTheme>
      <Text color="#ff0000" size={20}>
        Written by <Text weight={600}>Ana</Text>
      </Text>
      <Text>plain</Text>
    </LightTheme>,
  );
  const inner = getComputedStyle(screen.getByText('Ana'));
  expect(inner).toMatchObject({
    fontFamily: 'Montserrat-SemiBold',
    fontSize: '20px',
    color: 'rgba(255, 0, 0, 1.00)',
  });
  const plain = getComputedStyle(screen.getByText('plain'));
  expect(plain).toMatchObject({
    fontFamily: 'Montserrat-Regular',
    fontSize: '14px',
    color: 'rgba(0, 0, 0, 1.00)',
  });
});
