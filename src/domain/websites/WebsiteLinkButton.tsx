import { StyleSheet } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { getSettingsRoute } from '@/navigation/routeHelpers';
import { InertView } from '@/platform/InertView';
import { IconButton } from '@/ui/controls/IconButton';
import { useSubjectLabels } from '@/ui/controls/subject';
import { CopyIcon } from '@/ui/icons/CopyIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { LinkIcon } from '@/ui/icons/LinkIcon';
import { WebsiteIcon } from '@/ui/icons/WebsiteIcon';
import { Link } from '@/ui/navigation/Link';
import { Text, type TextStyleProps } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { onCopyWebsiteLink } from './copyWebsiteLink';
import { getServedAddress } from './servedAddress';
import { getRevalidatingUrl, getShortUrl } from './websiteAddressTexts';

interface WebsiteLinkButtonProps {
  readonly websiteUrl: string;
  readonly type?: 'website' | 'bioLink';
  /** The page's title. */
  readonly title: string;
  readonly profileSlug: string;
  /** A page that is switched off shows its address and nothing more. */
  readonly enabled?: boolean;
  /** The page rebuilds itself when it opens. */
  readonly forceRevalidate?: boolean;
  readonly showCopy?: boolean;
  readonly showEdit?: boolean;
  readonly borderWidth?: number;
  readonly textDecoration?: TextStyleProps['textDecoration'];
  readonly align?: 'center';
  readonly color?: string;
  readonly minHeight?: number;
}

/** The address of a page that the service hosts, with what can be done about it. */
export function WebsiteLinkButton(props: WebsiteLinkButtonProps) {
  const { websiteUrl, type, title, profileSlug, enabled = false, forceRevalidate, align } = props;
  const { showCopy = true, showEdit = false, borderWidth = 1, minHeight = 42 } = props;
  const apiClient = useApiClient();
  const { colors } = useTheme();
  const labelOf = useSubjectLabels();
  const color = props.color ?? (enabled ? colors.fg : colors.muted);
  const address = forceRevalidate ? getRevalidatingUrl(websiteUrl) : websiteUrl;
  const Icon = type === 'bioLink' ? LinkIcon : WebsiteIcon;

  return (
    <InertView inert={!enabled} style={[styles.row, { minHeight, borderWidth, borderColor: colors.divider }]}>
      <Link
        hitSlop={{ top: 8, bottom: 8 }}
        href={getServedAddress(address)}
        style={[styles.address, align === 'center' && styles.centered]}
      >
        <Icon color={color} size={18} />
        <Text
          color={color}
          numberOfLines={1}
          size={14}
          style={styles.text}
          textDecoration={props.textDecoration ?? 'underline'}
          weight={500}
        >
          {getShortUrl(websiteUrl)}
        </Text>
      </Link>
      {showEdit ? (
        <Link
          {...getSettingsRoute({ slug: profileSlug, section: 'website' })}
          accessibilityLabel={t('changeSettings')}
          hitSlop={6}
          style={styles.button}
        >
          <EditIcon color={color} size={16} />
        </Link>
      ) : null}
      {showCopy ? (
        <IconButton
          box={32}
          color={color}
          icon={CopyIcon}
          label={labelOf(t('copyLinkToClipboard'))}
          onPress={() => void onCopyWebsiteLink({ apiClient, websiteUrl, profileSlug, title })}
          size={16}
        />
      ) : null}
    </InertView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, borderRadius: 8 },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
  centered: { justifyContent: 'center' },
  text: { flexShrink: 1 },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
});
