import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** Of a file on the device. */
  path: string;
  style?: StyleProp<ViewStyle>;
  onError: () => void;
};

/** Absent in a browser, which shows documents in a web view. */
export declare const PdfView: ((props: PdfViewProps) => ReactNode) | undefined;
