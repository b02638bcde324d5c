import type { LegalPaperTexts } from '../../../../src/texts/account/legalPapers';
import { phones } from '../../../../src/texts/phones';
import { addresses } from '../../addresses';

const { number } = phones.memberServices;

export const legalPapers: LegalPaperTexts = {
  legalTitle: 'Sus documentos legales',
  uploadDoc: 'Agregar un documento',
  noPapersTitle: 'Aún no hay documentos',
  noPapers: 'Aquí están los documentos que dicen quién puede actuar por este miembro.',
  namelessPaper: 'Documento sin nombre',
  openPaper: 'Abrir',
  savePaper: 'Guardar [name]',
  paperNotSaved: 'Lo sentimos. Algo salió mal. Inténtelo de nuevo.',
  noRoom: 'Tiene todos los documentos que podemos guardar. Elimine uno para agregar otro.',
  noRoomForPhotos: `Tiene todos los documentos que podemos guardar. Llámenos al ${number} para eliminar uno.`,
  selectCategory: '¿Qué es?',
  kindMissing: 'Elija qué tipo de documento es.',
  paperFile: 'Archivo',
  paperLimit: 'Un archivo de hasta 0.6 MB. Las fotos se reducen solas.',
  takePhoto: 'Tomar una foto',
  choosePhoto: 'Elegir una foto',
  chooseFile: 'Elegir un archivo',
  fileMissing: 'Agregue el archivo o una foto del documento.',
  paperNotes: 'Notas',
  mailCopy: `O envíe una copia por correo postal: ${addresses.documents.line}.`,
  attachBtn: 'Adjuntar',
  paperKept: 'Tenemos su documento.',
  paperNotKept: 'El documento no nos llegó. Sigue aquí: inténtelo de nuevo.',
  paperMaybeKept: 'Aún no sabemos si el documento nos llegó.',
  deletePaper: 'Eliminar',
  deleteQuestion: '¿Eliminar “[name]”?',
  deleteNote: 'Quien actúe por usted con él puede necesitar otro.',
  paperKinds: {
    POA: 'Poder notarial',
    LIVING_WILL: 'Testamento en vida',
    GUARDIANSHIP: 'Tutela',
    HEALTH_PROXY: 'Representante para la salud',
    OTHER: 'Otro documento',
  },
};
