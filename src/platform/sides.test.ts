import { readdirSync, readFileSync } from 'node:fs';

test('every module with a browser’s side is held to the phone’s exports', () => {
  const names = new Set(readdirSync(import.meta.dirname).map((file) => file.replace(/\.tsx?$/, '')));
  const checked = readFileSync(`${import.meta.dirname}/sides.types.ts`, 'utf8');
  const pairs = [...names].filter((name) => names.has(`${name}.web`));
  expect(pairs.filter((name) => !checked.includes(`import('./${name}.web')`))).toEqual([]);
});
