export const showsPdf = (_isUploaded = false) => true;
