import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { PageStepContent, type PageStepProps } from './PageStepContent';
import { WebsiteLoading } from './WebsiteLoading';

interface WebsiteStepContentProps extends PageStepProps {
  readonly refreshSession: () => Promise<void>;
}

/** Shows the member the website that came out of their profile. */
export function WebsiteStepContent(props: WebsiteStepContentProps) {
  return <PageStepContent {...props} intro={<Generating />} introMs={4000} page="home" />;
}

function Generating() {
  const { colors } = useTheme();
  return (
    <>
      <WebsiteLoading height={216} width={200} />
      <View style={styles.text}>
        <Text center color={colors.semiMuted} size={15}>
          {t('generatingWebsite')}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ text: { position: 'absolute', top: 80 } });
