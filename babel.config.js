// A view or hook that the React compiler can't take would be drawn anew each time, and nobody would know. So it fails the
// published builds; whoever is just trying something out goes on.
module.exports = (api) => {
  const isDevelopment = api.caller((caller) => Boolean(caller?.isDev));
  const strict = { 'react-compiler': { panicThreshold: 'all_errors' } };
  return { presets: [['babel-preset-expo', isDevelopment ? {} : strict]] };
};
