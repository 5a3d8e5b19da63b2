import { StyleSheet } from 'react-native';

import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Publication } from '../publication';

/** Names the publication once its own title has scrolled away. */
export function PublicationNavTitle({ publication }: { readonly publication: Publication }) {
  const { colors } = useTheme();
  return (
    <SlideIn amount={0} style={styles.title}>
      <Text center numberOfLines={1} size={14} weight={600}>
        {publication.owner.fullName}
      </Text>
      <Text center color={colors.semiMuted} numberOfLines={1} size={12}>
        {publication.title}
      </Text>
    </SlideIn>
  );
}

const styles = StyleSheet.create({ title: { maxWidth: 200 } });
