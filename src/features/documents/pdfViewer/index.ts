export { PDFViewer, type PDFViewerParams } from './PDFViewer';
