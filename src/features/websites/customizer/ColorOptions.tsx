import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useTheme } from '@/ui/theme/themes';

import { getColorOptions } from './customizerOptions';
import { OptionChip } from './OptionChip';
import type { TemplateOptionsProps } from './TemplateOptions';
import { WebsiteCustomizerOptionList } from './WebsiteCustomizerOptionList';

/** The colours that the template offers. */
export function ColorOptions({ templateSettings, onSelectOption }: TemplateOptionsProps) {
  const { colors } = useTheme();
  return (
    <WebsiteCustomizerOptionList
      label={t('websiteColor')}
      onSelectOption={onSelectOption}
      options={getColorOptions(templateSettings)}
      render={({ colorInfo }, selected) => (
        <OptionChip selected={selected} style={styles.ring}>
          <View
            style={[
              styles.disc,
              { borderColor: colors.muted, backgroundColor: colorInfo?.swatchColor ?? colorInfo?.color },
            ]}
          />
        </OptionChip>
      )}
      templateSettings={templateSettings}
    />
  );
}

const styles = StyleSheet.create({
  ring: { width: 36, paddingHorizontal: 0 },
  disc: { width: 28, height: 28, borderWidth: 1, borderRadius: 14 },
});
