const { copyFileSync, mkdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAppDelegate, withDangerousMod, withMainApplication } = require('expo/config-plugins');

const PLACE = 'app/src/main/java/com/nuvala/network';
const START = 'super.onCreate()';
const INSTALL = 'com.nuvala.network.Network.install()';

const withFile = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, PLACE);
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(__dirname, 'Network.java'), join(folder, 'Network.java'));
      return project;
    },
  ]);

/** Adds `Network.java` to the generated Android project, and has the application begin with it. */
const withAndroid = (config) =>
  withMainApplication(withFile(config), (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(START)) throw new Error(`The Android application has no ${START} to begin after.`);
    if (!contents.includes(INSTALL))
      project.modResults.contents = contents.replace(START, `${START}\n    ${INSTALL}`);
    return project;
  });

const DELEGATE = /class AppDelegate: ExpoAppDelegate.*\{\n/;

/** Writes `Stay.swift` into the application's delegate of the generated iOS project. */
const withIos = (config) =>
  withAppDelegate(config, (project) => {
    const { contents } = project.modResults;
    const stay = readFileSync(join(__dirname, 'Stay.swift'), 'utf8');
    if (!DELEGATE.test(contents)) throw new Error(`The iOS application has no ${DELEGATE}`);
    if (!contents.includes(stay))
      project.modResults.contents = contents.replace(DELEGATE, (start) => `${start}${stay}\n`);
    return project;
  });

module.exports = (config) => withIos(withAndroid(config));
