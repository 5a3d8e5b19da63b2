/** Most browsers also name those that they descend from: the first that fits is the one. */
const BROWSERS = [
  ['Edge', /Edg(?:e|A|iOS)?\/([\d.]+)/],
  ['Opera', /(?:OPR|Opera)\/([\d.]+)/],
  ['Samsung Internet', /SamsungBrowser\/([\d.]+)/],
  ['Firefox', /(?:Firefox|FxiOS)\/([\d.]+)/],
  ['Chrome', /(?:Chrome|CriOS)\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
] as const;

const SYSTEMS = [
  ['Android', /Android ([\d.]+)/],
  ['iOS', /(?:iPhone|iPad).* OS ([\d_]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['macOS', /Mac OS X ([\d_.]+)/],
  ['Linux', /Linux()/],
] as const;

interface Software {
  readonly name: string;
  readonly version: string;
}

/** What a browser says about itself; null for what cannot be made out. */
export function readUserAgent(text: string): {
  readonly browser: Software | null;
  readonly os: Software | null;
} {
  return { browser: find(BROWSERS, text), os: find(SYSTEMS, text) };
}

function find(known: readonly (readonly [name: string, pattern: RegExp])[], text: string): Software | null {
  for (const [name, pattern] of known) {
    const found = pattern.exec(text);
    if (found) return { name, version: (found[1] ?? '').replaceAll('_', '.') };
  }
  return null;
}
