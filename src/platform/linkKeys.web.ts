import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';

/** The toolkit leaves Enter on a link to the browser, which knows addresses only. */
export const linkKeys = {
  onKeyDown: ({ key, repeat, target, currentTarget }: KeyboardEvent<HTMLElement>) => {
    if (key === 'Enter' && !repeat && target === currentTarget) currentTarget.click();
  },
} as ViewProps;
