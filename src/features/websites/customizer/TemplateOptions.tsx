import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { useTheme } from '@/ui/theme/themes';

import { getTemplateOptions, type WebsiteCustomizerOption } from './customizerOptions';
import { OptionChip } from './OptionChip';
import { WebsiteCustomizerOptionList } from './WebsiteCustomizerOptionList';
import { WebsiteTemplateBoldIcon } from './WebsiteTemplateBoldIcon';
import { WebsiteTemplateElegantIcon } from './WebsiteTemplateElegantIcon';
import { WebsiteTemplateMinimalistIcon } from './WebsiteTemplateMinimalistIcon';

export interface TemplateOptionsProps {
  readonly templateSettings: WebsiteTemplateSettings;
  readonly onSelectOption: (option: WebsiteCustomizerOption) => void;
}

export function TemplateOptions({ templateSettings, onSelectOption }: TemplateOptionsProps) {
  const { colors } = useTheme();
  return (
    <WebsiteCustomizerOptionList
      label={t('websiteTemplate')}
      onSelectOption={onSelectOption}
      options={getTemplateOptions(templateSettings)}
      render={(option, selected) => (
        <OptionChip selected={selected} style={styles.chip}>
          {option.templateSettings.template === 'minimalist' ? (
            <WebsiteTemplateMinimalistIcon color={colors.fg} />
          ) : option.templateSettings.template === 'bold' ? (
            <WebsiteTemplateBoldIcon color={colors.fg} width={53} />
          ) : (
            <WebsiteTemplateElegantIcon color={colors.fg} />
          )}
        </OptionChip>
      )}
      templateSettings={templateSettings}
    />
  );
}

// Beside the preview of a wide window there is just room for the three.
const styles = StyleSheet.create({ chip: { paddingHorizontal: 9 } });
