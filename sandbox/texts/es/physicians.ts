import type { PhysicianFailureTexts, PhysicianTexts } from '../../../src/texts/physicians';

export const physicians: PhysicianTexts = {
  updatePCP: 'Cambiar',
  choosePcp: 'Elegir como mi médico',
  choosePcpFor: 'Elegir para [person]',
  pcpNotNeededFor: '[person] puede consultar a este médico sin elegirlo antes.',
  searchPcpFor: 'Elija el médico de cabecera de [person]',
  searchPcp: 'Elija su médico de cabecera',
  searchPcpText:
    'Acuda primero a este médico, para chequeos y cuando no se sienta bien. Sabe a quién enviarle.',
  doctororBusinessName: 'Nombre del médico',
  nameTooShort: 'Escriba al menos tres letras del nombre, o deje el campo vacío.',
  addressError:
    'No tenemos su dirección, así que no podemos buscar médicos cerca de usted. Llámenos para agregarla.',
  addPcpLabel: 'Elija un médico para el día a día',
  addPcpText:
    'Con un médico que le conoce, los chequeos y las remisiones son más fáciles. Puede cambiar cuando quiera.',
  addPcpButton: 'Buscar médico',
  notNow: 'Ahora no',
  getZerozuzWarning:
    'Este médico no trabaja en un centro Zerozuz. Con esta elección, las consultas en los centros pueden costarle más.',
  continue: 'Continuar de todos modos',
  pcpModalContent:
    'Con un médico de fuera de los centros Zerozuz, las consultas en los centros pueden costarle más.',
  cancelButton: 'No cambiar',
  continueAnyway: 'Continuar de todos modos',
  pcpChooseDate: 'Fecha de inicio',
  selectDate: 'Elija un día',
  askOffice: 'Si aún no es su paciente, llame antes al consultorio.',
  dateMissing: 'Elija la fecha de inicio.',
  pcpChooseDateTitle: '¿Cuándo empieza [name] como médico de cabecera?',
  pcpChooseDateTitleFor: '¿Cuándo empieza [name] como médico de cabecera de [person]?',
  pcpChooseDateText: 'Los cambios entran en vigor el primer día del mes.',
  pcpSureTitle: '¿Elegir a [name] como médico de cabecera?',
  pcpSureText: 'El cambio entra en vigor hoy.',
  pcpApply: 'Confirmar el cambio',
  pcpChanged: 'El nuevo médico está elegido',
  pcpGap: '[name] sale de su red el [date]. Elija un día anterior, para no quedarse sin médico.',
  pcpFrom: '[name] será su médico de cabecera desde el [date]. Hasta entonces nada cambia.',
  pcpFromFor: '[name] será el médico de cabecera de [person] desde el [date]. Hasta entonces no cambia nada.',
  pcpNow: '[name] ya es su médico de cabecera.',
  pcpNowFor: '[name] ya es el médico de cabecera de [person].',
  pcpNext: 'Ya puede pedir su primera cita. Diga que es su primera consulta y lleve su tarjeta de miembro.',
  pcpNextFrom:
    'Ya puede pedir una cita para el [date] o más tarde. Diga que es su primera consulta y lleve su tarjeta de miembro.',
  confirmationNumber: 'Número de confirmación',
  pcpUntil: 'Médico de cabecera hasta el [date].',
  pcpModalErrorHeader: 'No cambió nada',
  pcpModalErrorDesc:
    'No pudimos cambiar a su médico de cabecera. Inténtelo más tarde. Quizás tenga que cerrar la sesión e iniciarla otra vez.',
  pcpModalErrorSubDesc: 'También puede llamar al número que está al reverso de su tarjeta de miembro.',
  close: 'Cerrar',
  pcpModalOtherErrorSubDesc: 'También puede llamar al número que está al reverso de su tarjeta de miembro.',
  pcpOtherModalErrorDesc:
    'Aún no sabemos si se cambió su médico. Inténtelo de nuevo: no se cambiará dos veces.',
};

export const pcpFailErrors: PhysicianFailureTexts = {
  '101119': 'El cambio ya no puede empezar ese día. Elija una fecha posterior.',
  '101144': 'Ese día no tenía cobertura. Elija otro.',
  '101145': 'Ya es su médico de cabecera.',
  NF06: 'Este médico no puede atenderle como médico de cabecera. Elija otro.',
  '101108': 'No encontramos a este médico. Elija otro o llámenos.',
};
