import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useFormSubmit } from '@/ui/controls/Form';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { SubmitButton } from '@/ui/controls/SubmitButton';

interface CallFormButtonsProps {
  readonly isDraft: boolean;
  /** What is on its way, if anything. */
  readonly sending: 'post' | 'save' | null;
  readonly onPost: () => void;
  readonly onCancel: () => void;
}

export function CallFormButtons({ isDraft, sending, onPost, onCancel }: CallFormButtonsProps) {
  const isBusy = sending !== null;
  return (
    <View style={styles.row}>
      {isDraft ? (
        <View style={styles.wide}>
          <CallForWorkPostButton disabled={isBusy} loading={sending === 'post'} onPost={onPost} />
        </View>
      ) : null}
      <View style={styles.narrow}>
        <SubmitButton
          disabled={isBusy}
          loading={sending === 'save'}
          style={isDraft ? 'outline' : 'primary'}
          textSize={14}
        >
          {t(isDraft ? 'saveDraft' : 'save')}
        </SubmitButton>
      </View>
      <View style={styles.narrow}>
        <SimpleButton onPress={onCancel} style="outline" textSize={14}>
          {t('cancel')}
        </SimpleButton>
      </View>
    </View>
  );
}

interface CallForWorkPostButtonProps {
  readonly disabled: boolean;
  readonly loading: boolean;
  readonly onPost: () => void;
}

/** Sends the form, and makes its call public. */
function CallForWorkPostButton({ disabled, loading, onPost }: CallForWorkPostButtonProps) {
  const formSubmit = useFormSubmit();
  return (
    <SimpleButton
      disabled={disabled}
      loading={loading}
      onPress={() => {
        onPost();
        formSubmit();
      }}
      style="primary"
      textSize={14}
    >
      {t('post')}
    </SimpleButton>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  wide: { flex: 4 },
  narrow: { flex: 3 },
});
