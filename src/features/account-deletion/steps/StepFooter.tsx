import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { ContactSupportLink } from './ContactSupportLink';

interface StepFooterProps {
  /** On to the next step; the last one has a button of its own. */
  readonly onContinue?: () => void;
  readonly onLeave: () => void;
  readonly leaveLabel?: string;
  readonly disabled?: boolean;
  readonly supportSubject: string;
}

/** The ways on, out, and to a person who can help. */
export function StepFooter(props: StepFooterProps) {
  const { onContinue, onLeave, leaveLabel = t('neverMindKeepAccount'), disabled, supportSubject } = props;
  return (
    <View style={styles.column}>
      {onContinue ? (
        <SimpleButton disabled={disabled} onPress={onContinue} style="primary">
          {t('continueToDelete')}
        </SimpleButton>
      ) : null}
      <SimpleButton disabled={disabled} onPress={onLeave} style="outline">
        {leaveLabel}
      </SimpleButton>
      <ContactSupportLink subject={supportSubject} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
