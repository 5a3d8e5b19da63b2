declare module '*.ttf' {
  const source: import('./assets.types').AssetSource;
  export default source;
}

declare module '*.webp' {
  const source: import('./assets.types').AssetSource;
  export default source;
}

declare module '*.png' {
  const source: import('./assets.types').AssetSource;
  export default source;
}

declare module '*.mp4' {
  const source: import('./assets.types').AssetSource;
  export default source;
}

declare module '*.lottie' {
  const source: import('./assets.types').AssetSource;
  export default source;
}
