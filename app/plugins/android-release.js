const { AndroidConfig, withAppBuildGradle, withGradleProperties } = require('expo/config-plugins');

/** Those that phones have. A build for an emulator names its own. */
const PROCESSORS = 'armeabi-v7a,arm64-v8a';

/** The generated project signs releases with a key that everybody has. The last word on it is ours. */
const SIGNING = `
android {
    signingConfigs {
        release {
            if (findProperty('wendleKeyFile')) {
                storeFile file(findProperty('wendleKeyFile'))
                storePassword findProperty('wendleKeyPassword')
                keyAlias findProperty('wendleKeyAlias')
                keyPassword findProperty('wendleKeyPassword')
            }
        }
    }
    buildTypes {
        release {
            signingConfig signingConfigs.release
        }
    }
}

gradle.taskGraph.whenReady { tasks ->
    if (tasks.hasTask(':app:preReleaseBuild') && !findProperty('wendleKeyFile')) {
        throw new GradleException('A release needs a key of its own: set wendleKeyFile, wendleKeyAlias and wendleKeyPassword as the README says.')
    }
}
`;

module.exports = (config) =>
  withGradleProperties(
    withAppBuildGradle(config, (config) => {
      config.modResults.contents += SIGNING;
      return config;
    }),
    (config) => {
      AndroidConfig.BuildProperties.updateAndroidBuildProperty(
        config.modResults,
        'reactNativeArchitectures',
        PROCESSORS,
      );
      return config;
    },
  );
