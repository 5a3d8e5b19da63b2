import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';

import { Text } from '@/ui/theme/Text';

import { families } from './families';
import { GalleryScreen } from './GalleryScreen';

/** The gallery's first page. */
export function FamilyList() {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  return (
    <GalleryScreen path="" title="Gallery">
      {families.map(({ path, title }) => (
        <Pressable
          accessibilityRole="link"
          key={path}
          onPress={() => navigation.navigate('family', { family: path })}
        >
          <Text size={20} weight={500}>
            {title}
          </Text>
        </Pressable>
      ))}
    </GalleryScreen>
  );
}
