import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useAccountSave } from '@/core/session/accountChanges';
import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile, ProfileSlug } from '@/domain/profile/profile';
import { Form } from '@/ui/controls/Form';
import { FormPanel } from '@/ui/controls/FormPanel';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { useSettingsActionSenderWithFeedback } from '@/ui/dialogs/useSettingsActionSenderWithFeedback';

import { SettingsSection } from '../kit/SettingsSection';
import { ProfileAdminNotes } from '../profiles/notes/ProfileAdminNotes';
import type { AdminFormValues } from './adminFormValues';
import { layOverStored } from './layOverStored';

export interface AdminSettingsProps {
  /** Of the profile, as last loaded. */
  readonly session: LoggedInSession;
  /** Follows every save, whether it worked or not. */
  readonly onSave?: () => unknown;
  readonly onCancel: () => void;
}

interface AdminSettingsFormProps<Values extends AdminFormValues> extends Omit<AdminSettingsProps, 'session'> {
  readonly profile: Profile;
  readonly getDefaultValues: () => Values;
  /** Gets what staff changed. */
  readonly update: (
    apiClient: ApiClient,
    params: ProfileSlug & { readonly values: Partial<Values> },
  ) => Promise<void>;
  /** Also saves what nobody changed. */
  readonly isAlwaysOn?: boolean;
  readonly children: ReactNode;
}

interface Sent<Values> {
  readonly values: Partial<Values>;
  readonly onSent: () => void;
}

/** The frame of the staff's settings, with what they noted down about the profile below. */
export function AdminSettingsForm<Values extends AdminFormValues>(props: AdminSettingsFormProps<Values>) {
  const { profile, getDefaultValues, update, isAlwaysOn = false, onSave, onCancel, children } = props;
  const [isDirty, setIsDirty] = useUnsavedChangesPrompt(false);
  const changeCount = useRef(0);
  const saveAccount = useAccountSave({ profile });
  const [filled] = useState(getDefaultValues);
  /** As staff know them: what colleagues do to them meanwhile stays. */
  const knownTagsRef = useRef(filled.adminTags);

  const [saveState, save] = useSettingsActionSenderWithFeedback(
    async (apiClient, { values, onSent }: Sent<Values>) => {
      const sentCount = changeCount.current;
      const latest = await layOverStored(apiClient, { profile, values, knownTags: knownTagsRef.current });
      await saveAccount(() => update(apiClient, { slug: profile.slug, values: latest }), {});
      onSent();
      if (values.adminTags !== undefined) knownTagsRef.current = values.adminTags;
      // What was typed in the meantime is still to be saved, and so is everything after a failure.
      if (changeCount.current === sentCount) setIsDirty(false);
    },
  );

  return (
    <Form<Values>
      defaultValues={filled}
      onChange={() => {
        changeCount.current += 1;
        setIsDirty(true);
      }}
      onSubmit={async (_values, changes) => {
        let isSaved = false;
        await save({ values: changes, onSent: () => (isSaved = true) });
        onSave?.();
        return isSaved ? null : 'notSaved';
      }}
      style={styles.form}
    >
      <SettingsSection
        disabled={!isDirty && !isAlwaysOn}
        onCancel={onCancel}
        requestState={saveState}
        sectionTitle={t('admin')}
      >
        <FormPanel style={styles.panel}>{children}</FormPanel>
        <View style={styles.notes}>
          <ProfileAdminNotes profile={profile} />
        </View>
      </SettingsSection>
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  panel: { flexGrow: 1 },
  notes: { paddingHorizontal: 10, paddingBottom: 40 },
});
