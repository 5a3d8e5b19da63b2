import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { getChanges } from '@/core/requests/getChanges';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { updateRep } from '@/domain/profile/accountApi';
import type { ProfileRep } from '@/domain/profile/profile';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { CheckboxSelect } from '@/ui/controls/CheckboxSelect';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { FormModal } from '@/ui/dialogs/FormModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { parseDisplayPosition } from './parseDisplayPosition';

const OPTIONS = ['displayPublicly', 'sendNotifications'] as const;

interface RepValues {
  readonly title?: string | null;
  readonly displayPosition?: unknown;
  readonly options?: readonly (typeof OPTIONS)[number][] | null;
}

interface RepEditFormProps {
  readonly rep: ProfileRep;
  readonly onDone: () => void;
}

/** What somebody is in a team, and whether others see them there. */
export function RepEditForm({ rep, onDone }: RepEditFormProps) {
  const apiClient = useApiClient();
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useState(false);

  const [start] = useState<RepValues>({
    title: rep.title,
    displayPosition: rep.displayPosition,
    options: OPTIONS.filter((option) => rep[option]),
  });

  const submit = (values: RepValues) =>
    send(() =>
      updateRep(apiClient, {
        repId: rep.id,
        values: getChanges(readRepValues(start), readRepValues(values)),
      }),
    );

  return (
    <FormModal<RepValues>
      cancelLabel={t('cancel')}
      defaultValues={start}
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onDone}
      onSubmit={submit}
      submitLabel={t('save')}
      submitState={submitState}
      title={t('editRep')}
    >
      <RepHead rep={rep} />
      <Field label={t('title')}>
        <Input name="title" placeholder={t('orgTeamTitleDesc')} />
      </Field>
      <Field label={t('displayPosition')}>
        <Input keyboardType="number-pad" name="displayPosition" placeholder={t('orgTeamDisplayPosDesc')} />
      </Field>
      <CheckboxSelect
        name="options"
        options={OPTIONS.map((value) => ({ value, label: t(value) }))}
        size={20}
        style={styles.options}
      />
    </FormModal>
  );
}

const readRepValues = ({ title, displayPosition, options }: RepValues) => ({
  title: title ?? '',
  displayPosition: parseDisplayPosition(displayPosition),
  displayPublicly: options?.includes('displayPublicly') ?? false,
  sendNotifications: options?.includes('sendNotifications') ?? false,
});

function RepHead({ rep: { repProfile, title } }: { readonly rep: ProfileRep }) {
  const { colors } = useTheme();
  return (
    <View style={styles.head}>
      <CircleHeadshot hideRing profile={repProfile} size={48} />
      <View style={styles.words}>
        <Text numberOfLines={2} size={16} weight={600}>
          {repProfile.fullName}
        </Text>
        {title ? (
          <Text color={colors.muted} numberOfLines={1} size={14}>
            {title}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 20 },
  words: { flex: 1, gap: 2 },
  options: { gap: 10 },
});
