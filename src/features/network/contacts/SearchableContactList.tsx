import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useNavDimensions } from '@/navigation/navDimensions';
import { SearchInput } from '@/ui/controls/SearchInput';
import { NoResults } from '@/ui/lists/NoResults';
import { ScrollToFocusedInput } from '@/ui/theme/ScrollToFocusedInput';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { Contact } from '../contactList';
import { type ContactInviteContext, ContactInviteListItems } from './ContactInviteListItems';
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

const styles = StyleSheet.create({
  content: { gap: 20 },
  sections: { gap: 40 },
  section: { gap: 10 },
});
