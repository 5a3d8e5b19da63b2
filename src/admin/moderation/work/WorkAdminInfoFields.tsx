import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkSensitiveContentToggle } from './WorkSensitiveContentToggle';

export function WorkAdminInfoFields({ work }: { readonly work: Work }) {
  return (
    <>
      <Field label={t('adminTags')}>
        <Input autoCapitalize="none" name="adminTags" />
      </Field>
      <WorkSensitiveContentToggle work={work} />
      <Field label={t('featuredVisibility')}>
        <RadioSelect
          name="featuredTag"
          options={[
            {
              value: 'featured-exclude',
              label: <Choice description={t('featuredExcludeOptionDesc')} title={t('exclude')} />,
            },
            {
              value: 'featured-include',
              label: <Choice description={t('featuredIncludeOptionDesc')} title={t('include')} />,
            },
            {
              value: 'none',
              label: <Choice description={t('featuredNoneOptionDesc')} title={t('none')} />,
            },
          ]}
        />
      </Field>
    </>
  );
}

function Choice({ title, description }: { readonly title: string; readonly description: string }) {
  const { colors } = useTheme();
  return (
    <View>
      <Text size={16}>{title}</Text>
      <Text color={colors.mutedText} size={13}>
        {description}
      </Text>
    </View>
  );
}
