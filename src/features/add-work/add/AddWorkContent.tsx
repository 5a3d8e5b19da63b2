import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { isRep } from '@/domain/profile/permissions';
import { ProfileSwitcher } from '@/features/people/switcher/ProfileSwitcher';
import { TopNavSpacer } from '@/navigation/navDimensions';
import { getAddWorkRoute } from '@/navigation/routeHelpers';
import { useAppInsets } from '@/platform/safeArea';
import { Text } from '@/ui/theme/Text';

import { useEditableWorkSetContext } from '../set/EditableWorkSetContext';
import { AddPortfolioWorkButtons } from './AddPortfolioWorkButtons';
import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';
import { AddPortfolioWorkItems } from './AddPortfolioWorkItems';
import { ERROR_BAR_HEIGHT } from './AddWorkErrorBar';
import { PostFooter } from './PostFooter';

/** Whose photos they are, the photos, and the way on. */
export function AddWorkContent({ source }: { readonly source: string }) {
  const { workItems } = useEditableWorkSetContext();
  const { forProfileSession } = useAddPortfolioWorkContext();
  const { bottom } = useAppInsets();
  const isNarrow = isMobileWidth(useWindowDimensions().width);
  const isOrg = forProfileSession.profile.profileType === 'organization';

  return (
    <View style={{ paddingBottom: bottom }}>
      <TopNavSpacer />
      <View style={styles.errorBar} />
      <PortfolioSwitcher source={source} />
      <Text accessibilityRole="header" center size={isNarrow ? 24 : 28} style={styles.title} weight={600}>
        {t(isOrg ? 'addPhotos' : 'addPortfolioPhotos')}
      </Text>
      <View style={styles.column}>
        <AddPortfolioWorkItems />
        <AddPortfolioWorkButtons allowPrivate />
        {workItems.length > 0 ? <PostFooter /> : <View style={styles.end} />}
      </View>
    </View>
  );
}

/** Names the portfolio where there may be a question which one it is. */
function PortfolioSwitcher({ source }: { readonly source: string }) {
  const { editorSession } = useEditableWorkSetContext();
  const { forProfileSession, contextualContentCategorySlug } = useAddPortfolioWorkContext();
  const { profile, detail } = editorSession;
  const selected = forProfileSession.profile;
  const isOwn = selected.id === profile.id;
  if (isOwn && !detail.managedReps?.length) return null;

  return (
    <View style={styles.switcher}>
      <ProfileSwitcher
        getRoute={({ slug }) =>
          getAddWorkRoute({ slug, source, category: contextualContentCategorySlug ?? '' })
        }
        managedReps={isOwn || isRep(editorSession, selected) ? detail.managedReps : null}
        selectedProfile={selected}
        sessionProfile={profile}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 10, paddingBottom: 25, paddingHorizontal: 15 },
  column: { width: '100%', maxWidth: 850, alignSelf: 'center' },
  end: { height: 200 },
  errorBar: { height: ERROR_BAR_HEIGHT },
  switcher: { alignItems: 'center' },
});
