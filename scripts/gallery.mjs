// Starts the gallery of the app's controls, or builds it: `node scripts/gallery.mjs export`.
process.env.EXPO_OVERRIDE_METRO_CONFIG = 'gallery/metro.config.js';
