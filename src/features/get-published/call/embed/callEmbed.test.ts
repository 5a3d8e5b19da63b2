import {
  getCallEmbedAddress,
  getCallEmbedCode,
  getEmbedSizeFromHeight,
  getEmbedSizeFromWidth,
} from './callEmbed';

test.each([
  { size: getEmbedSizeFromWidth('601'), gives: [601, 300] },
  { size: getEmbedSizeFromWidth('751px'), gives: [751, 375] },
  { size: getEmbedSizeFromWidth('wide'), gives: [0, 0] },
  { size: getEmbedSizeFromHeight('301'), gives: [602, 301] },
])('the frame measures $gives', ({ size, gives }) => {
  expect([size.width, size.height]).toEqual(gives);
});

test('a slug cannot get out of the code that others paste', () => {
  const address = getCallEmbedAddress('vela', '"><script>');
  const code = getCallEmbedCode(address, { width: 600, height: 300 });
  expect(code).toMatch(
    /^<iframe width=600 height=300 src="http[^"]*\/vela\/submissions\/%22%3E%3Cscript%3E\/embed" frameBorder="0"><\/iframe>$/,
  );
});
