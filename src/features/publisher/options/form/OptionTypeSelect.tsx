import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { RadioOption } from '@/ui/controls/RadioOption';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import {
  PRICING_OPTION_RESOURCES_ARTICLE_ID,
  PricingOptionResourcesArticleSections as sections,
} from '@/ui/help/helpArticles';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { HelpToggle } from './FieldWithAside';

type OptionType = 'advertising' | 'contribution' | 'auto';

const typeValues = { advertising: true, contribution: false, auto: null };

interface OptionTypeSelectProps {
  readonly value: boolean | null;
  /** What price and features say. */
  readonly isAdvertising: boolean;
  readonly hasAuto: boolean;
  readonly onChange: (value: boolean | null) => void;
}

export function OptionTypeSelect({ value, isAdvertising, hasAuto, onChange }: OptionTypeSelectProps) {
  const { colors } = useTheme();
  const options: { value: OptionType; label: string }[] = [
    { value: 'advertising', label: t('advertisingAdvertorial') },
    { value: 'contribution', label: t('contribution') },
    ...(hasAuto ? [{ value: 'auto' as const, label: t('autoDetect') }] : []),
  ];
  return (
    <RadioSelect
      onChange={(type) => onChange(typeValues[type])}
      options={options}
      renderOption={({ option, onPress }) => (
        <View style={styles.row}>
          <RadioOption
            onChange={onPress}
            option={option}
            selected={typeValues[option.value] === value}
            size={20}
            textSize={15}
          />
          <HelpToggle
            articleId={PRICING_OPTION_RESOURCES_ARTICLE_ID}
            articleSection={getOptionTypeArticleSection(option.value)}
            subject={option.label}
          />
          {typeValues[option.value] === isAdvertising ? (
            <Text color={colors.semiMuted} size={13}>
              ({t('recommended')})
            </Text>
          ) : null}
        </View>
      )}
    />
  );
}

function getOptionTypeArticleSection(type: OptionType): string {
  if (type === 'advertising') return sections.advertisingOption;
  return type === 'contribution' ? sections.contributionOption : sections.autoDetectOption;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8, marginBottom: 12 },
});
