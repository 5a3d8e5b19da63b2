import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { isValidEmail } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { CityAutocomplete } from '@/domain/places/CityAutocomplete';
import type { Profile } from '@/domain/profile/profile';
import { PUBLICATION_EDITOR_SPECIALTY } from '@/domain/specialties/specialties';
import { Field } from '@/ui/controls/Field';
import { CustomInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { FormModal } from '@/ui/dialogs/FormModal';

import { joinOnce } from './joinOnce';
import { SpecialtyInput } from './SpecialtyInput';
import { createRepProfile, type NewRepProfile } from './teamApi';

/** Stands for a specialty that is still to be said. */
const NO_SPECIALTY = 'Other';

interface RepCreateProfileFormProps {
  readonly slug: string;
  readonly onDone: () => void;
}

/** Makes a member who speaks for an organisation from the start. */
export function RepCreateProfileForm({ slug, onDone }: RepCreateProfileFormProps) {
  const apiClient = useApiClient();
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useState(false);

  const submit = async (values: Partial<NewRepProfile>) => {
    const { fullName, title, defaultSpecialtyName, city } = values;
    const email = values.email ?? '';
    if (!fullName?.trim() || !isValidEmail(email) || !hasSpecialty(defaultSpecialtyName) || !city) {
      return {
        fullName: !fullName?.trim(),
        email: !isValidEmail(email),
        defaultSpecialtyName: !hasSpecialty(defaultSpecialtyName),
        city: !city,
      };
    }
    const sent = { fullName: fullName.trim(), title: title ?? null, email };
    const join = () => createRepProfile(apiClient, { slug, values: { ...sent, defaultSpecialtyName, city } });
    const isMeant = (profile: Profile) => profile.fullName === sent.fullName;
    return send(() => joinOnce(apiClient, { slug, name: sent.email, isMeant, join }));
  };

  return (
    <FormModal<Partial<NewRepProfile>>
      defaultValues={{ defaultSpecialtyName: PUBLICATION_EDITOR_SPECIALTY }}
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onDone}
      onSubmit={submit}
      submitLabel={t('create')}
      submitState={submitState}
      title={t('createRepProfile')}
    >
      <Field label={t('fullName')}>
        <Input autoCapitalize="words" name="fullName" placeholder={t('enterMemberFullName')} />
      </Field>
      <Field label={t('title')}>
        <Input name="title" placeholder={t('enterMemberTitle')} />
      </Field>
      <Field label={t('email')}>
        <Input name="email" placeholder={t('enterMemberEmail')} type="email" />
      </Field>
      <Field label={t('specialty')}>
        <CustomInput name="defaultSpecialtyName">{(binding) => <SpecialtyInput {...binding} />}</CustomInput>
      </Field>
      <Field label={t('city')}>
        <CustomInput name="city">
          {({ error, onChange }) => (
            <CityAutocomplete
              error={error}
              id="reploc-autocomplete"
              onChange={onChange}
              placeholder={`${t('search')}...`}
            />
          )}
        </CustomInput>
      </Field>
      <View style={styles.roomForSuggestions} />
    </FormModal>
  );
}

const hasSpecialty = (name: string | undefined): name is string => Boolean(name) && name !== NO_SPECIALTY;

const styles = StyleSheet.create({ roomForSuggestions: { height: 200 } });
