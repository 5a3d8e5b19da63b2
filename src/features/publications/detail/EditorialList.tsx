import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { removeOnce } from '@/core/requests/refusals';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { isModeratorAdmin } from '@/domain/profile/permissions';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Editorial, Publication } from '../publication';
import { deleteEditorial, fetchEditorials } from '../publicationApi';
import { PublicationEditorialCard } from './PublicationEditorialCard';
import { sendAndRefresh } from './sendAndRefresh';

const CARD_HEIGHT = 360;

interface EditorialListProps {
  readonly publication: Publication;
  readonly editorials: readonly Editorial[];
  readonly canEdit: boolean;
  readonly onRemoved: () => unknown;
}

export function EditorialList({ publication, editorials, canEdit, onRemoved }: EditorialListProps) {
  const apiClient = useApiClient();
  const isModerator = isModeratorAdmin(useSession());
  const { colors, isDesktop } = useTheme();

  const remove = async (editorialId: number) => {
    if (!(await showConfirmDialog({ confirmLabel: t('remove'), confirmColor: colors.destructiveFg }))) return;
    const issue = { orgSlug: publication.owner.slug, pubSlug: publication.slug, publicOnly: false };
    const find = async () => (await fetchEditorials(apiClient, issue)).some(({ id }) => id === editorialId);
    const removal = () => removeOnce(() => deleteEditorial(apiClient, { editorialId }), find);
    await sendAndRefresh(removal, onRemoved);
  };

  if (editorials.length === 0) {
    return (
      <View style={styles.empty}>
        <Text center color={colors.mutedText} size={18}>
          {t('noEditorialsAdded')}
        </Text>
      </View>
    );
  }
  return (
    <VirtualListBlocks
      id={`publication/${publication.owner.slug}/${publication.slug}`}
      itemHeightApprox={CARD_HEIGHT}
      items={editorials}
      rows={2}
    >
      {({ items }) =>
        items.map((editorial) => (
          <View key={editorial.id} style={[styles.card, !isDesktop && styles.inset]}>
            <PublicationEditorialCard
              canEdit={canEdit}
              editorial={editorial}
              isModerator={isModerator}
              onRemove={(id) => void remove(id)}
              publication={publication}
            />
          </View>
        ))
      }
    </VirtualListBlocks>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: CARD_HEIGHT, overflow: 'hidden' },
  inset: { paddingLeft: 15 },
  empty: { height: 150, justifyContent: 'center' },
});
