export const PdfView = undefined;

export const canShowPdf = navigator.pdfViewerEnabled !== false;
