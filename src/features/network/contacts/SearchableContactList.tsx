import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SearchInput } from '@/ui/controls/SearchInput';
import { NoResults } from '@/ui/lists/NoResults';
import { ScrollViewObserver } from '@/ui/scrolling/scrollObserver';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { VirtualListBlocks } from '@/ui/scrolling/VirtualListBlocks';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Contact } from '../contactList';
import type { Invite } from '../invite';
import { CONTACT_ROW_HEIGHT, ContactInviteListItem } from './ContactInviteListItem';
import { searchContacts } from './searchContacts';

interface SearchableContactListProps extends ContactInviteContext {
  readonly allContacts: readonly Contact[];
  readonly suggestedContacts: readonly Contact[];
}

/** Everybody in the contact book; those who are most likely to come stand first, until the member searches. */
export function SearchableContactList(props: SearchableContactListProps) {
  const { allContacts, suggestedContacts, ...context } = props;
  const { isMobile } = useTheme();
  const { insets, topNavHeight, subnavHeight } = useNavDimensions();
  const [typedText, setTypedText] = useState('');
  const text = useDeferredValue(typedText); // the letters show before the list follows
  const isSearching = text.trim() !== '';
  const shown = isSearching ? searchContacts(allContacts, text) : allContacts;

  return (
    <View style={styles.content}>
      <SearchInput
        defaultValue=""
        onChange={setTypedText}
        placeholder={isMobile ? 'Search by name, number' : 'Search by name, email'}
        type="search"
      />
      <ScrollToFocusedInput alignment="top" offset={topNavHeight + subnavHeight + insets.top} />
      {shown.length === 0 ? (
        <NoResults />
      ) : isSearching || suggestedContacts.length === 0 ? (
        <ContactInviteListItems {...context} contacts={shown} id="contact-list" />
      ) : (
        <View style={styles.sections}>
          <View style={styles.section}>
            <Title>{t('suggestedContacts')}</Title>
            <ContactInviteListItems {...context} contacts={suggestedContacts} id="suggested-contact-list" />
          </View>
          <View style={styles.section}>
            <Title>{t('allContacts')}</Title>
            <ContactInviteListItems {...context} contacts={allContacts} id="contact-list" />
          </View>
        </View>
      )}
    </View>
  );
}

function Title({ children }: { readonly children: string }) {
  return (
    <Text accessibilityRole="header" size={18} weight={600}>
      {children}
    </Text>
  );
}

const BLOCK_ROWS = 6;

/** What all rows have in common. */
interface ContactInviteContext {
  readonly referringProfile: Profile;
  readonly regionCode: string | null;
  /** The token alone for one that went out a moment ago. */
  readonly invitesByContactId: ReadonlyMap<number, Invite | string>;
  readonly onInviteSent: (contact: Contact, token: string) => void;
}

interface ContactInviteListItemsProps extends ContactInviteContext {
  readonly id: string;
  readonly contacts: readonly Contact[];
}

export function ContactInviteListItems(props: ContactInviteListItemsProps) {
  const { id, contacts, invitesByContactId, ...context } = props;
  return (
    <ScrollViewObserver>
      <VirtualListBlocks id={id} itemHeightApprox={CONTACT_ROW_HEIGHT} items={contacts} rows={BLOCK_ROWS}>
        {({ items, blockIndex }) =>
          items.map((contact, index) => (
            <ContactInviteListItem
              {...context}
              contact={contact}
              isDivided={blockIndex + index > 0}
              key={contact.id}
              pastInvite={invitesByContactId.get(contact.id) ?? null}
            />
          ))
        }
      </VirtualListBlocks>
    </ScrollViewObserver>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20 },
  sections: { gap: 40 },
  section: { gap: 10 },
});
