export { ExportExcel } from './ExportExcel';
