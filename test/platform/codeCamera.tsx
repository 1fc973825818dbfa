import { View } from 'react-native';
import type { CodeCameraProps } from '#/platform/camera/CodeCamera';

export const canReadCodes = true;

/** A test shows it a code with `fireEvent(screen.getByTestId('camera'), 'barCodeRead', { data })`. */
export const CodeCamera = (props: CodeCameraProps) => <View testID="camera" {...props} />;
