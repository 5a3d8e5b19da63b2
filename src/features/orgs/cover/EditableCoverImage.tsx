import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getOrProcessWorkMetadata } from '@/domain/works/workMetadataApi';
import { useImageRemoval } from '@/features/profile-edit/useImageRemoval';
import { ORG_COVER_IMAGE_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CoverButtons } from './CoverButtons';
import { CoverPreview } from './CoverPreview';
import { type Hero, removeHero } from './heroApi';
import { ProfileHeroCropper } from './ProfileHeroCropper';

interface EditableCoverImageProps {
  readonly profile: Profile;
  /** After each change. Who shows the organisation loads it again. */
  readonly onSave?: () => void;
}

/** Adds, changes or removes the wide picture at the top of an organisation's page. */
export function EditableCoverImage({ profile, onSave }: EditableCoverImageProps) {
  const { id, heroUuid } = profile;
  const apiClient = useApiClient();
  const save = useAccountSave({ profile });
  const { colors } = useTheme();
  const { removal, remove } = useImageRemoval({
    imageType: t('coverImage'),
    confirmLabel: t('removeCoverImage'),
    send: () => save(() => removeHero(apiClient, { profileId: id }), { profile: { heroUuid: null } }),
    onRemoved: onSave,
  });
  /** The cover's work that the analysis took for sensitive. */
  const [detectedSlug, setDetectedSlug] = useState<string | null>(null);

  const takeNewCover = ({ work: { slug } }: Hero) => {
    onSave?.();
    getOrProcessWorkMetadata(apiClient, { slug }).then(
      ({ workHasSensitiveContent }) => setDetectedSlug(workHasSensitiveContent ? slug : null),
      () => setDetectedSlug(null),
    );
  };

  return (
    <View style={[styles.panel, { borderColor: colors.divider }]}>
      <View style={styles.help}>
        <HelpDocIcon articleId={ORG_COVER_IMAGE_ARTICLE_ID} color={colors.muted} size={18} />
      </View>
      {removal.error ? (
        <NiceError buttonLabel={t('retry')} error={removal.error} onButtonPress={remove} />
      ) : null}
      <CoverPreview
        detectedSlug={detectedSlug}
        heroUuid={heroUuid}
        onSensitivityChanged={() => setDetectedSlug(null)}
      />
      {heroUuid ? null : (
        <Text center color={colors.semiMuted} lineHeight={1.4} style={styles.hint}>
          {t('coverImageHint')}
        </Text>
      )}
      <ProfileHeroCropper onComplete={takeNewCover} profile={profile}>
        {(open, error) => (
          <CoverButtons
            error={error}
            hasCover={Boolean(heroUuid)}
            isRemoving={removal.loading}
            onChoose={open}
            onRemove={() => void remove()}
          />
        )}
      </ProfileHeroCropper>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: 20,
    paddingTop: 40,
    paddingBottom: 30,
    borderWidth: 1,
    borderRadius: 10,
  },
  help: { position: 'absolute', top: 10, right: 10, zIndex: 1 },
  hint: { maxWidth: 260 },
});
