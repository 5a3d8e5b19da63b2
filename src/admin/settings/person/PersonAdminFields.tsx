import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { CheckboxInput } from '@/ui/controls/CheckboxInput';
import { Field } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { SlugInput } from '@/ui/controls/SlugInput';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';

import { LevelFields } from '../LevelFields';
import { AdminTagsField, BoostField } from '../TextFields';

export function PersonAdminFields() {
  const isMobile = isMobileWidth(useWindowDimensions().width);
  return (
    <>
      <View style={isMobile ? null : styles.row}>
        <View style={isMobile ? null : styles.switches}>
          <Field>
            <View style={styles.checkboxes}>
              <Switch name="muted">{t('muted')}</Switch>
              <Switch name="trustedCurator">{t('trustedCurator')}</Switch>
            </View>
          </Field>
        </View>
        <View style={isMobile ? null : styles.boost}>
          <BoostField />
        </View>
      </View>
      <EvenlySplitRow spacer={10}>
        <AdminTagsField />
        <Field label={t('slug')}>
          <SlugInput name="slug" />
        </Field>
      </EvenlySplitRow>
      <Field label={t('managedByParentName')}>
        <Input name="managedByParentName" placeholder={t('managedByParentDesc')} />
      </Field>
      <LevelFields isDetailed profileType="creative" />
    </>
  );
}

function Switch({ name, children }: { readonly name: string; readonly children: string }) {
  return (
    <CustomInput name={name}>
      {({ defaultValue, onChange }) => (
        <CheckboxInput defaultValue={defaultValue === true} onChange={onChange}>
          {children}
        </CheckboxInput>
      )}
    </CustomInput>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  switches: { flex: 2 },
  boost: { flex: 1 },
  checkboxes: { gap: 10 },
});
