import { StyleSheet, View } from 'react-native';

import { useSessionRef } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { providerNames } from './useThirdPartyLogin';

interface AccountNotFoundModalProps {
  readonly method: keyof typeof providerNames;
  readonly source: string;
  readonly onToggleIntent?: () => void;
  readonly onClose: () => void;
}

/** Somebody wanted to log in with an account that belongs to no member. */
export function AccountNotFoundModal(props: AccountNotFoundModalProps) {
  const { method, source, onToggleIntent, onClose } = props;
  const { colors } = useTheme();
  const { bottom } = useAppInsets();
  const sessionRef = useSessionRef();

  const followUp = (action: string) =>
    void trackEvent(sessionRef.current, {
      type: 'failedLoginIntentFollowup',
      data: { method, action, source },
    });

  return (
    <ContentModal onClose={onClose} topSnapPoint={300}>
      {(dismiss) => (
        <View style={[styles.content, { paddingBottom: bottom + 20 }]}>
          <Text center size={18} weight={600}>
            {`We couldn't find an account matching your ${providerNames[method]} ID`}
          </Text>
          <SimpleButton
            bg={colors.invertedBg}
            color={colors.invertedFg}
            onPress={() => {
              followUp('tryDifferentMethod');
              dismiss();
            }}
            style="filled"
          >
            {t('tryADifferentLoginMethod')}
          </SimpleButton>
          {onToggleIntent ? (
            <SimpleButton
              onPress={() => {
                followUp('createAccount');
                onToggleIntent();
                onClose();
              }}
              style="outline"
            >
              {t('createAnAccount')}
            </SimpleButton>
          ) : null}
        </View>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', width: '100%', maxWidth: 340, gap: 15, padding: 20 },
});
