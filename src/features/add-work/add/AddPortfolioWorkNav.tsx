import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Nav } from '@/ui/navigation/Nav';
import { darkColors, getTransparentColor } from '@/ui/theme/palette';

import { useEditableWorkSetContext } from '../set/EditableWorkSetContext';
import { useAddPortfolioWorkContext } from './AddPortfolioWorkContext';
import { AddWorkErrorBar } from './AddWorkErrorBar';

const BG = getTransparentColor(darkColors.bg, 235);

/** The screen's header, with the post button always at hand. */
export function AddPortfolioWorkNav() {
  const { workItems } = useEditableWorkSetContext();
  const { postState, readyToPost, post } = useAddPortfolioWorkContext();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const isNarrow = isMobileWidth(useWindowDimensions().width);
  const longLabel = workItems.length > 1 ? 'postPhotos' : 'postPhoto';

  return (
    <>
      <Nav
        bg={BG}
        rightContent={
          workItems.length > 0 ? (
            <View style={[styles.button, { width: isNarrow ? 120 : 200 }]}>
              <SimpleButton
                disabled={!readyToPost}
                height={36}
                loading={postState.loading}
                onPress={() => void post()}
                style="primary"
                textSize={15}
              >
                {t(isNarrow ? 'post' : longLabel)}
              </SimpleButton>
            </View>
          ) : null
        }
      />
      <AddWorkErrorBar style={[styles.errors, { top: insets.top + topNavHeight + subnavHeight }]} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, justifyContent: 'center', paddingRight: 10 },
  errors: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
});
