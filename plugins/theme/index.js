const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/**
 * React Native measures a text by how far its letters advance. Since Android 15 the phone would break its lines by how far
 * they reach, and what then no longer fits is drawn on a line that nobody sees.
 */
module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    project.modResults = assignStylesValue(project.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return project;
  });
