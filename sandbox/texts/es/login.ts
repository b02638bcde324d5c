import type { LoginTexts } from '../../../src/texts/login';
import { phones } from '../../../src/texts/phones';

export const login: LoginTexts = {
  morningGreeting: 'Buenos días',
  afternoonGreeting: 'Buenas tardes',
  eveningGreeting: 'Buenas noches',
  signInHint: 'Inicie sesión para ver sus beneficios, reclamaciones y atención médica.',
  userId: 'Usuario',
  signIn: 'Iniciar sesión',
  signingIn: 'Iniciando sesión',
  openingPlan: 'Abriendo su plan',
  useFaceId: 'Usar Face ID',
  useFingerprint: 'Usar su huella',
  forgotUserIdOrPassword: '¿Olvidó su usuario o contraseña?',
  createAccount: 'Crear una cuenta',
  helpAndResources: 'Ayuda y recursos',
  caregiverAccount: 'Crear una cuenta para ayudar a un miembro',

  rememberUserId: 'Recordar mi usuario',
  turnOnFaceId: 'Usar Face ID la próxima vez',
  turnOnFingerprint: 'Usar mi huella la próxima vez',
  forgetDevice: 'Borrar mis datos de este dispositivo',
  biometricsPrompt: 'Inicie sesión en su plan',
  biometricsFailed: 'Algo salió mal y no pudimos reconocerle. Inténtelo otra vez.',
  setFaceId: 'Usar Face ID es fácil. Actívelo ahora en la configuración de su teléfono.',
  setTouchId: 'Usar su huella es fácil. Actívela ahora en la configuración de su teléfono.',
  faceIdError: 'Parece que Face ID no funciona. Inicie sesión con su usuario y contraseña.',
  touchIdLocked:
    'Por seguridad, la huella está bloqueada. Desbloquéela en la configuración de su teléfono. Después podrá activarla en la aplicación.',
  loginErrorAlert1:
    'Si inicia sesión con su contraseña, se desactiva Face ID y se borra su usuario de este dispositivo. Puede activar ambos otra vez.',
  loginErrorAlert2:
    'Si inicia sesión con su contraseña, se desactiva su huella y se borra su usuario de este dispositivo. Puede activar ambos otra vez.',
  loginErrorAlert3:
    'Si otra persona inicia sesión, se borra el usuario guardado y se desactiva Face ID o la huella.',
  loginErrorAlert4: 'Si inicia sesión así, se borra el usuario guardado en este dispositivo.',

  NoOrLowNetworkHeader: 'Sin conexión',
  NoOrLowNetworkMessage: 'No podemos comunicarnos con su plan. Revise su conexión e inicie sesión otra vez.',
  NoOrLowNetworkOK: 'Aceptar',
  signInWaitsMessage:
    'No podemos comunicarnos con su plan. Revise su conexión. En cuanto vuelva, seguiremos sin que haga nada.',
  signInFailedHeader: 'No funcionó',
  signInFailedMessage: 'No pudimos abrir su sesión. No se perdió nada: inténtelo otra vez en un momento.',
  signInLateHeader: 'Tarda demasiado',
  signInLateMessage: 'Su plan no responde. No se perdió nada: inténtelo otra vez en un momento.',
  signInDismissed: 'La página de inicio de sesión se cerró. Toque “Iniciar sesión” para continuar.',
  passwordNeededHeader: 'Use su contraseña, por favor',
  passwordNeededMessage:
    'De vez en cuando comprobamos que es usted. Esta vez, inicie sesión con su usuario y contraseña.',
  biometricsChangedMessage:
    'Se agregó o cambió una cara o una huella en este teléfono. Para proteger su plan, inicie sesión una vez con su contraseña. Después, el teléfono volverá a reconocerle.',
  forgotTitle: '¿Qué olvidó?',
  forgotUserId: 'Mi usuario',
  forgotPassword: 'Mi contraseña',
  accountRecovery: 'Recuperar la cuenta',
  needHelpPhone: '¿Necesita ayuda?',
  callMessage: `Llámenos al ${phones.memberServices.number}, ${phones.memberServices.hours.es}`,
  callFromPhone: 'Llame a este número desde un teléfono.',

  typingClearedHeader: 'Borramos la página',
  typingClearedMessage:
    'Nadie la tocó durante un rato, así que borramos lo que estaba escrito. Puede empezar de nuevo cuando quiera.',

  terms: 'Términos de uso',
  accessibility: 'Accesibilidad',
  nonDisc: 'Aviso de no discriminación',
  privacy: 'Declaración de privacidad',
  findCare: 'Buscar un médico',
  support: 'Ayuda',
  version: 'Versión [version]',

  oops: '¡Ups!',
  error: 'Error',
  cancel: 'Cancelar',
  yes: 'Sí',
  agree: 'Acepto',
  disagree: 'No acepto',
};
