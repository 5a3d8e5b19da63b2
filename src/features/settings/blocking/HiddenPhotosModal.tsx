import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { WorkFeedModal } from '@/features/feed/WorkFeedModal';
import { SimpleButton } from '@/ui/controls/SimpleButton';

import { useAddBackToPortfolio } from './useAddBackToPortfolio';

interface HiddenPhotosModalProps {
  readonly profile: Profile;
  readonly onClose: () => void;
}

/** The photos that a profile keeps out of its portfolio, each with the way back into it. */
export function HiddenPhotosModal({ profile, onClose }: HiddenPhotosModalProps) {
  const hasMobileWidth = isMobileWidth(useWindowDimensions().width);
  /** Makes the list a new one, which is fetched afresh. */
  const [listKey, setListKey] = useState(() => String(Date.now()));
  const addBack = useAddBackToPortfolio(profile);

  return (
    <WorkFeedModal
      collectionId={`removed-from-portfolio/${profile.slug}/${listKey}`}
      excludeSensitiveContent={false}
      onClose={onClose}
      renderWorkOverlay={({ work }) => (
        <View style={styles.overlay}>
          <SimpleButton
            height={hasMobileWidth ? 32 : 40}
            onPress={() => {
              void addBack(work).then((isBack) => isBack && setListKey(String(Date.now())));
            }}
            style="primary"
            textSize={hasMobileWidth ? 11 : 14}
          >
            {t('unRemoveFromPortfolio')}
          </SimpleButton>
        </View>
      )}
      title={t('removedPhotos')}
    />
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'flex-end', padding: 6, pointerEvents: 'box-none' },
});
