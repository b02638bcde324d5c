/*
 * Holds the messages about choosing, refusing and removing files, in English and Spanish. Both
 * tables go to `useTranslated`, and the caller reads the texts by key. Texts that need a number or
 * a file name are functions, so each language can put it where its grammar wants it.
 */
import { useTranslated } from '@/member/useLanguage';

const english = {
  fileRefused: 'We can’t take this file',
  fileOfWrongType: 'Choose a photo, a PDF, or a text or spreadsheet document.',
  // Printed as it is, so pass megabytes, not bytes: 10 gives “up to 10 MB”.
  fileTooLarge: (megabytes: number) => `It is too large. Choose one of up to ${megabytes} MB.`,
  tooManyFiles: (most: number) => `There is room for ${most}. Remove a file first.`,
  removeFile: (file: string) => `Remove ${file}`,
  unreadableFile: 'It can’t be opened. Check that it is on this device, then try again.',
  noCamera: 'This device can’t take photos',
  noAccess: 'The app has no access',
  noAccessTo: {
    camera: 'To take a photo, allow this app to use the camera in your phone’s settings.',
    gallery: 'To choose a photo, allow this app to see your photos in your phone’s settings.',
  },
};

/**
 * Typed after `english`, so a missing key fails the type check. The parameters below get their
 * types from there too.
 */
const spanish: typeof english = {
  fileRefused: 'No podemos aceptar este archivo',
  fileOfWrongType: 'Elija una foto, un PDF, un documento de texto o una hoja de cálculo.',
  fileTooLarge: megabytes => `Es demasiado grande. Elija uno de hasta ${megabytes} MB.`,
  tooManyFiles: most => `Hay lugar para ${most}. Quite un archivo primero.`,
  removeFile: file => `Quitar ${file}`,
  unreadableFile: 'No se puede abrir. Compruebe que está en este dispositivo e inténtelo de nuevo.',
  noCamera: 'Este dispositivo no puede tomar fotos',
  noAccess: 'La aplicación no tiene acceso',
  noAccessTo: {
    camera:
      'Para tomar una foto, permita que esta aplicación use la cámara en la configuración del teléfono.',
    gallery:
      'Para elegir una foto, permita que esta aplicación vea sus fotos en la configuración del teléfono.',
  },
};

export const useFileWords = () => useTranslated(english, spanish);
