import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { useApiClient } from '@/core/AppContext';
import { change } from '@/core/requests/changes';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getProfileThing } from '@/core/session/profileThing';
import { t } from '@/core/texts/translations';
import type { ProfileEmail, ProfileSlug } from '@/domain/profile/profile';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { Field } from '@/ui/controls/Field';
import { Select } from '@/ui/controls/Select';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { NiceError } from '@/ui/loading/NiceError';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { EmailDisplayProps } from './EmailDisplay';

type SuppressionReason = ProfileEmail['suppressionReason'];

const REASON_OPTIONS: readonly { readonly label: string; readonly value: SuppressionReason }[] = [
  { label: t('none'), value: null },
  { label: t('bounce'), value: 'bounce' },
  { label: t('complaint'), value: 'complaint' },
];

interface EmailSuppressionModalProps extends EmailDisplayProps {
  /** Closed, it keeps what was chosen. */
  readonly isOpen: boolean;
  readonly onClose: () => void;
}

/** All that is known of an address, and the choice whether mail goes to it. */
export function EmailSuppressionModal(props: EmailSuppressionModalProps) {
  const { profile, email, isOpen, onRefresh, onClose } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const { suppressionReason: current } = email;
  const [chosen, setChosen] = useState({ reason: current, insteadOf: current });
  // A colleague may have changed it since.
  const reason = chosen.insteadOf === current ? chosen.reason : current;
  const [{ loading, error }, send] = useSubmitRequest();
  if (!isOpen) return null;

  async function update() {
    const params = { slug: profile.slug, profileEmailId: email.id, suppressionReason: reason };
    if (await send(() => updateSuppressionReason(apiClient, params))) return;
    onClose();
    onRefresh();
  }

  return (
    <ContentModal header={<SheetTitle>{email.email}</SheetTitle>} onClose={onClose}>
      <View style={styles.content}>
        {error ? <NiceError error={error} /> : null}
        <View style={styles.details}>
          {Object.entries(email).map(([name, value]) => (
            <Text key={name}>
              <Text color={colors.semiMuted}>{name}: </Text>
              {name === 'suppressionDate' && value ? <NiceDate date={value as number} time /> : String(value)}
            </Text>
          ))}
        </View>
        <Field label={t('updateSuppressionReason')}>
          <Select
            defaultValue={reason}
            key={String(current)}
            onChange={(next) => setChosen({ reason: next, insteadOf: current })}
            options={REASON_OPTIONS}
          />
        </Field>
        <SimpleButton
          disabled={loading || reason === current}
          loading={loading}
          onPress={() => void update()}
          style="primary"
        >
          {t('update')}
        </SimpleButton>
      </View>
      <BottomNavSpacer />
    </ContentModal>
  );
}

async function updateSuppressionReason(
  apiClient: ApiClient,
  {
    slug,
    ...body
  }: ProfileSlug & { readonly profileEmailId: number; readonly suppressionReason: SuppressionReason },
): Promise<void> {
  const path = apiPath`/v2/admin/profiles/${slug}/update-email-suppression-reason`;
  await change(`${getProfileThing(slug)}/emails`, () => apiClient.post(path, body));
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 16 },
  details: { gap: 6, paddingBottom: 24 },
});
