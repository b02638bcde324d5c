import type { HomeTexts } from '../../../src/texts/home';

export const home: HomeTexts = {
  memberId: 'Número de miembro [id]',
  actingFor: 'Usted ayuda a',
  switchContract: 'Cambiar de plan',

  messages: 'Mensajes',
  newMessage: '[date], de [sender]',
  newMessageAlone: 'Mensaje nuevo',
  planNews: 'Hay noticias de su plan',

  premiumDue: 'Su prima vence el [date]',
  premiumPastDue: 'Su prima venció el [date]',
  premiumsDue: 'Primas de [count] [count:plan|planes], vencen el [date]',
  premiumsPastDue: 'Primas de [count] [count:plan|planes], vencieron el [date]',
  amountOn: '[amount] el [date]',
  premiumAutopay: 'Cobraremos su prima. Usted no tiene que hacer nada.',
  premiumPlanned: 'Su pago está programado. Usted no tiene que hacer nada.',
  premiumChecked: 'Estamos comprobando si llegó su último pago.',
  premiumCheckedNote: 'Por favor, no pague otra vez todavía.',
  payNow: 'Pagar ahora',
  makePaymentTitle: '¿Quiere pagar la prima?',
  makePayment: 'Hacer un pago',
  learnMore: 'Más información',
  learnMoreSpouse:
    'La factura está a nombre de la persona que contrató el plan. Usted también puede pagarla: nuestro asistente recibe su pago. En Pagos, los dos ven las facturas y lo que se pagó.',
  learnMoreCaregiver:
    'Puede pagar sin iniciar sesión. Necesita el número de miembro y la fecha de nacimiento de la persona a la que ayuda.',

  planOf: 'Plan de [name]',
  planStarts: 'Este plan empieza el [date]',
  planStartsNote: 'Paga la atención que reciba desde ese día.',
  planEnded: 'Este plan terminó el [date]',
  planEndedNote: 'No paga la atención que reciba después de ese día.',
  findPlan: 'Buscar un plan nuevo',
  openCurrentPlan: 'Abrir su plan actual',
  planEndedPage:
    'Esta página es para quienes tienen un plan que paga su atención. En la aplicación todavía puede ver sus reclamaciones, pagos y documentos.',

  nurseCall: 'Le llamará una enfermera',
  nurseCallFor: 'Una enfermera llamará a [name]',
  nurseCallText: '<b>El [date], [time]</b>\nLlamaremos al [number].',
  nurseCallMissed: '¿No alcanzó a contestar la llamada de enfermería?',
  nurseCallMissedFor: '¿[name] no alcanzó a contestar la llamada de enfermería?',
  nurseCallMissedText: 'Estaba programada para hoy, [time], al [number].',
  newCallTime: 'Elegir otra hora',
  addToCalendar: 'Agregar al calendario',
  editCall: 'Cambiar o cancelar',
  careManagement: 'Programe una llamada de enfermería',
  careManagementDesc:
    'Nuestro equipo le ayuda a entender un diagnóstico, un tratamiento o una hospitalización.',
  careManagementLink: 'Vea cómo funciona',

  idCard: 'Tarjeta de miembro',
  linkIDCard: 'Tarjeta de miembro',
  linkBenefits: 'Beneficios',
  linkClaims: 'Reclamaciones',
  linkRewards: 'Recompensas',
  linkAccount: 'Mi cuenta',
  myZerozuz: 'Mi Zerozuz',
  thirdPartySharing: 'Aplicaciones que leen los datos',

  forYourHealth: 'Para su salud',
  seeAll: 'Ver todo',
  seeOne: 'Ver uno a uno',
  disclaimerKey: 'Tenga en cuenta:',

  taxStatements: 'Documentos de impuestos',
  taxStatementsDesc: 'Muestran que tuvo cobertura de salud.',
  taxStatementsLink: 'Ver mis documentos',
  otcHeader: 'Productos de venta libre',
  otcDesc: 'Su plan paga productos de salud como vitaminas y vendas.',
  otcLink: 'Vea cómo usarlo',
  behavioralHealthCta2: 'Recordármelo después',
  watchVideo: 'Ver el video',
  staticLink: 'Vea cómo funciona',

  missingPremium: 'Ahora no podemos mostrar su prima.',
  missingCall: 'Ahora no podemos mostrar su llamada con enfermería.',
  missingCards: 'Ahora no podemos mostrar sus consejos de salud.',
};
