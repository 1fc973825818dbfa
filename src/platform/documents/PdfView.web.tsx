export const PdfView = undefined;
