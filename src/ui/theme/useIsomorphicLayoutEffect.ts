/** Runs a step once the layout is known and before it shows. */
export { useLayoutEffect as useIsomorphicLayoutEffect } from 'react';
