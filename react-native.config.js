const { FIREBASE_ANDROID_FILE, FIREBASE_IOS_FILE, FFMPEG_ANDROID_LIBRARY, FFMPEG_IOS_PODSPEC } = process.env;

/** A library is linked only into the apps whose edition has what it needs. Elsewhere its feature is off. */
const linkWhere = (android, ios) => ({
  platforms: { ...(android ? {} : { android: null }), ...(ios ? {} : { ios: null }) },
});

const firebase = linkWhere(FIREBASE_ANDROID_FILE, FIREBASE_IOS_FILE);

module.exports = {
  dependencies: {
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/messaging': firebase,
    'ffmpeg-kit-react-native': linkWhere(FFMPEG_ANDROID_LIBRARY, FFMPEG_IOS_PODSPEC),
  },
};
