import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import { slugFrom } from '@/core/texts/strings';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FieldLabelContext } from './fieldLabel';
import { SlugInput } from './SlugInput';

interface UsernameInputProps {
  readonly defaultValue?: unknown;
  readonly error?: unknown;
  readonly onChange?: (username: string | null) => void;
  readonly autoFocus?: boolean;
}

/** A username as the tail of the profile's web address. */
export function UsernameInput(props: UsernameInputProps) {
  const { defaultValue, error, onChange, autoFocus = true } = props;
  const id = useId();
  const { colors } = useTheme();
  return (
    <View>
      <FieldLabelContext value={{ text: undefined, id }}>
        <SlugInput
          autoFocus={autoFocus}
          className={styles.input}
          defaultValue={defaultValue}
          error={error}
          onChange={(typed) => onChange?.(slugFrom(typed) || null)} // the field keeps a dash at the end
        />
      </FieldLabelContext>
      <View style={styles.domain}>
        <Text color={colors.semiMuted} id={id} maxFontSizeMultiplier={1.1} numberOfLines={1} size={14}>
          {getDomain(config.appUrl)}/
        </Text>
      </View>
    </View>
  );
}

function getDomain(url: string): string {
  return url.replace(/^https?:\/\/(www\.)?/, '').replace(/[:/].*$/, '');
}

const styles = StyleSheet.create({
  input: { paddingLeft: 105 },
  domain: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 15,
    width: 95,
    paddingRight: 5,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
