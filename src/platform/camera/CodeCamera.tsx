import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type CodeCameraProps = {
  /** Called again and again for as long as a code is in sight. */
  onBarCodeRead: (read: { data: string }) => void;
  style?: StyleProp<ViewStyle>;
};

/** The picture of the back camera, which reads QR codes and barcodes. Its permission must have been granted. */
export declare const CodeCamera: ComponentType<CodeCameraProps>;

/** Some browsers have no reader. */
export declare const canReadCodes: boolean;
