import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';

export function SettingsGroupHeading({ children }: { readonly children: string }) {
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" size={18} weight={600}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ heading: { paddingBottom: 10 } });
