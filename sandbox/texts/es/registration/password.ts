import { phones } from '../../../../src/texts/phones';
import type { PasswordTexts } from '../../../../src/texts/registration/password';

const { number } = phones.memberServices;

export const password: PasswordTexts = {
  whoForgot: '¿Olvidó su contraseña?',
  whoForgotNote: 'Díganos quién es. Después elige una nueva.',
  forgotUserIdToo: 'También olvidé mi usuario',
  noMatchTitle: 'Los datos no coinciden',
  noMatch: `Revise el usuario y la fecha de nacimiento. Con gusto le ayudamos: ${number}.`,
  noWayToProveTitle: 'Llámenos, por favor',
  noWayToProve: `No tenemos una dirección ni preguntas de seguridad con que comprobar que es usted. Llámenos al ${number}.`,

  howToProve: '¿Cómo comprobamos que es usted?',
  howToProveNote: 'Después elige una contraseña nueva.',
  codeByEmail: 'Un código por correo electrónico',
  codeByEmailNote: 'Lo enviamos a [email]. Tiene que poder abrir ese buzón ahora.',
  codeByLetter: 'Un código por carta',
  codeByLetterNote:
    'Llega a la dirección que tenemos registrada. ¿Aún no tiene la carta? Pídala en la página siguiente.',
  byQuestions: 'Sus preguntas de seguridad',
  byQuestionsNote: 'Las eligió al crear su cuenta. Responda las que recuerde.',
  beforeQuestions:
    'Solo se las mostramos a usted. Por eso, díganos primero algo que solo usted debería saber.',
  answersMissing: 'Responda al menos una pregunta.',
  answersWrong: 'No coincide con lo que tenemos registrado. Inténtelo de nuevo.',
  sendTheCode: 'Enviar el código',
  noneOfThese: `Si nada de esto le sirve, llámenos al ${number}.`,
  stopProving: '¿Seguro que quiere cancelar la verificación?',

  letterTitle: 'Un código por carta',
  letterNote: 'Enviamos los códigos a su casa para que solo usted los reciba. La carta tarda unos días.',
  letterReturn:
    'Cuando llegue, toque “¿Olvidó su usuario o contraseña?” en la página para iniciar sesión, elija “Mi contraseña” y después “Tengo un código”.',
  codeFromLetter: 'Tiene seis dígitos y está en la carta que enviamos a su casa.',

  newPassword: 'Elija una contraseña nueva',
  savePassword: 'Guardar la contraseña nueva',
  notChanged: 'Su contraseña no se cambió. La anterior sigue siendo válida. Pruebe con otra.',
  maybeChanged:
    'No recibimos respuesta; quizás su contraseña ya cambió. Toque “Intentar otra vez” para saberlo.',
  tryNewPassword:
    'No sabemos si llegó su contraseña nueva. Intente iniciar sesión con ella. Si no funciona, la anterior sigue siendo válida.',
  passwordChangeOptIn: '¿Conservar su contraseña anterior?',
  confirmation: 'Se cambió su contraseña',
  successDesc: `Desde ahora, inicie sesión con la nueva. Las sesiones en otros dispositivos se cerraron. Si otra persona pudo conocer la anterior, llámenos al ${number}.`,
};
