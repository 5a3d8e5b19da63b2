import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { getChanges } from '@/core/requests/getChanges';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { updateWebsiteTemplateSettings } from '@/domain/websites/websiteApi';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { useAppInsets } from '@/platform/safeArea';
import { SimpleModal } from '@/ui/dialogs/SimpleModal';
import { darkColors } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

import { WebsiteTemplateCustomizer } from '../customizer/WebsiteTemplateCustomizer';
import { wasTaken } from '../wasTaken';
import { GetBetaAccessArrow } from './GetBetaAccessArrow';

const HINT_COLOR = '#4AE5F5';
/** How far above the screen's lower edge the customizer's tools end. */
const TOOLBAR_HEIGHT = 230;

interface CustomizeWebsiteModalProps {
  readonly profile: Profile;
  readonly publicWorkCount?: number;
  readonly websiteId: number | null;
  readonly templateSettings: WebsiteTemplateSettings;
  readonly initialPage: 'home' | 'links';
  readonly onRefresh: () => unknown;
  readonly onClose: () => void;
}

/** The template customizer over the whole screen. It closes while the choice is still on its way. */
export function CustomizeWebsiteModal(props: CustomizeWebsiteModalProps) {
  const { profile, templateSettings, onRefresh, onClose } = props;
  const apiClient = useApiClient();
  const { top } = useAppInsets();
  const [start] = useState(templateSettings);
  const save = (chosen: WebsiteTemplateSettings) => {
    const changes = getChanges(start, chosen);
    void wasTaken(updateWebsiteTemplateSettings(apiClient, { slug: profile.slug, changes }));
    onClose();
  };
  return (
    <DarkTheme>
      <SimpleModal bg={darkColors.panel3} bgOpacity={1} onClose={onClose}>
        {(dismiss) => (
          <View style={[styles.content, { paddingTop: top }]}>
            {templateSettings.template === 'legacy' ? <ThemeHint /> : null}
            <WebsiteTemplateCustomizer
              initialPage={props.initialPage}
              initialTemplateSettings={start}
              onClose={dismiss}
              onRefresh={() => void onRefresh()}
              onSave={save}
              profile={profile}
              publicWorkCount={props.publicWorkCount}
              websiteId={props.websiteId}
            />
          </View>
        )}
      </SimpleModal>
    </DarkTheme>
  );
}

/** Points an owner of an old website to the templates. */
function ThemeHint() {
  const { isDesktop } = useTheme();
  const { bottom } = useAppInsets();
  return (
    <View style={isDesktop ? styles.topHint : [styles.floatingHint, { bottom: TOOLBAR_HEIGHT + bottom }]}>
      <Text color={HINT_COLOR} size={18} weight={600}>
        {t('chooseANewTheme')}
      </Text>
      <View style={isDesktop ? null : styles.arrow}>
        <GetBetaAccessArrow color={HINT_COLOR} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  topHint: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 12, paddingTop: 20 },
  floatingHint: {
    position: 'absolute',
    right: 0,
    left: 0,
    zIndex: 1,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  arrow: { position: 'absolute', top: 14, left: 24, transform: [{ scaleX: -1 }, { rotate: '-100deg' }] },
});
