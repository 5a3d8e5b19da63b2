import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { StepFooter } from './StepFooter';
import type { DeleteStepProps } from './stepProps';

interface ClosePublisherStepProps extends DeleteStepProps {
  readonly isBusy: boolean;
  readonly onClosePublication: (slug: string) => unknown;
}

/** A magazine that closes keeps what it has; one that is deleted doesn't. */
export function ClosePublisherStep(props: ClosePublisherStepProps) {
  const { wizard, isBusy, onClosePublication, onContinue, onLeave } = props;
  const { colors } = useTheme();
  const { slug, fullName: name } = wizard.info.profile;

  async function close() {
    const message = t('closePublicationConfirm', { name });
    if (await showConfirmDialog({ title: t('closePublication'), message })) onClosePublication(slug);
  }

  return (
    <View style={styles.column}>
      <StartStepHeading subtitle={t('closePublicationSubtitle')} title={t('closePublicationTitle')} />
      <View style={styles.texts}>
        <Text color={colors.fg} lineHeight={1.4} size={16}>
          {t('closePublicationDescription', { name })}
        </Text>
        <Text color={colors.fg} lineHeight={1.4} size={16} weight={600}>
          {t('closePublicationRetainAccess')}
        </Text>
      </View>
      <SimpleButton disabled={isBusy} loading={isBusy} onPress={() => void close()} style="outline">
        {t('closePublication')}
      </SimpleButton>
      <StepFooter
        disabled={isBusy}
        leaveLabel={t('closePublicationNevermindLabel')}
        onContinue={onContinue}
        onLeave={onLeave}
        supportSubject="Help (via delete request reason step)"
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 }, texts: { gap: 15, paddingVertical: 20 } });
