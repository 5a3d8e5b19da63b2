import { View } from 'react-native';

import { normalizeContactInfo } from '@/domain/links/contactLinks';
import { TextLink } from '@/ui/navigation/Link';
import { useTheme } from '@/ui/theme/themes';

import { ConnectedMark } from '../../profiles/displays/ProfileInstagramDisplay';
import type { ColumnProps } from '../mergeComparison';
import { EmailDisplay } from './EmailDisplay';
import { Fact } from './Fact';

const outside = { rel: 'nofollow' };

export function InstagramCell({ adminInfo, destAdminInfo, isKept }: ColumnProps) {
  const { colors } = useTheme();
  const contact = adminInfo.session.detail.contact ?? {};
  const address = normalizeContactInfo(contact).instagram;
  if (!address) return <Fact />;
  const isLost = !isKept && contact.instagram !== destAdminInfo.session.detail.contact?.instagram;
  return (
    <View>
      <TextLink
        color={contact.instagramVerified ? colors.successText : colors.fg}
        href={address}
        hrefAttrs={outside}
        size={15}
        textDecoration={isLost ? 'line-through' : 'underline'}
      >
        {contact.instagram}
      </TextLink>
      <ConnectedMark contact={contact} />
    </View>
  );
}

export function WebsiteCell({ adminInfo }: ColumnProps) {
  const contact = adminInfo.session.detail.contact ?? {};
  const address = normalizeContactInfo(contact).website;
  return address ? (
    <TextLink href={address} hrefAttrs={outside} size={15} textDecoration="underline">
      {contact.website?.replace(/^https?:\/\//i, '')}
    </TextLink>
  ) : (
    <Fact />
  );
}

export function EmailsCell({ adminInfo, defaultEmail, setDefaultEmail }: ColumnProps) {
  return (
    <EmailDisplay defaultEmail={defaultEmail} emails={adminInfo.emails} onChangeDefault={setDefaultEmail} />
  );
}
