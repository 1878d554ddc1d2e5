const { getDefaultConfig } = require('expo/metro-config');

// On an Android phone, Expo's own `fetch` gives an answer that broke off as if it were whole. React Native's fails, and
// reads long answers many times faster.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

const config = getDefaultConfig(__dirname);

// The browser's SQLite is a wasm file.
config.resolver.assetExts.push('wasm');

// Stage and hosts are written into the code, and so is the folder of a page for a phone's web view: bundles that differ
// in them share no cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([__dirname, ...settings.sort()]);

// A module runs when something of it is first used: a launch runs no code of screens that it doesn't show.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// What an ES module re-exports is taken for a require by then, and would bring a second copy of the same library.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    context.originModulePath.endsWith('.mjs') ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );

module.exports = config;
