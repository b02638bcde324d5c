import type { OlderMessageTexts } from '../../../src/texts/olderMessages';

export const olderMessages: OlderMessageTexts = {
  headerTitle: 'Sus mensajes',
  unreadMessages: 'sin leer',
  noMails: 'No hay mensajes aquí',
  noMessageDesc: 'Lo que usted y su plan se escriben queda en este lugar.',
  compose: 'Redactar',
  toTop: 'Volver arriba',

  delete: 'Eliminar',
  deleteMsg: '¿Eliminar este mensaje?',
  deleteMsgDesc: 'No podrá recuperarlo.',
  deleteIt: 'Eliminarlo',
  no: 'No',
  deleteThread: 'Eliminar: [topic]',
  deleteMessage: 'No se eliminó el mensaje',
  tryAgain: 'Inténtelo de nuevo en un momento.',
  ok: 'Aceptar',

  filterSort: 'Ordenar y filtrar',
  selectAll: 'Elija qué quiere ver primero.',
  dates: 'Más recientes primero',
  topics: 'Por tema',
  mail: 'Carpeta',

  somethingWrong: 'Eso no funcionó',
  somethingWrongMessage: 'No se perdió nada. Inténtelo de nuevo en un momento.',
  sentTitle: 'Su mensaje se envió',
  replySentTitle: 'Su respuesta se envió',
  sentMessage: 'La respuesta llegará aquí.',

  selectTopic: 'Elija un tema',
  SelectTopicErrorDisc: 'Elija de qué trata su mensaje.',
  MessageTopicErrorTitle: 'No puede escribir un mensaje en este momento',
  MessageTopicErrorDiscription: 'No pudimos cargar los temas. Inténtelo de nuevo en un momento.',
  MessageTopicErrorButton: 'Aceptar',
  attachment: 'Fotos y documentos',
  mediaType: 'Hasta tres, de hasta 10 MB cada uno.',
  attachFile: 'Adjuntar un documento',
  attachPhoto: 'Adjuntar una foto',
  attachmentErrorTitle: 'El archivo no se adjuntó',
  attachmentErrorDisc: 'No llegó. Inténtelo de nuevo.',
  fileTypesError:
    'No aceptamos archivos de este tipo. Elija una foto, un PDF, un documento de texto o una hoja de cálculo.',
  addedFiles: 'Archivos adjuntos',
  overMB: 'MB (más de 10 MB)',
  apply: 'Adjuntar al mensaje',

  confirmEmail: 'Confirme su correo electrónico',
  confirmEmailNote: 'Así podremos avisarle por correo electrónico cuando haya una respuesta.',

  previous: 'Anterior',
  next: 'Siguiente',
};
