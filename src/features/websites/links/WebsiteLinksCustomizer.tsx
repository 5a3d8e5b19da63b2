import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import type { WebsiteLink } from '../websiteSettings';
import { LinkAddFormModal } from './LinkAddFormModal';
import { LinkCard } from './LinkCard';
import { LinkEditFormModal } from './LinkEditFormModal';
import { getMinSortOrder } from './newLink';
import { SortableList } from './SortableList';
import { useWebsiteLinks, type WebsiteLinksOwner } from './useWebsiteLinks';

const CARD_HEIGHT = 66;

/** The entries of a member's page of links. */
export function WebsiteLinksCustomizer(owner: WebsiteLinksOwner) {
  const { req, reload, addLink, changeLink, changeEnabled, deleteLink, reorder } = useWebsiteLinks(owner);
  const [openForm, setOpenForm] = useState<'add' | WebsiteLink | null>(null);
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const textScale = useTextScale();
  const closeForm = () => setOpenForm(null);

  return (
    <LoadingContent
      req={{ ...req, error: req.data ? null : req.error, refresh: reload }}
      style={styles.content}
    >
      {(links) => (
        <>
          <SortableList
            data={links}
            empty={
              <Text center color={colors.mutedText} size={16} style={styles.empty}>
                {t('noLinksAdded')}
              </Text>
            }
            footer={<View style={{ height: bottom + 20 }} />}
            header={
              <View style={styles.add}>
                {req.error ? (
                  <NiceError buttonLabel={t('retry')} error={req.error} onButtonPress={reload} />
                ) : null}
                <SimpleButton onPress={() => setOpenForm('add')} style="filled">
                  {t('addNewLink')}
                </SimpleButton>
              </View>
            }
            itemHeight={CARD_HEIGHT * textScale}
            onReorder={(ordered) => void reorder(ordered)}
            renderItem={(link) => (
              <LinkCard
                link={link}
                onChangeEnabled={(enabled) => void changeEnabled(link, enabled)}
                onSelect={setOpenForm}
              />
            )}
          />
          {openForm === 'add' ? (
            <LinkAddFormModal
              minSortOrder={getMinSortOrder(links)}
              onClose={closeForm}
              onSave={addLink}
              websiteId={owner.settings.id}
            />
          ) : null}
          {openForm && openForm !== 'add' ? (
            <LinkEditFormModal
              link={openForm}
              onClose={closeForm}
              onDelete={deleteLink}
              onSave={changeLink}
            />
          ) : null}
        </>
      )}
    </LoadingContent>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, minHeight: 200 },
  add: { width: '100%', maxWidth: 400, alignSelf: 'center', gap: 20, paddingVertical: 20 },
  empty: { paddingVertical: 40 },
});
