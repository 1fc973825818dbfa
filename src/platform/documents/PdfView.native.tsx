import PdfRendererView from 'react-native-pdf-renderer';
import { getFilePathWithPrefix } from '../storage/filePaths';
import type { PdfViewProps } from './PdfView';

export function PdfView({ path, style, onError }: PdfViewProps) {
  return <PdfRendererView source={getFilePathWithPrefix(path)} style={style} onError={onError} />;
}

export const canShowPdf = true;
