const config = require('../metro.config');

// The gallery is built like the app, from an entry of its own.
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const module = name === '@/app/entry' ? './gallery/entry' : name;
  return (resolveRequest ?? context.resolveRequest)(context, module, platform);
};

module.exports = config;
