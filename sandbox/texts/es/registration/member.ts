import { phones } from '../../../../src/texts/phones';
import type { MemberTexts } from '../../../../src/texts/registration/member';

const { number } = phones.memberServices;

export const member: MemberTexts = {
  areYouSureCancelYourRegistration: '¿Quiere dejar de crear su cuenta?',
  typedIsLost: 'Se borrará lo que escribió.',

  aboutYou: 'Sobre usted',
  whoAreYou: '¿Quién es usted?',
  whoAreYouNote: 'Así encontramos su plan. Tenga a mano su tarjeta.',
  notFoundTitle: 'No le encontramos',
  notFound: `Compare lo que escribió con su tarjeta o llámenos al ${number}.`,
  hasAccountTitle: 'Ya tiene una cuenta',
  hasAccount: 'No necesita otra. Inicie sesión con ella o deje que busquemos su usuario.',
  findUserId: 'Buscar mi usuario',
  webRegistration: 'Crearla en la web',
  webNavigateUrl: 'https://example.com/create-an-account',

  email: 'Correo electrónico',
  whereToSend: '¿A dónde le enviamos un código?',
  codeToFileNote:
    'El código muestra que es usted, por eso va a la dirección que tenemos registrada. Puede cambiarla después de iniciar sesión.',
  noMailThere: `¿No puede abrir ese buzón? Llámenos al ${number}.`,
  whereToSendNote: 'El código muestra que es usted. Use el correo electrónico donde recibió la invitación.',
  invitedElsewhere: 'Su invitación llegó a otro correo electrónico. Use ese, por favor.',
  sendCode: 'Enviar el código',

  letter: 'Carta',
  phiCode: 'Un código por carta',
  pHICodeSendYouEverydayAddressBySnailMail:
    'Para proteger su información de salud, le enviamos un código por correo postal, a la dirección que tenemos registrada.',
  ifDonotRecieveRequestbyClicking: '¿Aún no tiene la carta? Pídala. Tarda hasta 5 días.',
  pleaseUsetheCodeSentToday: 'Si recibió varias cartas, use el código de la más reciente.',
  letterHelp: `¿Se mudó o no puede esperar? Llámenos al ${number}.`,
  sendLetter: 'Enviarme una carta',
  haveCode: 'Tengo un código',
  letterSentTitle: '¡Listo!',
  letterSent: 'Su código va por correo postal a la dirección que tenemos registrada.',
  letterReturn:
    'Puede cerrar esta página: la carta llegará igual. Cuando la tenga, elija otra vez “Crear una cuenta”, díganos quién es y siga con el código por carta.',

  code: 'Código',
  enterCode: 'Escriba su código',
  codeSentTo: 'Lo enviamos a [email]. Busque también en el correo no deseado.',
  codeFromEmail: 'Use el de nuestro último correo electrónico a [email].',
  PHIcodeTodaySnailMail: 'Está en la última carta que le enviamos a la dirección que tenemos registrada.',

  userIdAndPassword: 'Usuario y contraseña',
  chooseCredentials: 'Elija con qué iniciará sesión',
  userIdTip:
    'Lo escribe cada vez que inicia sesión. Muchas personas usan su nombre con un punto, como ana.lopez.',
  passwordTip: 'Unas palabras seguidas son fáciles de recordar y difíciles de adivinar.',
  passwordAgain: 'Escriba otra vez la contraseña',
  invalidPasswordMatch: 'No es la misma contraseña.',
  userIdTaken: 'Otra persona ya lo usa. Agregue un número u otra palabra.',

  securityQuestions: 'Preguntas de seguridad',
  chooseQuestions: 'Por si un día olvida su contraseña',
  chooseQuestionsNote: 'Con estas tres respuestas podrá recuperar su cuenta.',
  createAccount: 'Crear la cuenta',
  notCreatedTitle: 'No se creó su cuenta',
  notCreated: 'Todo lo que escribió sigue aquí. Inténtelo de nuevo en un momento.',
  createdUnknownTitle: 'No recibimos respuesta',
  createdUnknown: 'Puede que su cuenta ya esté lista. Comprobarlo no creará otra.',
  lookAgain: 'Comprobar',
  tryToSignIn: 'Intentar iniciar sesión',

  verifySuccess: 'Todos los pasos están listos',
  accountReady: 'Su cuenta está lista',
  accountFinish: 'Inicie sesión con este usuario y la contraseña que acaba de elegir.',
  yourUserId: 'Su usuario',
  forgottenUserId: 'Si lo olvida, podemos buscarlo.',
  waitsInside: 'Lo que encontrará adentro',
  idCardWaits: 'Su tarjeta de miembro',
  idCardWaitsNote: 'Muéstrela en el consultorio, desde hoy.',
  benefitsWait: 'Lo que paga su plan',
  benefitsWaitNote: 'Consúltelo antes de una cita.',
  billsWait: 'Sus reclamaciones y facturas',
  billsWaitNote: 'Vea cuánto debe y por qué.',
};
