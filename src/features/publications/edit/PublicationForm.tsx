import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { parseWebAddress } from '@/domain/links/websiteAddresses';
import { Field } from '@/ui/controls/Field';
import { getFieldChanges } from '@/ui/controls/fieldRules';
import { Form } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { SubmitButton } from '@/ui/controls/SubmitButton';
import { useRest } from '@/ui/controls/useRest';
import { NiceError } from '@/ui/loading/NiceError';
import { AutoScroll } from '@/ui/scrolling/AutoScroll';

import { type PublicationAnswers, publicationFields } from './publicationFields';

interface TitledValues extends PublicationAnswers {
  readonly title: string | null;
}

interface PublicationFormProps<Values extends TitledValues> {
  readonly defaultValues: Values;
  /** Keeps on the device what was written and not taken yet. */
  readonly unsentAs?: string;
  readonly submitLabel: string;
  readonly onChange?: (values: Values) => void;
  /** Takes the values once they have a title, and leads on. */
  readonly onSave: (values: Values & { readonly title: string }, changes: Partial<Values>) => Promise<void>;
  readonly children: ReactNode;
}

/** A title, whatever else the form asks for, and a button. What was typed outlives a failure. */
export function PublicationForm<Values extends TitledValues>(props: PublicationFormProps<Values>) {
  const { defaultValues, unsentAs, submitLabel, onChange, onSave, children } = props;
  const [{ loading, error }, send] = useSubmitRequest();
  const rest = useRest(loading);

  const submit = async (_written: Values, written: Partial<Values>) => {
    const changes = getFieldChanges(publicationFields, defaultValues, written);
    const values = { ...defaultValues, ...changes };
    const title = values.title?.trim();
    const [isWrongShop, isWrongView] = [values.publicationUrl, values.viewUrl].map(
      (address) => Boolean(address) && !parseWebAddress(address ?? ''),
    );
    if (!title || isWrongShop || isWrongView)
      return { title: !title, publicationUrl: isWrongShop, viewUrl: isWrongView };
    return send(() => onSave({ ...values, title }, changes));
  };

  return (
    <View style={rest}>
      {error ? (
        <AutoScroll top={100}>
          <NiceError error={error} />
        </AutoScroll>
      ) : null}
      <Form<Values> defaultValues={defaultValues} onChange={onChange} onSubmit={submit} unsentAs={unsentAs}>
        <Field label={t('title')}>
          <Input name="title" placeholder={t('enterTitle')} />
        </Field>
        {children}
        <View style={styles.button}>
          <SubmitButton disabled={loading} loading={loading} textWeight={600}>
            {submitLabel}
          </SubmitButton>
        </View>
      </Form>
    </View>
  );
}

const styles = StyleSheet.create({ button: { paddingTop: 20 } });
