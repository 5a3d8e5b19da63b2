import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { canEditPublication } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { useTheme } from '@/ui/theme/themes';

import type { Publication } from '../publication';
import { AddEditorials } from '../publish/AddEditorials';
import { EditorialList } from './EditorialList';
import { PublicationInfo } from './PublicationInfo';
import { usePublicationEditorialFetcher } from './usePublicationEditorialFetcher';

interface PubDetailContentProps {
  readonly publication: Publication;
  /** Its owner, with all details. */
  readonly org: Profile;
  readonly onRefresh: () => unknown;
}

/** All of a publication: beside each other on a wide window, below each other on a phone. */
export function PubDetailContent({ publication, org, onRefresh }: PubDetailContentProps) {
  const canEdit = canEditPublication(useSession(), publication);
  const { isDesktop, isMobile } = useTheme();
  const [isAdding, , startAdding, endAdding] = useToggleState(false);
  const { req, refresh } = usePublicationEditorialFetcher({
    orgSlug: publication.owner.slug,
    pubSlug: publication.slug,
    publicOnly: !canEdit,
  });
  const refreshAll = () => Promise.all([onRefresh(), refresh()]);

  return (
    <View style={isDesktop ? styles.row : styles.column}>
      <View style={isDesktop ? styles.wideInfo : styles.info}>
        <PublicationInfo onRefresh={onRefresh} org={org} publication={publication} />
      </View>
      <View style={[styles.editorials, isDesktop && styles.wideEditorials]}>
        <LoadingContent req={{ ...req, refresh }} style={styles.list}>
          {(editorials) => (
            <EditorialList
              canEdit={canEdit}
              editorials={editorials}
              onRemoved={refreshAll}
              publication={publication}
            />
          )}
        </LoadingContent>
        {canEdit ? (
          <View style={styles.add}>
            <SimpleButton onPress={startAdding} style="primary" textWeight={600}>
              {`+ ${t('addEditorials')}`}
            </SimpleButton>
          </View>
        ) : null}
      </View>
      {isAdding ? (
        <ContentModal accessibilityLabel={t('addEditorials')} onClose={endAdding} topSnapPoint="60%">
          {(dismiss: () => void) => (
            <View style={{ paddingVertical: 30, paddingHorizontal: isMobile === false ? 30 : 15 }}>
              <AddEditorials
                onComplete={() => {
                  dismiss();
                  void refreshAll();
                }}
                publication={publication}
              />
            </View>
          )}
        </ContentModal>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 60, paddingTop: 20 },
  row: { flexDirection: 'row', gap: 50, paddingTop: 20, paddingLeft: 50 },
  info: { paddingHorizontal: 15 },
  wideInfo: { width: 300 },
  editorials: { paddingTop: 20 },
  wideEditorials: { flex: 1 },
  list: { minHeight: 200 },
  add: { alignSelf: 'center', width: 300, maxWidth: '100%', marginTop: 20 },
});
