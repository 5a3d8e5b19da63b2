import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canEditWork, isModeratorAdmin } from '@/domain/profile/permissions';
import type { Work } from '@/domain/works/work';
import { EditWorkModal } from '@/features/add-work/EditWorkModal';
import { ProfileCardWithWork } from '@/features/network/people/ProfileCardWithWork';
import { useAdminModeToggle } from '@/member/staff/useAdminModeToggle';
import type { RouteName } from '@/navigation/routeNames';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal, ContentModalFlatList, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { SheetFooter } from '@/ui/dialogs/SheetFooter';
import { Text } from '@/ui/theme/Text';
import { DarkTheme } from '@/ui/theme/themes';

import { WorkDetailConfidentialSection } from '../WorkDetailConfidentialSection';
import { WorkDetailContentCategories } from '../WorkDetailContentCategories';
import { useCreditCards } from './useCreditCards';
import { WardrobeCredits } from './WardrobeCredits';

interface CreditsModalProps {
  readonly work: Work;
  readonly title?: string;
  /** Where a work of a credited profile opens. */
  readonly workDetailRouteName?: RouteName;
  readonly allowEdit?: boolean;
  readonly onClose: () => void;
  /** Loads the work again. */
  readonly onRefresh?: (slug: string) => unknown;
}

/** Everyone who made a work, with more of their works. */
export function CreditsModal(props: CreditsModalProps) {
  return (
    <DarkTheme>
      <CreditsSheet {...props} />
    </DarkTheme>
  );
}

function CreditsSheet(props: CreditsModalProps) {
  const { work, title = t('credits'), allowEdit, onClose, onRefresh } = props;
  const { workDetailRouteName = 'profile-item-work-detail' } = props;
  const session = useSession();
  const [isAdminMode] = useAdminModeToggle();
  const sheetRef = useRef<ContentModalHandle>(null);
  const [isEditing, , startEditing, endEditing] = useToggleState(false);
  const { credits, getCardProps, modals } = useCreditCards({
    work,
    ownsAll: isAdminMode === true,
    hasLogo: ({ logoUuid }) => Boolean(logoUuid),
    onRefresh,
  });

  return (
    <ContentModal
      accessibilityLabel={title}
      handleScroll={false}
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" size={20} weight={600}>
            {title}
          </Text>
          {allowEdit !== false && canEditWork(session, work) ? (
            <View style={styles.edit}>
              <SimpleButton height={36} onPress={startEditing} style="outline" textSize={14}>
                {t('edit')}
              </SimpleButton>
            </View>
          ) : null}
        </View>
      }
      onClose={onClose}
      ref={sheetRef}
      topSnapPoint="85%"
    >
      <ContentModalFlatList
        ListFooterComponent={
          <View style={styles.end}>
            <WardrobeCredits text={work.wardrobeCreditsText} />
            <WorkDetailContentCategories work={work} />
            <WorkDetailConfidentialSection onRefresh={() => void onRefresh?.(work.slug)} work={work} />
          </View>
        }
        data={credits}
        id="credits"
        initialNumToRender={3}
        initialScrollIndex={0}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: credit }) => (
          <View style={styles.card}>
            <ProfileCardWithWork
              {...getCardProps(credit)}
              bookendBorderRadius={10}
              isModerator={isModeratorAdmin(session)}
              paddingLeft={15}
              workDetailRouteName={workDetailRouteName}
            />
          </View>
        )}
        restoreScrollKey={credits.length}
        style={styles.list}
        windowSize={3}
      />
      <SheetFooter onDone={() => sheetRef.current?.dismiss()} />
      {modals}
      {isEditing ? <EditWorkModal onClose={endEditing} workSlug={work.slug} /> : null}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 64,
    paddingHorizontal: 15,
  },
  edit: { minWidth: 60 },
  list: { flex: 1 },
  card: { paddingBottom: 20 },
  end: { paddingBottom: 60 },
});
