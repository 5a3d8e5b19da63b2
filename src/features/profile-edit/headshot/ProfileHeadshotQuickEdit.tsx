import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { removeProfileHeadshot } from '@/domain/profile/profileEditApi';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { EditIcon } from '@/ui/icons/EditIcon';
import { PlusThinIcon } from '@/ui/icons/PlusThinIcon';
import { ProfileIcon } from '@/ui/icons/ProfileIcon';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { getFriendlyErrorInfo } from '@/ui/loading/friendlyError';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useHasLargeText } from '@/ui/theme/useTextScale';

import { useImageRemoval } from '../useImageRemoval';
import { ProfileHeadshotCropper } from './ProfileHeadshotCropper';

const PREVIEW_SIZE = 122;

export interface ProfileHeadshotQuickEditProps {
  readonly profile: Profile;
  /** "vertical" puts the buttons below the picture; else they stand beside it. */
  readonly align?: 'vertical';
  /** Called after each new picture. Who shows the profile loads it again. */
  readonly onSaveHeadshot?: () => void;
  readonly onRemoveHeadshot?: () => void;
}

/** Chooses, changes or removes the picture by which people know a member. */
export function ProfileHeadshotQuickEdit(props: ProfileHeadshotQuickEditProps) {
  const { profile, align, onSaveHeadshot, onRemoveHeadshot } = props;
  const apiClient = useApiClient();
  const save = useAccountSave({ profile });
  const { colors } = useTheme();
  const { removal, remove } = useImageRemoval({
    imageType: t('headshot'),
    confirmLabel: t('removeHeadshot'),
    send: () =>
      save(() => removeProfileHeadshot(apiClient, { profileId: profile.id }), {
        profile: { headshotUuid: null },
      }),
    onRemoved: onRemoveHeadshot,
  });
  const isVertical = align === 'vertical';

  return (
    <ProfileHeadshotCropper onComplete={() => onSaveHeadshot?.()} profile={profile}>
      {(open, error) => (
        <>
          <HeadshotError error={error ?? removal.error} />
          <View style={isVertical ? styles.column : styles.row}>
            {/* The button beside it says the same. */}
            <Pressable aria-hidden onPress={open} style={styles.preview} tabIndex={-1}>
              {profile.headshotUuid ? (
                <CircleHeadshot hideRing profile={profile} size={PREVIEW_SIZE} />
              ) : (
                <View style={[styles.empty, { backgroundColor: colors.panel2 }]}>
                  <View style={styles.faint}>
                    <ProfileIcon color={colors.muted} size={50} />
                  </View>
                </View>
              )}
            </Pressable>
            <View style={isVertical ? styles.buttonsBelow : styles.buttonsBeside}>
              <ChooseButton hasHeadshot={Boolean(profile.headshotUuid)} onPress={open} />
              {profile.headshotUuid ? (
                <Pressable
                  accessibilityRole="button"
                  disabled={removal.loading}
                  hitSlop={{ top: 10, bottom: 18, left: 10, right: 10 }}
                  onPress={() => void remove()}
                  style={styles.remove}
                >
                  <XThinIcon color={colors.semiMuted} size={14} />
                  <Text color={colors.semiMuted} size={14} weight={500}>
                    {t('removePhoto')}
                  </Text>
                </Pressable>
              ) : null}
            </View>
          </View>
        </>
      )}
    </ProfileHeadshotCropper>
  );
}

function ChooseButton({
  hasHeadshot,
  onPress,
}: {
  readonly hasHeadshot: boolean;
  readonly onPress: () => void;
}) {
  const { colors } = useTheme();
  const hasLargeText = useHasLargeText();
  const color = hasHeadshot ? colors.fg : colors.invertedFg;
  const Icon = hasHeadshot ? EditIcon : PlusThinIcon;
  return (
    <SimpleButton
      bg={hasHeadshot ? undefined : colors.invertedBg}
      customStyle={hasLargeText ? null : styles.button}
      height={36}
      onPress={onPress}
      style={hasHeadshot ? 'outline' : 'filled'}
    >
      <View style={styles.label}>
        <Icon color={color} size={14} />
        <Text color={color} size={14} weight={600}>
          {t(hasHeadshot ? 'changePhoto' : 'choosePhoto')}
        </Text>
      </View>
    </SimpleButton>
  );
}

function HeadshotError({ error }: { readonly error: Error | null }) {
  const { colors } = useTheme();
  if (!error) return null;
  return (
    <View style={styles.error}>
      <AlertBox type="error">
        <Text size={16} weight={600}>
          {t('somethingWentWrong')}
        </Text>
        <Text color={colors.muted} lineHeight={1.4} size={14} style={styles.reason}>
          {getFriendlyErrorInfo(error).message}
        </Text>
      </AlertBox>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  column: { alignItems: 'center', gap: 10 },
  preview: { width: PREVIEW_SIZE, height: PREVIEW_SIZE, alignItems: 'center', justifyContent: 'center' },
  empty: { width: 100, height: 100, borderRadius: 50, alignItems: 'center', justifyContent: 'center' },
  faint: { opacity: 0.7 },
  buttonsBeside: { flex: 1, gap: 15 },
  buttonsBelow: { width: '100%', alignItems: 'center', gap: 15 },
  button: { maxWidth: 200 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  error: { paddingBottom: 20 },
  reason: { paddingTop: 10 },
});
