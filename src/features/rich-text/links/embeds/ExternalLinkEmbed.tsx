import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/ui/theme/themes';

import { ExternalTextLink } from '../ExternalTextLink';

/** For a page of the service that has no card of its own. */
export function ExternalLinkEmbed({ url }: { readonly url: string }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.panel, { backgroundColor: colors.panel1 }]}>
      <ExternalTextLink color={colors.fg} size={16} textDecoration="underline" url={url}>
        {url}
      </ExternalTextLink>
    </View>
  );
}

const styles = StyleSheet.create({ panel: { padding: 20, borderRadius: 8 } });
