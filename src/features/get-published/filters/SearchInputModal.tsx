import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SearchInput } from '@/ui/controls/SearchInput';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal, type ContentModalHandle } from '@/ui/dialogs/ContentModal';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';

interface SearchInputModalProps {
  readonly initialSearch: string | null;
  readonly onSearch: (search: string | null) => void;
  readonly onClose: () => void;
}

/** Asks for a text to find calls by. */
export function SearchInputModal({ initialSearch, onSearch, onClose }: SearchInputModalProps) {
  const [text, setText] = useState(initialSearch ?? '');
  const sheetRef = useRef<ContentModalHandle>(null);

  const search = (entered: string) => {
    onSearch(entered.trim() || null);
    sheetRef.current?.dismiss();
  };
  return (
    <ContentModal accessibilityLabel={t('searchCallsForWork')} onClose={onClose} ref={sheetRef}>
      <View style={styles.content}>
        <SearchInput
          autoFocus
          defaultValue={initialSearch ?? ''}
          onChange={setText}
          onSubmitEditing={() => search(text)}
          placeholder={t('searchCallsForWork')}
        />
        <View style={styles.buttons}>
          <View style={styles.button}>
            <SimpleButton onPress={() => search('')} style="outline">
              {t('clear')}
            </SimpleButton>
          </View>
          <View style={styles.button}>
            <SimpleButton onPress={() => search(text)} style="primary">
              {t('search')}
            </SimpleButton>
          </View>
        </View>
        <KeyboardSpacer />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 20, paddingTop: 30, paddingBottom: 20 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
