declare module '*.ttf' {
  const source: import('./assets.types').AssetSource;
  export default source;
}
