import { HeartIcon } from 'phosphor-react-native/src/icons/Heart';
import { TagIcon } from 'phosphor-react-native/src/icons/Tag';
import { UsersThreeIcon } from 'phosphor-react-native/src/icons/UsersThree';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { ProfileTitleStep } from '@/features/onboarding/finish-profile/ProfileTitleStep';
import { PreloadContentCategorySuggestions } from '@/features/photos/genres/useContentCategoryFollowSuggestions';
import { darkColors } from '@/ui/theme/palette';

interface BuildNetworkStepProps {
  readonly viewerSlug: string;
  readonly onContinue: () => void;
}

/** Says what the next steps are for, while the genres of the first one load. */
export function BuildNetworkStep({ viewerSlug, onContinue }: BuildNetworkStepProps) {
  return (
    <>
      <ProfileTitleStep
        imageName="titleCardBuildNetwork"
        imageOffsetBottom={100}
        introContent={<StepsDrawing />}
        onContinue={onContinue}
        subtitle={null}
        title={t('buildNetworkTitle')}
      />
      <PreloadContentCategorySuggestions forProfileSlug={viewerSlug} />
    </>
  );
}

/** Genres, photos, people: what the member will choose, joined by a line. */
function StepsDrawing() {
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.drawing}>
      <View style={styles.line} />
      {[TagIcon, HeartIcon, UsersThreeIcon].map((Icon, index) => (
        <View key={index} style={styles.disc}>
          <Icon color={darkColors.bg} size={18} weight="fill" />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: {
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: 190,
    height: 33,
    marginBottom: 15,
  },
  line: { position: 'absolute', top: 16, right: 16, left: 16, height: 1, backgroundColor: darkColors.fg },
  disc: {
    width: 33,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: darkColors.fg,
  },
});
