import type { PagesTexts } from '../../../src/texts/pages';

export const pages: PagesTexts = {
  openInBrowser: 'Abrir en su navegador',
  noAddressTitle: 'No hay nada que mostrar aquí',
  noAddressMessage: 'Falta el enlace o no lleva a una página web.',
  updateApp: 'Actualizar la aplicación',
  signOut: 'Cerrar sesión',
  save: 'Guardar',
  share: 'Compartir o imprimir',
  pageOf: 'Página [page] de [pages]',
  noDocumentTitle: 'Todavía no hay documento',
  noDocumentMessage: 'Por ahora no tenemos nada que mostrar aquí.',
  unreadableMessage: 'Puede intentarlo de nuevo o abrir el documento fuera de la aplicación.',
  downloadPermission: 'Permiso para descargar',
  downloadPermissionMsg:
    'Quiere descargar un documento. Permita que la aplicación guarde archivos en su dispositivo.',
  askMeLater: 'Preguntar más tarde',
  downloadError: 'Error de descarga',
  downloadErrorMsg: 'No pudimos descargar el archivo. Vuelva a intentarlo.',
  savedTitle: 'Guardado en Descargas',
  savedMessage:
    'Ninguna aplicación de este teléfono abre este tipo de archivo. Puede enviarlo a una computadora.',
};
