import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import type { WorkListInfo } from '@/features/photos/sources/listWorkCollection';
import { ContentShareModal } from '@/features/sharing/ContentShareModal';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Spinner2 } from '@/ui/controls/Spinner2';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { ShareOutlineIcon } from '@/ui/icons/ShareOutlineIcon';
import { ProfileLink } from '@/ui/navigation/ProfileLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkListGraphic } from './WorkListGraphic';
import { getWorkListContentShareInfo } from './workListRules';

/** What a list is, and who chose its works. */
export function ListHeader({ listInfo }: { readonly listInfo: WorkListInfo | null }) {
  const { colors } = useTheme();
  const [isSharing, setIsSharing] = useState(false);
  if (!listInfo) {
    return (
      <View style={styles.header}>
        <Spinner2 timeout={500} />
      </View>
    );
  }

  return (
    <View style={styles.header}>
      <View accessibilityLabel={listInfo.title} accessibilityRole="header" accessible style={styles.graphic}>
        <WorkListGraphic id={listInfo.id} />
      </View>
      <Text
        center
        color={colors.semiMuted}
        lineHeight={1.4}
        numberOfLines={3}
        size={14}
        style={styles.description}
        weight={500}
      >
        {listInfo.description}
      </Text>
      <View style={styles.line}>
        <Curator profile={listInfo.curator} />
        <View style={styles.share}>
          <SimpleButton
            accessibilityLabel={t('share')}
            height={36}
            onPress={() => setIsSharing(true)}
            style="outline"
          >
            <View style={styles.shareContent}>
              <ShareOutlineIcon color={colors.fg} size={14} />
              <Text size={14} weight={500}>
                {t('share')}
              </Text>
            </View>
          </SimpleButton>
        </View>
      </View>
      {isSharing ? (
        <ContentShareModal {...getWorkListContentShareInfo(listInfo)} onClose={() => setIsSharing(false)} />
      ) : null}
    </View>
  );
}

function Curator({ profile }: { readonly profile: Profile }) {
  const { colors } = useTheme();
  return (
    <ProfileLink hitSlop={5} slug={profile.slug} style={styles.curator}>
      {isPelgraOrgProfile(profile) ? (
        <PelgraBurst height={30} width={30} />
      ) : (
        <CircleHeadshot profile={profile} size={34} />
      )}
      <View style={styles.curatorText}>
        <Text color={colors.muted} size={12} weight={500}>
          {t('curatedBy')}
        </Text>
        <Text numberOfLines={1} size={14} weight={500}>
          {profile.fullName}
        </Text>
      </View>
    </ProfileLink>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 300, alignItems: 'center', justifyContent: 'center', paddingVertical: 10 },
  graphic: { width: 300, height: 100, alignItems: 'center', justifyContent: 'flex-end', marginVertical: 20 },
  description: { width: 300, marginBottom: 30 },
  line: {
    width: '100%',
    maxWidth: 480,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 40,
  },
  curator: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  curatorText: { flexShrink: 1, gap: 2 },
  share: { width: 100 },
  shareContent: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
