import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { UntilNextTouch } from '@/features/add-work/credits/UntilNextTouch';
import { NavigationListener } from '@/navigation/router';
import { FilterPill } from '@/ui/controls/FilterPill';
import { PositionedOverlay } from '@/ui/dialogs/PositionedOverlay';
import { useTheme } from '@/ui/theme/themes';

import { WebsiteCustomWorksModal } from '../works/WebsiteCustomWorksModal';
import type { WebsiteCustomizerOption } from './customizerOptions';
import { PHOTO_OPTIONS_WIDTH, PhotoOptions } from './PhotoOptions';

interface WebsiteCustomizerPhotoOptionsPanelProps {
  readonly profile: Profile;
  /** None before the member's first website; then no works can be picked for it. */
  readonly websiteId: number | null;
  readonly templateSettings: WebsiteTemplateSettings;
  readonly onSelectTemplateOption: (option: WebsiteCustomizerOption) => void;
  readonly onRefreshPreview: () => void;
}

/** Which works the website shows, and how large. */
export function WebsiteCustomizerPhotoOptionsPanel(props: WebsiteCustomizerPhotoOptionsPanelProps) {
  const { profile, websiteId, templateSettings, onSelectTemplateOption, onRefreshPreview } = props;
  const { workSort } = templateSettings;
  const session = useSession();
  const { isDesktop } = useTheme();
  const pillRef = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isManaging, setIsManaging] = useState(false);
  const [wasCustom] = useState(workSort === 'custom');
  const close = () => setIsOpen(false);

  return (
    // As wide as the options, so that they stand in the middle above the pill.
    <View collapsable={false} ref={pillRef} style={isDesktop ? null : styles.place}>
      <View style={styles.pill}>
        <FilterPill
          active={false}
          height={isDesktop ? 40 : 32}
          onOpen={() => setIsOpen(true)}
          options={getSources()}
          textSize={isDesktop ? 14 : 12}
          value={workSort}
        />
      </View>
      {isOpen ? (
        <>
          <UntilNextTouch onTouch={close} />
          <NavigationListener onNav={close} />
          <PositionedOverlay
            contentWidth={PHOTO_OPTIONS_WIDTH}
            onClose={close}
            positionY={isDesktop ? 'bottom' : 'top'}
            triggerViewRef={pillRef}
          >
            <PhotoOptions
              manageLabel={websiteId ? t(wasCustom ? 'managePhotos' : 'choosePhotos') : null}
              onManage={() => {
                close();
                setIsManaging(true);
              }}
              onSelectOption={(option) => {
                if (option.templateSettings.workSort !== 'custom' || isLoggedIn(session)) {
                  onSelectTemplateOption(option);
                }
              }}
              templateSettings={templateSettings}
            />
          </PositionedOverlay>
        </>
      ) : null}
      {isManaging && websiteId ? (
        <WebsiteCustomWorksModal
          forProfile={profile}
          onClose={() => {
            setIsManaging(false);
            onRefreshPreview();
          }}
          websiteId={websiteId}
        />
      ) : null}
    </View>
  );
}

const getSources = () => [
  { value: 'hot', label: t('hotPhotos') },
  { value: 'new', label: t('newPhotos') },
  { value: 'top', label: t('topPhotos') },
  { value: 'custom', label: t('customPhotos') },
];

const styles = StyleSheet.create({
  place: { width: PHOTO_OPTIONS_WIDTH, alignSelf: 'center' },
  pill: { width: 170, alignSelf: 'center' },
});
