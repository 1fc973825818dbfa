// biome-ignore lint/style/noRestrictedImports: This is where the others get it from.
export { TextInput } from 'react-native';
