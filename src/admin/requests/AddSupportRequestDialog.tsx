import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { toCamelCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import type { ProfileSupportRequestType } from '@/core/vocabulary/enums';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSelector } from '@/features/people/search/ProfileSelector';
import { ErrorOutline } from '@/ui/controls/ErrorOutline';
import { Field } from '@/ui/controls/Field';
import { useFormInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { Select } from '@/ui/controls/Select';
import { FormModal } from '@/ui/dialogs/FormModal';
import { PlusCircleOutlineIcon } from '@/ui/icons/PlusCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { addOnce } from '../kit/addOnce';
import { FieldRow } from './FieldRow';
import {
  addAdminNoteToProfileSupportRequest,
  addProfileSupportRequest,
  searchProfileSupportRequestQueue,
} from './supportRequestApi';
import { typeOptions } from './supportRequestOptions';

interface NewRequestValues {
  readonly requestSource?: string;
  readonly requestType?: ProfileSupportRequestType;
  readonly note?: string;
}

const START: NewRequestValues = { requestType: 'delete', requestSource: 'Added by admin' };

/** A button for staff who make a request in somebody's place, and its form. */
export function AddSupportRequestDialog({ onSave }: { readonly onSave: () => void }) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable accessibilityRole="button" onPress={() => setIsOpen(true)} style={styles.opener}>
        <PlusCircleOutlineIcon color={colors.accent} size={24} />
        <Text color={colors.accent} size={16}>
          {t('addNew')}
        </Text>
      </Pressable>
      {isOpen ? <AddSupportRequestForm onClose={() => setIsOpen(false)} onSave={onSave} /> : null}
    </>
  );
}

interface AddSupportRequestFormProps {
  readonly onSave: () => void;
  readonly onClose: () => void;
}

function AddSupportRequestForm({ onSave, onClose }: AddSupportRequestFormProps) {
  const apiClient = useApiClient();
  const [profile, setProfile] = useState<Profile | null>(null);
  const [submitState, send] = useSubmitRequest();
  /** When only its note fails, the next press sends that alone. */
  const addedRef = useRef<{ readonly id: number; readonly profile: Pick<Profile, 'slug'> } | null>(null);

  function add({ requestSource: typedSource, requestType, note }: NewRequestValues) {
    const requestSource = toCamelCase(typedSource ?? '');
    if (!requestSource || !requestType || !profile)
      return { requestSource: !requestSource, requestType: !requestType, profile: !profile };

    const { slug, fullName } = profile;
    return send(async () => {
      if (addedRef.current?.profile.slug !== slug) {
        addedRef.current = await addOnce(`support-request/${slug}`, {
          fetchList: () => searchProfileSupportRequestQueue(apiClient, { profileQuery: fullName }),
          isSame: (one) =>
            one.profile.slug === slug &&
            one.requestType === requestType &&
            one.requestSource === requestSource,
          add: () => addProfileSupportRequest(apiClient, { slug, requestType, requestSource }),
        });
      }
      const { id: supportRequestId } = addedRef.current;
      if (note?.trim()) await addAdminNoteToProfileSupportRequest(apiClient, { supportRequestId, note });
    });
  }

  function close() {
    onClose();
    if (addedRef.current) onSave();
  }

  return (
    <FormModal<NewRequestValues>
      defaultValues={START}
      onClose={close}
      onSubmit={add}
      submitLabel={t('add')}
      submitState={submitState}
      title={t('addSupportRequest')}
      unsentAs="new-support-request"
    >
      <FieldRow>
        <Field label={t('requestSource')}>
          <Input name="requestSource" placeholder={t('requestSourcePlaceholder')} />
        </Field>
        <Field label={t('type')}>
          <Select name="requestType" options={typeOptions} />
        </Field>
      </FieldRow>
      <Field label={t('profile')}>
        <ProfileField onChange={setProfile} />
      </Field>
      <Field label={t('note')}>
        <Input name="note" placeholder={t('addOptionalNote')} />
      </Field>
    </FormModal>
  );
}

function ProfileField({ onChange }: { readonly onChange: (profile: Profile | null) => void }) {
  const input = useFormInput('profile');
  return (
    <View>
      <ProfileSelector excludeOrgAccounts onChange={onChange} />
      {input?.error ? <ErrorOutline /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  opener: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 44,
    marginBottom: 15,
  },
});
