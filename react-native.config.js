// Firebase is linked only into the apps that have the edition's file for it: without one, pushes are off.
const platforms = {
  ...(process.env.FIREBASE_ANDROID_FILE ? {} : { android: null }),
  ...(process.env.FIREBASE_IOS_FILE ? {} : { ios: null }),
};

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms },
    '@react-native-firebase/messaging': { platforms },
  },
};
