import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { canEditWork } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import { ProfileCard } from '@/features/people/cards/ProfileCard';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import {
  ContentModal,
  type ContentModalHandle,
  createCustomSheetBackgroundComponent,
} from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { HeroCard } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { useCreditCards } from './useCreditCards';
import { WardrobeCredits } from './WardrobeCredits';

const PhoneBackground = createCustomSheetBackgroundComponent({ borderRadius: 24 });
const WideBackground = createCustomSheetBackgroundComponent({ borderRadius: 10 });

interface MinimalCreditsModalProps {
  readonly work: Work;
  readonly allowEdit?: boolean;
  /** In place of opening the profile. */
  readonly onSelectProfile?: (profile: Profile) => void;
  readonly onClose: () => void;
  /** Loads the work again. */
  readonly onRefresh?: (slug: string) => unknown;
}

/** A work and who made it, for a member who is still on the way in. */
export function MinimalCreditsModal(props: MinimalCreditsModalProps) {
  return (
    <DarkTheme>
      <MinimalCreditsSheet {...props} />
    </DarkTheme>
  );
}

function MinimalCreditsSheet(props: MinimalCreditsModalProps) {
  const { work, allowEdit, onSelectProfile, onClose, onRefresh } = props;
  const { colors, invertedColors } = useTheme();
  const { width } = useWindowDimensions();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [isEditing, , startEditing, endEditing] = useToggleState(false);
  const mayEdit = canEditWork(useSession(), work) && allowEdit !== false;
  const isDeleted = Boolean(work.deletedDate);

  return (
    <ContentModal
      accessibilityLabel={t('credits')}
      backgroundComponent={isMobileWidth(width) ? PhoneBackground : WideBackground}
      footer={<SheetFooter onDone={() => sheetRef.current?.dismiss()} />}
      onClose={onClose}
      ref={sheetRef}
      topPadding={20}
      topSnapPoint="80%"
    >
      {mayEdit ? (
        <View style={[styles.edit, isDeleted && styles.faded]}>
          <SimpleButton
            bg={invertedColors.bg}
            color={invertedColors.fg}
            disabled={isDeleted}
            height={36}
            onPress={startEditing}
            style="filled"
            textSize={14}
          >
            {t('editPhoto')}
          </SimpleButton>
        </View>
      ) : null}
      <View style={[styles.picture, { width: mayEdit ? 200 : 240 }]}>
        <View style={isDeleted && styles.faded}>
          <HeroCard aspectRatio={work.width / work.height} size="small" work={work} />
        </View>
        {isDeleted ? (
          <View style={styles.label}>
            <Text size={18} weight={600}>
              {t('deleted')}
            </Text>
          </View>
        ) : null}
      </View>
      {isDeleted ? null : (
        <View style={styles.credits}>
          <Text accessibilityRole="header" color={colors.fg} size={20} style={styles.title} weight={600}>
            {t('credits')}
          </Text>
          <CreditsList onRefresh={onRefresh} onSelectProfile={onSelectProfile} work={work} />
        </View>
      )}
      {isEditing ? <EditWorkModal onClose={endEditing} workSlug={work.slug} /> : null}
    </ContentModal>
  );
}

interface CreditsListProps {
  readonly work: Work;
  /** In place of opening the profile. */
  readonly onSelectProfile?: (profile: Profile) => void;
  readonly onRefresh?: (slug: string) => unknown;
}

/** Everyone who made a work, one row each. */
export function CreditsList({ work, onSelectProfile, onRefresh }: CreditsListProps) {
  const { credits, getCardProps, modals } = useCreditCards({
    work,
    onRefresh,
  });

  return (
    <View>
      {credits.map((credit) => (
        <ProfileCard {...getCardProps(credit)} key={credit.id} onSelectProfile={onSelectProfile} />
      ))}
      <WardrobeCredits text={work.wardrobeCreditsText} />
      {modals}
    </View>
  );
}

const styles = StyleSheet.create({
  edit: { alignSelf: 'flex-end', width: 130, marginRight: 15, marginBottom: 10 },
  picture: { alignSelf: 'center' },
  faded: { opacity: 0.4 },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  credits: { paddingTop: 20, paddingBottom: 60 },
  title: { paddingHorizontal: 15, paddingBottom: 5 },
});
