import { AddressBookIcon } from 'phosphor-react-native/src/icons/AddressBook';

import type { IconProps } from './iconProps';

export function ContactsIcon({ size = 24, color }: IconProps) {
  return <AddressBookIcon color={color} size={size} />;
}
