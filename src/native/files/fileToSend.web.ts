import type { fileToSend as onPhones } from './fileToSend';

export const fileToSend: typeof onPhones = async ({ filePath, fileName, type }) =>
  new File([await (await fetch(filePath)).blob()], fileName, { type });
