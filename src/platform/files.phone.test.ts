vi.mock('expo-sharing', () => ({}));
vi.mock('expo-file-system', () => ({
  Paths: { document: { uri: 'file:///documents/' } },
  File: class {
    constructor(readonly uri: string) {}
  },
}));

test.each([
  { name: 'Release [signed] 50%.pdf', kept: 'Release [signed] 50%.pdf' },
  { name: `${'撮影'.repeat(100)}.pdf`, kept: `${'撮影'.repeat(41)}撮.pdf` },
  { name: '👗'.repeat(100), kept: '👗'.repeat(63) },
])('$name is saved as $kept', async ({ name, kept }) => {
  const { download } = await vi.importActual<typeof import('./files')>('./files.ts');
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(null, { status: 404 }));
  const saved = await download('https://api.pelgra.example/files/1', name);
  expect(saved?.uri).toBe(`file:///documents/${encodeURIComponent(kept)}`);
});
