/*
 * Checks three icons that take "gradient" as a colour: each drawing must own its gradient, and
 * other words must pass through as plain colours.
 */
import { render } from '@testing-library/react';
import type { ComponentType } from 'react';

import { FeedbackIcon } from './FeedbackIcon';
import type { IconProps } from './iconProps';
import { MegaphoneIcon } from './MegaphoneIcon';
import { RightArrowIcon } from './RightArrowIcon';

/**
 * Goes through all paths, so an icon made of several shapes is checked whole.
 */
const getFills = (container: Element) =>
  [...container.querySelectorAll('path')].map((path) => path.getAttribute('fill'));

// The number is the width of each icon's viewBox.
test.each<[string, ComponentType<IconProps & { size: number }>, number]>([
  ['feedback', FeedbackIcon, 50],
  ['megaphone', MegaphoneIcon, 512],
  ['right arrow', RightArrowIcon, 28],
])('%s: only the word "gradient" paints the gradient, one for each drawing', (_name, Icon, box) => {
  const { container } = render(
    <>
      <Icon color="gradient" size={56} />
      <Icon color="gradient" size={56} />
      <Icon color="Gradient" size={56} />
    </>,
  );
  // In render order: two gradients, then the capitalised word.
  const [first, second, plain] = container.querySelectorAll('svg');
  const ids = [first!, second!].map((drawing) => drawing.querySelector('linearGradient')!.id);
  expect(ids[0]).not.toBe(ids[1]);
  // Comparing sets makes every path share one fill, however many there are.
  expect(new Set(getFills(first!))).toEqual(new Set([`url(#${ids[0]})`]));
  expect(new Set(getFills(second!))).toEqual(new Set([`url(#${ids[1]})`]));

  expect(plain!.querySelector('linearGradient')).toBeNull();
  expect(new Set(getFills(plain!))).toEqual(new Set(['Gradient']));
  // A string given to toMatch is looked for as a substring, so 28 fits "0 0 28 12" whatever the
  // height.
  expect(plain!.getAttribute('viewBox')).toMatch(`0 0 ${box} `);
});
