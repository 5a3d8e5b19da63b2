import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { useImageRemoval } from '@/features/profile-edit/useImageRemoval';
import { ORG_LOGO_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { removeLogo } from './orgLogoApi';
import { OrgLogoUploader } from './OrgLogoUploader';

interface EditableOrgLogoProps {
  readonly org: Profile;
  /** After each try. Who shows the organisation loads it again. */
  readonly onUploadLogo?: () => void;
  readonly onRemoveLogo?: () => void;
}

/** Adds, changes or removes the sign of an organisation. It is white: it lies on photos. */
export function EditableOrgLogo({ org, onUploadLogo, onRemoveLogo }: EditableOrgLogoProps) {
  const { id, fullName, logoUuid } = org;
  const apiClient = useApiClient();
  const save = useAccountSave({ profile: org });
  const { colors } = useTheme();
  const { removal, remove } = useImageRemoval({
    imageType: t('logo'),
    confirmLabel: t('removeLogo'),
    send: () => save(() => removeLogo(apiClient, { profileId: id }), { profile: { logoUuid: null } }),
    onRemoved: onRemoveLogo,
  });

  return (
    <View style={[styles.panel, { borderColor: colors.divider }]}>
      <View style={styles.help}>
        <HelpDocIcon articleId={ORG_LOGO_ARTICLE_ID} color={colors.muted} size={18} />
      </View>
      {removal.error ? (
        <NiceError buttonLabel={t('retry')} error={removal.error} onButtonPress={remove} />
      ) : null}
      {logoUuid ? (
        <View style={[styles.band, { backgroundColor: darkColors.panel2 }]}>
          <OrgLogo maxHeight={80} maxWidth={240} name={fullName} uuid={logoUuid} />
        </View>
      ) : (
        <Text center color={colors.semiMuted} lineHeight={1.4} style={styles.hint}>
          {t('logoFormatHint')}
        </Text>
      )}
      <OrgLogoUploader onComplete={() => onUploadLogo?.()} org={org} />
      {logoUuid ? (
        <Pressable
          accessibilityRole="button"
          disabled={removal.loading}
          hitSlop={12}
          onPress={() => void remove()}
          style={[styles.remove, removal.loading && styles.faint]}
        >
          <XThinIcon color={colors.semiMuted} size={14} />
          <Text color={colors.semiMuted} weight={500}>
            {t('removeLogo')}
          </Text>
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 20, paddingVertical: 30, borderWidth: 1, borderRadius: 10 },
  help: { position: 'absolute', top: 10, right: 10, zIndex: 1 },
  band: { width: '100%', alignItems: 'center', paddingVertical: 20 },
  hint: { maxWidth: 260 },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  faint: { opacity: 0.5 },
});
