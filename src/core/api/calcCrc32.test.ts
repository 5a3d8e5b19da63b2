import { calcCrc32 } from './calcCrc32';

test.each([
  ['', 0],
  ['123456789', 0xcbf43926],
  ['The quick brown fox jumps over the lazy dog', 0x414fa339],
  ['a'.repeat(600_000), 0xb8e3e871], // more than is read at once
])('"%.50s"', async (text, checksum) => {
  expect(await calcCrc32(new Blob([text]))).toBe(checksum);
});
