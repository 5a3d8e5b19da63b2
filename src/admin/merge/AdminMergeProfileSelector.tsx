import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ProfileSelector } from '@/features/people/search/ProfileSelector';
import { Field } from '@/ui/controls/Field';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showAlertDialog } from '@/ui/dialogs/alertDialogs';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AdminMergeProfileSelectorProps {
  readonly defaultSource?: string | null;
  readonly defaultDest?: string | null;
  readonly onSelect: (sourceSlug: string, destSlug: string) => void;
}

/** Chooses the profile that goes, and the one that it goes into. */
export function AdminMergeProfileSelector(props: AdminMergeProfileSelectorProps) {
  const { defaultSource = null, defaultDest = null, onSelect } = props;
  const { theme } = useTheme();
  const [sourceSlug, setSourceSlug] = useState(defaultSource);
  const [destSlug, setDestSlug] = useState(defaultDest);

  const preview = () => {
    if (sourceSlug && destSlug) onSelect(sourceSlug, destSlug);
    else void showAlertDialog({ theme, title: t('mergeError'), message: t('mergeSlugsMissing') });
  };

  return (
    <View style={styles.form}>
      <Text accessibilityRole="header" center size={24} style={styles.title} weight={600}>
        {t('mergeProfiles')}
      </Text>
      <View style={styles.above}>
        <Field label={t('profileToKeep')}>
          <ProfileSelector
            defaultSlug={defaultDest}
            excludeOrgAccounts={false}
            onChange={(profile) => setDestSlug(profile?.slug ?? null)}
            searchBySlug
          />
        </Field>
      </View>
      <Field label={t('profileToMerge')}>
        <ProfileSelector
          defaultSlug={defaultSource}
          excludeOrgAccounts={false}
          onChange={(profile) => setSourceSlug(profile?.slug ?? null)}
          searchBySlug
        />
      </Field>
      <SimpleButton onPress={preview} style="primary">
        {t('previewMerge')}
      </SimpleButton>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', maxWidth: 500, alignSelf: 'center', gap: 10, padding: 20 },
  title: { paddingBottom: 10 },
  above: { zIndex: 1 }, // its suggestions cover the field below
});
