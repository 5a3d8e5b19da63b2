import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ButtonIcon } from '@/ui/controls/ButtonIcon';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { RearrangeIcon } from '@/ui/icons/RearrangeIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

interface SubmitWorksHeaderProps {
  readonly workItemCount: number;
  readonly onStartRearranging: () => void;
}

export const SubmitWorksHeader = memo(function SubmitWorksHeader(props: SubmitWorksHeaderProps) {
  const { colors } = useTheme();
  const textScale = useTextScale(1.2);
  const canRearrange = props.workItemCount > 1;
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" size={20} style={styles.title} weight={600}>
        {`2. ${t('addYourWork')}`}
      </Text>
      <View style={[{ width: 150 * textScale }, !canRearrange && styles.off]}>
        <SimpleButton
          customStyle={styles.label}
          disabled={!canRearrange}
          extraContent={
            <ButtonIcon>
              <RearrangeIcon color={colors.fg} size={18} />
            </ButtonIcon>
          }
          height={36}
          onPress={props.onStartRearranging}
          style="outline"
          textSize={14}
        >
          {t('rearrange')}
        </SimpleButton>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingBottom: 20,
  },
  title: { flexShrink: 1 },
  label: { paddingLeft: 32 },
  off: { opacity: 0.5 },
});
