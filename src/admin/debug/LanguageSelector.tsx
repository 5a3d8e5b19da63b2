import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { availableLocales, currentLocale, resetLocale, t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { FilterPill } from '@/ui/controls/FilterPill';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

const codes = Object.keys(availableLocales) as (keyof typeof availableLocales)[];
const names: Readonly<Record<string, string>> = availableLocales;

/** Tells the language in use, and leads to the others. */
export function LanguageSelector() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FilterPill onOpen={() => setIsOpen(true)}>
        {`${t('language')}: ${names[currentLocale] ?? currentLocale}`}
      </FilterPill>
      {isOpen ? (
        <DarkTheme>
          <ContentModal onClose={() => setIsOpen(false)} topSnapPoint="50%">
            <LanguageSelectorContent />
          </ContentModal>
        </DarkTheme>
      ) : null}
    </>
  );
}

/** The app starts anew in the language that is pressed. */
export function LanguageSelectorContent() {
  const { colors } = useTheme();
  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" size={18} weight={600}>
        {t('selectLanguage')}
      </Text>
      {codes.map((code) => (
        <Pressable
          accessibilityRole="button"
          key={code}
          onPress={() => void resetLocale(code).catch(reportError)}
          style={styles.row}
        >
          <Text size={16}>{availableLocales[code]}</Text>
          {code === currentLocale ? <CheckThickIcon color={colors.fg} size={16} /> : null}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
});
