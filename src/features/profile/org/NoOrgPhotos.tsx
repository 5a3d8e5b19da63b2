import { StyleSheet, View } from 'react-native';

import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { PrivateWorkPrompt } from './PrivateWorkPrompt';

interface NoOrgPhotosProps {
  readonly profile: Profile;
  readonly viewer: Session;
  readonly canPost: boolean;
  /** Beside the panel. */
  readonly side: number;
  readonly onShowPrivate: () => void;
}

/** In place of works that there are none of yet. */
export function NoOrgPhotos({ profile, viewer, canPost, side, onShowPrivate }: NoOrgPhotosProps) {
  const { colors } = useTheme();
  const { navigate } = useRouter();
  const post = () => navigate(getAddWorkRoute({ slug: profile.slug, source: 'orgProfileWorks' }));

  return (
    <View style={[styles.area, { paddingHorizontal: side }]}>
      <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
        <View style={styles.content}>
          <Text center color={colors.semiMuted} size={16} weight={500}>
            {t('noPhotos')}
          </Text>
          {canPost ? (
            <View style={styles.actions}>
              <SimpleButton
                accessibilityLabel={t('postPhotos')}
                bg={colors.invertedBg}
                height={40}
                onPress={post}
                style="filled"
              >
                <View style={styles.label}>
                  <PlusThinIcon color={colors.invertedFg} size={13} />
                  <Text color={colors.invertedFg} size={14} weight={600}>
                    {t('postPhotos')}
                  </Text>
                </View>
              </SimpleButton>
              <PrivateWorkPrompt onShowPrivate={onShowPrivate} profile={profile} viewer={viewer} />
            </View>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingBottom: 100 },
  panel: { minHeight: 400, alignItems: 'center', justifyContent: 'center', padding: 20, borderRadius: 10 },
  content: { width: '100%', maxWidth: 280 },
  actions: { paddingTop: 30 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
