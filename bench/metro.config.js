const config = require('../metro.config');

// The published app, but its views keep their names: so a figure can say what was drawn.
config.transformer.minifierConfig = { ...config.transformer.minifierConfig, keep_fnames: true };

module.exports = config;
