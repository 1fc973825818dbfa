// In a browser gestures need no root. Naming their library here would put it, and the animation library that it
// loads, into the script that the login waits for: a quarter of its size.
export { View as GestureRoot } from 'react-native';
