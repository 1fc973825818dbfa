import { type BarcodeSettings, CameraView } from 'expo-camera';
import type { CodeCameraProps } from './CodeCamera';

const SETTINGS: BarcodeSettings = {
  barcodeTypes: [
    'qr',
    'datamatrix',
    'aztec',
    'pdf417',
    'ean13',
    'ean8',
    'upc_a',
    'upc_e',
    'code128',
    'code39',
    'code93',
    'itf14',
  ],
};

export const canReadCodes = true;

export function CodeCamera({ onBarCodeRead, style }: CodeCameraProps) {
  return (
    <CameraView
      facing="back"
      flash="auto"
      barcodeScannerSettings={SETTINGS}
      onBarcodeScanned={onBarCodeRead}
      style={style}
    />
  );
}
