/** They come together: whoever opens the first one is soon at the others. */
export { SubmitKYCDetail } from './detail/SubmitKYCDetail';
export { SubmitKYC } from './entry/SubmitKYC';
export { SubmitKYCCompany } from './entry/SubmitKYCCompany';
export { SubmitKYCNavigation } from './entry/SubmitKYCNavigation';
export { SubmitKYCUploadDocument } from './upload/SubmitKYCUploadDocument';
