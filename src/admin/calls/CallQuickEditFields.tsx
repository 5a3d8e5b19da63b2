import { StyleSheet, useWindowDimensions } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { getApprovedGenreOptions } from '@/core/vocabulary/genres';
import { getMediums } from '@/core/vocabulary/mediums';
import { CheckboxSelect } from '@/ui/controls/CheckboxSelect';
import { Field } from '@/ui/controls/Field';
import { FormPanel } from '@/ui/controls/FormPanel';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Textarea } from '@/ui/controls/Textarea';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';

export function CallQuickEditFields() {
  const isMobile = isMobileWidth(useWindowDimensions().width);
  return (
    <FormPanel>
      <EvenlySplitRow spacer={10}>
        <Field label={t('categoryBoost')}>
          <Input inputMode="decimal" name="boost" />
        </Field>
        <Field label={t('orgBoost')}>
          <Input inputMode="decimal" name="ownerBoost" />
        </Field>
      </EvenlySplitRow>
      <Field label={t('adminTags')}>
        <Textarea autoCapitalize="none" name="adminTags" placeholder="foo, bar-baz" />
      </Field>
      <Field label={t('adminCaption')}>
        <Textarea name="adminCaption" placeholder={t('exampleCaption')} />
      </Field>
      <Field label={t('title')}>
        <Input name="title" />
      </Field>
      <Field label={t('medium')}>
        <RadioSelect inline name="medium" options={getMediums()} radioSize={16} />
      </Field>
      <Field label={t('genres')}>
        <CheckboxSelect
          name="genres"
          optionContainerStyle={{ width: isMobile ? '49%' : '33%', marginTop: 12 }}
          options={getApprovedGenreOptions()}
          style={styles.genres}
        />
      </Field>
      <Field label={t('themeType')}>
        <RadioSelect
          inline
          name="themeType"
          options={[
            { value: '', label: t('unset') },
            { value: 'open-theme', label: t('openTheme') },
            { value: 'themed', label: t('themed') },
          ]}
          radioSize={16}
        />
      </Field>
    </FormPanel>
  );
}

const styles = StyleSheet.create({ genres: { flexDirection: 'row', flexWrap: 'wrap' } });
