import { useRoute } from '@react-navigation/native';

import { NiceError } from '@/ui/loading/NiceError';
import { darkColors } from '@/ui/theme/palette';

import { families } from './families';
import { GalleryScreen } from './GalleryScreen';

/** All controls of one family. */
export function FamilyScreen() {
  const { family: path } = useRoute().params as { family: string };
  const family = families.find((other) => other.path === path);
  if (!family) return <NiceError colors={darkColors} title={`The gallery has no "${path}"`} />;

  return (
    <GalleryScreen path={path} title={family.title}>
      <family.View />
    </GalleryScreen>
  );
}
