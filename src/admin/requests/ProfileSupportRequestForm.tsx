import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toCamelCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { readText } from '@/navigation/readParams';
import type { RouteParams } from '@/navigation/routeNames';
import { useRouter } from '@/navigation/router';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Field } from '@/ui/controls/Field';
import { Form } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { Select } from '@/ui/controls/Select';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SubmitButton } from '@/ui/controls/SubmitButton';

import { clearEmpty } from './clearEmpty';
import { FieldRow } from './FieldRow';
import { statusFilterOptions, typeFilterOptions } from './supportRequestOptions';

const QUEUE = '/support-requests';

interface ProfileSupportRequestFormProps {
  readonly values: RouteParams;
  /** What was typed but never searched is to go, too. */
  readonly onReset: () => void;
}

/** Says which requests to list. */
export function ProfileSupportRequestForm({ values, onReset }: ProfileSupportRequestFormProps) {
  const router = useRouter();
  const [profileQuery, setProfileQuery] = useState(readText(values.profileQuery));
  const [requesterQuery, setRequesterQuery] = useState(readText(values.requesterQuery));
  const [includeDeleted, setIncludeDeleted] = useState(Boolean(values.includeDeleted));
  const show = (params: RouteParams) =>
    router.navigate({ routeName: 'admin', params: { subpath: QUEUE, ...params } });

  const search = (chosen: RouteParams) => {
    const requestSource = toCamelCase(readText(chosen.requestSource) ?? '');
    const queries = { requestSource, includeDeleted, profileQuery, requesterQuery };
    show(clearEmpty({ ...chosen, ...queries, page: null })); // what is found may fill no more than the first
  };

  return (
    <Form<RouteParams> defaultValues={values} onSubmit={search} style={styles.form}>
      <FieldRow>
        <Field label={t('requestSource')}>
          <Input name="requestSource" placeholder={t('searchBySource')} />
        </Field>
        <Field label={t('status')}>
          <Select name="requestStatus" options={statusFilterOptions} />
        </Field>
        <Field label={t('type')}>
          <Select name="requestType" options={typeFilterOptions} />
        </Field>
      </FieldRow>
      <FieldRow>
        <Field label={t('profile')}>
          <Input
            defaultValue={profileQuery}
            onChange={(text) => setProfileQuery(text || null)}
            placeholder={t('searchNameOrEmail')}
          />
        </Field>
        <Field label={t('requester')}>
          <Input
            defaultValue={requesterQuery}
            onChange={(text) => setRequesterQuery(text || null)}
            placeholder={t('searchNameOrEmail')}
          />
        </Field>
      </FieldRow>
      <CheckboxWithLabel checked={includeDeleted} onChange={setIncludeDeleted}>
        {t('includeArchived')}
      </CheckboxWithLabel>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <SubmitButton>{t('search')}</SubmitButton>
        </View>
        <View style={styles.button}>
          <SimpleButton
            onPress={() => {
              show({});
              onReset();
            }}
            style="outline"
          >
            {t('resetFilters')}
          </SimpleButton>
        </View>
      </View>
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { marginBottom: 30 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 20 },
  button: { flexShrink: 1, width: 200 },
});
