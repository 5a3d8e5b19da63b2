import { StyleSheet, View } from 'react-native';

import { snakeCaseToTitleCase } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { palette } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

export function DeletedIndicator() {
  return <Indicator bg={palette.red[600]} label={t('deleted')} />;
}

export function LockedIndicator({ lockedReason }: { readonly lockedReason?: string | null }) {
  const details = lockedReason ? snakeCaseToTitleCase(lockedReason) : undefined;
  return <Indicator bg={palette.pink[600]} details={details} label={t('locked')} />;
}

/** For a member who acts for an organisation. */
export function MagRepIndicator() {
  return <Indicator bg={palette.teal[700]} label={t('orgRep')} />;
}

export function Under18Indicator() {
  return <Indicator bg={palette.yellow[700]} label={t('under18')} />;
}

interface IndicatorProps {
  readonly bg: string;
  readonly label: string;
  readonly details?: string;
}

/** What staff should know before they read on. */
function Indicator({ bg, label, details }: IndicatorProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: bg }]}>
      <Text center color={colors.defaultButtonFg} weight={600}>
        {label}
      </Text>
      {details ? (
        <Text center color={colors.defaultButtonFg} size={12}>
          {details}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16 } });
