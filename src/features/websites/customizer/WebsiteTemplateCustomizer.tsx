import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { isRecord } from '@/core/errors';
import { getViewerProfile } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { trackEvent } from '@/core/tracking/tracking';
import type { Profile } from '@/domain/profile/profile';
import type { WebsiteTemplateSettings } from '@/domain/websites/websiteTemplateSettings';
import { AddWorkModal } from '@/features/add-work/AddWorkModal';
import { RootView } from '@/ui/theme/RootView';
import { useTheme } from '@/ui/theme/themes';

import type { WebsiteCustomizerOption } from './customizerOptions';
import { CustomizerPreview } from './CustomizerPreview';
import { CustomizerToolbar } from './CustomizerToolbar';

interface WebsiteTemplateCustomizerProps {
  /** Whose website it is. */
  readonly profile: Profile;
  /** None before the member's first website. */
  readonly websiteId: number | null;
  /** Without any there is nothing to arrange; photos can be added instead. */
  readonly publicWorkCount?: number;
  readonly initialTemplateSettings: WebsiteTemplateSettings;
  readonly initialPage: 'home' | 'links';
  readonly cancelLabel?: string;
  readonly saveLabel?: ReactNode;
  readonly saveLoading?: boolean;
  readonly toolbarBg?: string;
  readonly toolbarTopMargin?: number;
  readonly noScroll?: boolean;
  readonly onSave: (settings: WebsiteTemplateSettings) => void;
  readonly onChangeTemplateSettings?: (settings: WebsiteTemplateSettings) => void;
  /** The member posted photos. */
  readonly onRefresh?: () => void;
  readonly onClose?: () => void;
  readonly onRendered?: () => void;
}

/** Lets a member choose how their pages look, and see it at once. Storing it is up to the owner. */
export function WebsiteTemplateCustomizer(props: WebsiteTemplateCustomizerProps) {
  const { profile, initialTemplateSettings, initialPage, onRefresh, onSave } = props;
  const { isDesktop } = useTheme();
  const session = useSession();
  const [templateSettings, setTemplateSettings] = useState(initialTemplateSettings);
  const [refreshStamp, setRefreshStamp] = useState(0);
  const [isAdding, setIsAdding] = useState(false);

  const trackView = useEffectEvent(() => {
    const profileLevel = getViewerProfile(session)?.profileLevel ?? null;
    const data = { profileLevel, template: initialTemplateSettings.template };
    void trackEvent(session, { type: 'viewedWebsiteTemplateCustomizer', data });
  });
  useEffect(() => trackView(), []);

  const refreshPreview = () => setRefreshStamp(Date.now());
  const select = (option: WebsiteCustomizerOption) => {
    const next = { ...templateSettings, ...option.templateSettings };
    setTemplateSettings(next);
    props.onChangeTemplateSettings?.(next);
  };

  const preview = (
    <CustomizerPreview
      // Pages of the legacy template can't turn into others.
      key={`${refreshStamp} ${templateSettings.template === 'legacy'}`}
      animate={refreshStamp === 0}
      noScroll={props.noScroll}
      onMessage={(message) => {
        if (isRecord(message) && message.command === 'addWork') setIsAdding(true);
      }}
      onRendered={props.onRendered}
      page={initialPage}
      profileSlug={profile.slug}
      templateSettings={templateSettings}
    />
  );

  return (
    <RootView style={styles.column}>
      {isDesktop ? null : preview}
      <CustomizerToolbar
        bg={props.toolbarBg}
        cancelLabel={props.cancelLabel}
        hasWorks={(props.publicWorkCount ?? 0) > 0}
        onAddPhotos={() => setIsAdding(true)}
        onClose={props.onClose}
        onRefreshPreview={refreshPreview}
        onSave={() => onSave(templateSettings)}
        onSelectOption={select}
        profile={profile}
        saveLabel={props.saveLabel}
        saveLoading={props.saveLoading}
        templateSettings={templateSettings}
        topMargin={props.toolbarTopMargin}
        websiteId={props.websiteId}
      />
      {isDesktop ? preview : null}
      {isAdding ? (
        <AddWorkModal
          allowPrivate
          forProfileSlug={profile.slug}
          onClose={() => setIsAdding(false)}
          onPostComplete={() => {
            refreshPreview();
            onRefresh?.();
          }}
          source="websiteCustomizer"
        />
      ) : null}
    </RootView>
  );
}

const styles = StyleSheet.create({ column: { flex: 1 } });
