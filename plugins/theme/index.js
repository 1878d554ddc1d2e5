const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

const ITEMS = [
  // React Native measures a text by how far its letters advance. Since Android 15 the phone would break its lines by how far
  // they reach, and what then no longer fits is drawn on a line that nobody sees.
  { name: 'android:useBoundsForWidth', value: 'false', targetApi: '35' },
  // Xiaomi's phones, and some others, would turn the colours round in their dark mode, each view for itself: some texts are
  // then as dark as their ground, and no other phone reads a code.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

/** What the theme of the generated Android project has of its own. */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    for (const item of ITEMS)
      project.modResults = assignStylesValue(project.modResults, {
        add: true,
        parent: getAppThemeGroup(),
        ...item,
      });
    return project;
  });
