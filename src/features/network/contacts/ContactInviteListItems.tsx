import type { Profile } from '@/domain/profile/profile';
import { ScrollViewObserver } from '@/ui/theme/scrollObserver';
import { VirtualListBlocks } from '@/ui/theme/VirtualListBlocks';

import type { Contact } from '../contactList';
import type { Invite } from '../invite';
import { CONTACT_ROW_HEIGHT, ContactInviteListItem } from './ContactInviteListItem';

const BLOCK_ROWS = 6;

/** What all rows have in common. */
export interface ContactInviteContext {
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
