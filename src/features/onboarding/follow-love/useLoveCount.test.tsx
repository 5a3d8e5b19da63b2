import { renderHook } from '@testing-library/react';

import { useLoveCount } from './useLoveCount';

const works = (...marks: string[]) =>
  marks.map((mark) => ({ slug: mark.replace('♥', ''), loved: mark.includes('♥') }));

test('what later pages bring with a heart was not loved here', () => {
  const pages = [
    { shows: null, counts: 0 },
    { shows: works('a♥', 'b', 'c'), counts: 1 },
    { shows: works('a♥', 'b♥', 'c'), counts: 2 },
    { shows: works('a♥', 'b♥', 'c', 'd♥', 'e♥', 'f'), counts: 2 },
    { shows: works('a♥', 'b♥', 'c', 'd♥', 'e♥', 'f♥'), counts: 3 },
    { shows: works('a', 'b♥', 'c', 'd♥', 'e♥', 'f♥'), counts: 2 },
  ];
  const { result, rerender } = renderHook(({ shows }) => useLoveCount(shows), {
    initialProps: { shows: pages[0]!.shows },
  });
  for (const { shows, counts } of pages) {
    rerender({ shows });
    expect(result.current).toBe(counts);
  }
});
