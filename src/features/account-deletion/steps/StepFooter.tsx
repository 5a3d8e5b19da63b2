import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContactRoute } from '@/navigation/routeHelpers';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { TextLink } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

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

interface ContactSupportLinkProps {
  /** What the message will be about. */
  readonly subject: string;
  readonly size?: number;
}

export function ContactSupportLink({ subject, size = 14 }: ContactSupportLinkProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <TextLink
        {...getContactRoute({ subject, path: '' })}
        color={colors.mutedText}
        hitSlop={15}
        size={size}
        textDecoration="underline"
      >
        {t('contactSupport')}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, row: { alignItems: 'center', paddingVertical: 10 } });
