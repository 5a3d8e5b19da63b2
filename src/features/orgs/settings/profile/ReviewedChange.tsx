import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLoggedInSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { Textarea } from '@/ui/controls/Textarea';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { doesChangeRequireAdminApproval } from './identityChange';

interface ReviewedChangeProps {
  readonly profile: Profile;
  /** Told each text that says something. */
  readonly onChangeReason: (reason: string) => void;
  readonly children: ReactNode;
}

/** An input whose value our review team looks at first, unless the viewer is one of them. */
export function ReviewedChange({ profile, onChangeReason, children }: ReviewedChangeProps) {
  const { colors } = useTheme();
  if (!doesChangeRequireAdminApproval(profile, useLoggedInSession())) return children;

  return (
    <View style={styles.form}>
      <AlertBox textSize={14} type="info">
        {t('changeApprovalRequiredText')}
      </AlertBox>
      {children}
      <View style={styles.reason}>
        <Text color={colors.semiMuted} lineHeight={1.4}>
          {t('changeReasonPrompt')}
        </Text>
        <Textarea
          accessibilityLabel={t('changeReasonPrompt')}
          minHeight={100}
          onChange={(text) => text.trim() && onChangeReason(text)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  reason: { gap: 8 },
});
