import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useRequestReducer } from '@/core/requests/useRequestReducer';
import { toCamelCase } from '@/core/texts/strings';
import type { ProfileSupportRequestType } from '@/core/vocabulary/enums';
import type { ProfileSupportRequest } from '@/features/account-deletion/supportRequest';
import { ProfileSelector } from '@/features/profile/search/ProfileSelector';
import { ErrorOutline } from '@/ui/controls/ErrorOutline';
import { Field } from '@/ui/controls/Field';
import { useFormInput } from '@/ui/controls/Form';
import { Input } from '@/ui/controls/Input';
import { Select } from '@/ui/controls/Select';
import { FormModal } from '@/ui/dialogs/FormModal';
import { PlusCircleOutlineIcon } from '@/ui/icons/PlusCircleOutlineIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FieldRow } from './FieldRow';
import { addAdminNoteToProfileSupportRequest, addProfileSupportRequest } from './supportRequestApi';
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
          Add New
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
  const [slug, setSlug] = useState<string | null>(null);
  const [req, actions] = useRequestReducer<ProfileSupportRequest>();

  async function add({ requestSource, requestType, note }: NewRequestValues) {
    const source = toCamelCase(requestSource ?? '');
    if (!source || !requestType || !slug)
      return {
        ...(!source && { requestSource: true }),
        ...(!requestType && { requestType: true }),
        ...(!slug && { profile: true }),
      };
    actions.start();
    try {
      // What was added before its note failed is not added a second time.
      const added =
        req.data?.profile.slug === slug
          ? req.data
          : await addProfileSupportRequest(apiClient, { slug, requestType, requestSource: source });
      actions.success(added);
      if (note?.trim()) {
        actions.start();
        await addAdminNoteToProfileSupportRequest(apiClient, { supportRequestId: added.id, note });
        actions.success();
      }
      onSave();
      return null;
    } catch (error) {
      actions.fail(normalizeError(error));
      return normalizeError(error);
    }
  }

  return (
    <FormModal<NewRequestValues>
      defaultValues={START}
      onClose={onClose}
      onSubmit={add}
      submitLabel="Add"
      submitState={req}
      title="Add Support Request"
    >
      <FieldRow>
        <Field label="Source">
          <Input name="requestSource" placeholder="Request source ..." />
        </Field>
        <Field label="Type">
          <Select name="requestType" options={typeOptions} />
        </Field>
      </FieldRow>
      <Field label="Profile">
        <ProfileField onChange={setSlug} />
      </Field>
      <Field label="Note">
        <Input name="note" placeholder="Add a note (optional)" />
      </Field>
    </FormModal>
  );
}

function ProfileField({ onChange }: { readonly onChange: (slug: string | null) => void }) {
  const input = useFormInput('profile');
  return (
    <View>
      <ProfileSelector excludeOrgAccounts onChange={(profile) => onChange(profile?.slug ?? null)} />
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
