import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import type { TextKey } from '@/core/texts/texts';
import { t } from '@/core/texts/translations';
import { Field, FormSection } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { SegmentedSelect } from '@/ui/controls/SegmentedSelect';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';

import { LevelFields } from '../LevelFields';
import { AdminTagsField, BoostField } from '../TextFields';

export function OrgAdminFields() {
  const isMobile = isMobileWidth(useWindowDimensions().width);
  const tagsAndSlug = [
    <AdminTagsField key="tags" />,
    <Field key="slug" label={t('slug')}>
      <Input autoCapitalize="none" autoCorrect={false} name="slug" placeholder="xyzzy" />
    </Field>,
  ];
  return (
    <>
      <FormSection title={t('profileSettings')}>
        <View style={isMobile ? null : styles.row}>
          <View style={isMobile ? null : styles.choice}>
            <Choice name="muted" no="notMuted" yes="muted" />
          </View>
          <View style={isMobile ? null : styles.choice}>
            <Choice name="trustedCurator" no="notTrusted" yes="trusted" />
          </View>
          <View style={isMobile ? null : styles.boost}>
            <BoostField />
          </View>
        </View>
        {isMobile ? tagsAndSlug : <EvenlySplitRow spacer={10}>{tagsAndSlug}</EvenlySplitRow>}
        <LevelFields profileType="organization" />
      </FormSection>
      <FormSection title={t('orgSettings')}>
        <EvenlySplitRow spacer={10}>
          <Choice name="acceptsSubmissions" />
          <Choice name="pelgraExclusive" />
        </EvenlySplitRow>
        <Field label={t('accountBalance')}>
          <Input name="accountBalance" placeholder="$0.00" />
        </Field>
      </FormSection>
    </>
  );
}

interface ChoiceProps {
  readonly name: 'muted' | 'trustedCurator' | 'acceptsSubmissions' | 'pelgraExclusive';
  readonly yes?: TextKey;
  readonly no?: TextKey;
}

function Choice({ name, yes = 'yes', no = 'no' }: ChoiceProps) {
  return (
    <Field label={t(name)}>
      <SegmentedSelect
        name={name}
        options={[
          { value: true, label: t(yes) },
          { value: false, label: t(no) },
        ]}
      />
    </Field>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  choice: { flex: 25 },
  boost: { flex: 8 },
});
