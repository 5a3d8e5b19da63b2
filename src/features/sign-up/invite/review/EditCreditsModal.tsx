import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { FormModal } from '@/ui/dialogs/FormModal';
import { useTheme } from '@/ui/theme/themes';

import { VerifyCreditItem } from './VerifyCreditItem';

interface EditCreditsModalProps {
  readonly viewerSession: LoggedInSession;
  readonly submitterName: string;
  readonly displayWorks: readonly Work[];
  readonly onRefresh: () => Promise<void>;
  readonly onClose: () => void;
}

/** The member's credit on each work, to change. */
export function EditCreditsModal(props: EditCreditsModalProps) {
  const { viewerSession, submitterName, displayWorks, onRefresh, onClose } = props;
  const { colors } = useTheme();
  // A new credit brings its work to the front elsewhere; under the member's finger it stays where it is.
  const [order] = useState(() => displayWorks.map(({ id }) => id));
  const works = order.flatMap((id) => displayWorks.find((work) => work.id === id) ?? []);

  return (
    <FormModal
      cancelLabel={null}
      onClose={onClose}
      onSubmit={() => null}
      submitLabel={t('done')}
      title={t('makeChanges')}
    >
      {works.map((work, index) => (
        <View
          key={work.id}
          style={[styles.item, index > 0 && { borderTopWidth: 1, borderTopColor: colors.divider }]}
        >
          <VerifyCreditItem
            contactPerson={submitterName}
            onRefresh={onRefresh}
            viewerSession={viewerSession}
            work={work}
          />
        </View>
      ))}
    </FormModal>
  );
}

const styles = StyleSheet.create({ item: { paddingVertical: 20 } });
