import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { t } from '@/core/texts/translations';

/** Tells a screen reader that a form was refused; the marks themselves are only seen. */
export function FormErrorAnnouncement({ errors }: { readonly errors: object }) {
  const [told, setTold] = useState({ errors, count: 0 });
  if (told.errors !== errors) setTold({ errors, count: told.count + 1 });

  // Only a changed text is read out, and the same fields may be refused twice.
  const repeat = told.count % 2 ? '\u00a0' : '';
  return (
    <Text accessibilityLiveRegion="assertive" style={styles.unseen}>
      {Object.keys(errors).length ? t('checkMarkedFields') + repeat : ''}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Not by opacity: a view without any is left out of what a screen reader finds.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
