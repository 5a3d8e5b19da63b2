import { getPhoneAddress } from './contactAddresses';

test.each([
  { phone: ' +44 (0)20 7946 0123', dials: '+442079460123' },
  { phone: '+39 (0)2 4801 2345', dials: '+390248012345' }, // Italy's 0 is dialled from abroad, too
  { phone: '(020) 7946 0123', dials: '02079460123' },
  { phone: '+351 912 555 014 (WhatsApp only)', dials: '+351912555014' },
  { phone: 'WhatsApp:+351 912 555 014', dials: '+351912555014' },
  { phone: '1-800-MODELS', dials: '1800MODELS' },
])('"$phone" calls $dials', ({ phone, dials }) => {
  // Phones leave out blanks, dashes and brackets.
  expect(getPhoneAddress(phone).replace(/[\s()-]/g, '')).toBe(`tel:${dials}`);
});
