import { StyleSheet, View } from 'react-native';

import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { useWorkCollectionFetcher } from '@/features/photos/useWorkCollectionFetcher';
import { getWorkDetailRoute } from '@/navigation/routeHelpers';
import { IconButton } from '@/ui/controls/IconButton';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Editorial, Publication } from '../publication';
import { getEditorialCreditNames } from './getEditorialCreditNames';

const ROW_HEIGHT = 240;

interface PublicationEditorialCardProps {
  readonly publication: Publication;
  readonly editorial: Editorial;
  readonly canEdit: boolean;
  readonly isModerator: boolean;
  readonly workLimit?: number;
  readonly onRemove: (editorialId: number) => void;
}

/** One story: its works in a row, its title, and who made it. */
export function PublicationEditorialCard(props: PublicationEditorialCardProps) {
  const { publication, editorial, canEdit, isModerator, workLimit = 100, onRemove } = props;
  const collectionId = `editorial/${publication.owner.slug}/${publication.slug}/${editorial.slug}`;
  const viewer = getViewerProfile(useSession());
  const { colors } = useTheme();
  const { works, error } = useWorkCollectionFetcher({ collectionId, initialLimit: workLimit });
  const shownWorks = works ?? [];
  const [firstWork] = shownWorks;
  const heading = (
    <>
      <Text size={18} weight={600}>
        {editorial.title}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.4} numberOfLines={2} size={13} style={styles.names}>
        {getEditorialCreditNames(shownWorks, viewer?.id ?? null).join(', ')}
      </Text>
    </>
  );

  return (
    <View>
      <WorkFeedHorizontal
        collectionId={collectionId}
        error={error}
        getWorkDetailRoute={({ slug }, collection) =>
          getWorkDetailRoute(slug, 'standalone-work-detail', { collectionId: collection })
        }
        isModerator={isModerator}
        workHeight={ROW_HEIGHT}
        works={works}
      />
      <View style={styles.foot}>
        {firstWork ? (
          <Link
            {...getWorkDetailRoute(firstWork.slug, 'standalone-work-detail', { collectionId })}
            style={styles.heading}
          >
            {heading}
          </Link>
        ) : (
          <View style={styles.heading}>{heading}</View>
        )}
        {canEdit ? (
          <IconButton
            box={32}
            icon={XThickIcon}
            label={`${t('remove')}: ${editorial.title}`}
            onPress={() => onRemove(editorial.id)}
            size={14}
            style={[styles.remove, { borderColor: colors.outlineButtonBorder }]}
          />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', gap: 10, paddingVertical: 15, paddingRight: 15 },
  heading: { flex: 1, gap: 4 },
  names: { maxWidth: 400 },
  remove: { borderWidth: 1, borderRadius: 16 },
});
