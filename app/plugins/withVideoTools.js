const { withPodfile, withProjectBuildGradle } = require('expo/config-plugins');

const POD_ANCHOR = /^( *)use_expo_modules!.*$/m;

/**
 * The binaries that the library `ffmpeg-kit-react-native` names have been withdrawn. This names others in their place:
 * a library for android, as "group:name:version", and the address of a podspec for ios.
 */
module.exports = function withVideoTools(config, { androidLibrary, iosPodspec }) {
  const withLibrary = androidLibrary
    ? withProjectBuildGradle(config, (mod) => {
        mod.modResults.contents += toGradle(androidLibrary);
        return mod;
      })
    : config;
  if (!iosPodspec) return withLibrary;
  return withPodfile(withLibrary, (mod) => {
    const { contents } = mod.modResults;
    if (!POD_ANCHOR.test(contents)) throw new Error('The Podfile has changed: see withVideoTools.js');
    mod.modResults.contents = contents.replace(
      POD_ANCHOR,
      (line, indent) => `${line}\n${indent}pod 'ffmpeg-kit-ios-https', :podspec => ${JSON.stringify(iosPodspec)}`,
    );
    return mod;
  });
};

// The library also asks for an older Android SDK than React Native's own dependencies admit.
const toGradle = (library) => `
allprojects {
  configurations.configureEach {
    resolutionStrategy.dependencySubstitution {
      substitute module('com.arthenica:ffmpeg-kit-https') using module(${JSON.stringify(library)})
    }
  }
}
subprojects { project ->
  if (project.name != 'ffmpeg-kit-react-native') return
  project.pluginManager.withPlugin('com.android.library') {
    project.androidComponents.finalizeDsl({ it.compileSdk = rootProject.ext.compileSdkVersion } as Action)
  }
}
`;
