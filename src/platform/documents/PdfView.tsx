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

/** Some browsers have no viewer: in their web view, a PDF is downloaded, and nothing tells of it. */
export declare const canShowPdf: boolean;
