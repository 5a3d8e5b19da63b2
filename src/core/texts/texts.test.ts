import { getAllTexts } from './texts';

declare global {
  interface ImportMeta {
    glob<TModule>(pattern: string, options: { eager: true }): Record<string, TModule>;
  }
}

const files = import.meta.glob<Record<string, Record<string, unknown>>>('../../**/*Texts.ts', {
  eager: true,
});

test('every key stands in one file, and every file in the table', () => {
  const texts = getAllTexts();
  const fileByKey = new Map<string, string>();
  const faults: string[] = [];
  for (const [file, exports] of Object.entries(files)) {
    for (const key of Object.values(exports).flatMap((table) => Object.keys(table))) {
      const other = fileByKey.get(key);
      if (other) faults.push(`${key} stands in ${other} and in ${file}`);
      if (!Object.hasOwn(texts, key)) faults.push(`${file} is missing in core/texts/texts.ts`);
      fileByKey.set(key, file);
    }
  }
  expect(faults).toEqual([]);
  expect(fileByKey.size).toBe(Object.keys(texts).length);
});
