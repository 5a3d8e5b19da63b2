import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getStartRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { LoginHelpButton } from './LoginHelpButton';
import { LoginNotice } from './LoginNotice';

interface InvalidLinkProps {
  readonly message: string;
  readonly titleSize?: number;
  readonly helpSubject: string;
  /** Tells the start page what sent the member back there. */
  readonly source: string;
  /** Where there is no start page to go back to. */
  readonly onBack?: () => void;
  /** What went wrong, where it wasn't the link. */
  readonly children?: ReactNode;
}

/** A mailed link led nowhere; the member can ask for another one. */
export function InvalidLink(props: InvalidLinkProps) {
  const { message, titleSize, helpSubject, source, children } = props;
  const router = useRouter();
  const onBack = props.onBack ?? (() => router.navigate(getStartRoute({ source })));
  return (
    <View style={styles.content}>
      {children ?? <LoginNotice message={message} title={t('invalidLink')} titleSize={titleSize} />}
      <SimpleButton customStyle={styles.back} onPress={onBack} style="outline">
        {t('goBack')}
      </SimpleButton>
      <LoginHelpButton subject={helpSubject} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 30, paddingBottom: 40 },
  back: { width: 200 },
});
