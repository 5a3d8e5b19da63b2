import { useState } from 'react';

import { t } from '@/core/texts/translations';
import { UnseenText } from '@/ui/theme/UnseenText';

/** Tells a screen reader that a form was refused; the marks themselves are only seen. */
export function FormErrorAnnouncement({ errors }: { readonly errors: object }) {
  const [told, setTold] = useState({ errors, count: 0 });
  if (told.errors !== errors) setTold({ errors, count: told.count + 1 });

  // Only a changed text is read out, and the same fields may be refused twice.
  const repeat = told.count % 2 ? '\u00a0' : '';
  return (
    <UnseenText accessibilityLiveRegion="assertive">
      {Object.keys(errors).length ? t('checkMarkedFields') + repeat : ''}
    </UnseenText>
  );
}
