/** What would end an address early, or add fields to it. */
const SPECIAL = /[?&#%\r\n]/g;

/** Members type these themselves: only the address itself may get through. */
export const getMailAddress = (email: string): string => `mailto:${escape(email)}`;
export const getPhoneAddress = (phone: string): string => `tel:${escape(phone)}`;

const escape = (text: string) => text.trim().replace(SPECIAL, encodeURIComponent);
