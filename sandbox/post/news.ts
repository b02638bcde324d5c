import type { Contract, Language } from '../../src/services/member/session';
import { emailOf, homeLine } from '../account/books';
import { givenUp } from '../entrance/givenUp';
import type { DemoMember } from '../members/members';
import { languageOf } from '../members/openPlan';
import { memoryOf } from '../memory';
import { type Words, words } from '../words';
import { NEWS_OF_HELP } from './newsOfHelp';
import { sendTo, type Way } from './post';

interface News {
  way: Way;
  title: Words;
  text: Words;
}

const INVITED = words(
  'In the app, “Care team” shows who may see or change it. If this wasn’t you, remove them there and call us right away.',
  'En la aplicación, “Mi equipo médico” muestra quién puede verlo o cambiarlo. Si no fue usted, quite a esa persona ahí y llámenos enseguida.',
);
const ACCEPTED = words(
  'They have accepted your invitation. If this isn’t whom you meant, remove them in the app, under “Care team”, and call us right away.',
  'Aceptó su invitación. Si no es la persona que quería invitar, quítela en la aplicación, en “Mi equipo médico”, y llámenos enseguida.',
);

/** What the plan sends in addition to codes. Each `[what]` stands for a detail. */
const NEWS = {
  card: {
    way: 'letter',
    title: words('Your new member ID card', 'Su nueva tarjeta de miembro'),
    text: words(
      'Here is your new card. The number on it is the same as before.',
      'Aquí está su nueva tarjeta. El número es el mismo de antes.',
    ),
  },
  coverage: {
    way: 'letter',
    title: words('Your evidence of coverage', 'Su evidencia de cobertura'),
    text: words('The whole contract of your plan, on paper.', 'El contrato completo de su plan, en papel.'),
  },
  taxForm: {
    way: 'letter',
    title: words('Your Form 1095-B for [what]', 'Su formulario 1095-B de [what]'),
    text: words(
      'It shows that you had health coverage. Keep it with your tax records.',
      'Muestra que tuvo cobertura de salud. Guárdelo con sus documentos de impuestos.',
    ),
  },
  receipt: {
    way: 'email',
    title: words('A payment of [what] has arrived', 'Llegó un pago de [what]'),
    text: words(
      'Thank you. You’ll find it in the app, under “Payment History”.',
      'Gracias. Lo encuentra en la aplicación, en “Historial de pagos”.',
    ),
  },
  paidForYou: {
    way: 'email',
    title: words('Somebody has paid [what] for you', 'Alguien pagó [what] por usted'),
    text: words(
      'It counts toward your premium. If anybody asks you to send some of it back, don’t: call us.',
      'Cuenta para su prima. Si alguien le pide que devuelva una parte, no lo haga: llámenos.',
    ),
  },
  paymentAwaited: {
    way: 'email',
    title: words('Somebody is paying [what] for you', 'Alguien está pagando [what] por usted'),
    text: words(
      'It counts once their bank has sent the money, in about three days. Until then, your bill stays open, and autopay goes on.',
      'Contará cuando su banco haya enviado el dinero, en unos tres días. Hasta entonces, su factura sigue abierta y el pago automático continúa.',
    ),
  },
  paymentOnItsWay: {
    way: 'email',
    title: words('Your payment of [what] is on its way', 'Su pago de [what] está en camino'),
    text: words(
      'It counts once the bank has sent the money, in about three days. Until then, the bill stays open, and autopay goes on.',
      'Contará cuando el banco haya enviado el dinero, en unos tres días. Hasta entonces, la factura sigue abierta y el pago automático continúa.',
    ),
  },
  methodEnded: {
    way: 'email',
    title: words('A card or account was removed from your plan', 'Se quitó una tarjeta o cuenta de su plan'),
    text: words(
      'It ends in [what]. Whoever saved it can no longer change your plan. If it is yours, save it again in the app.',
      'Termina en [what]. Quien la guardó ya no puede hacer cambios en su plan. Si es de usted, vuelva a guardarla en la aplicación.',
    ),
  },
  paymentsEnded: {
    way: 'email',
    title: words('Choose another way to pay your premium', 'Elija otra forma de pagar su prima'),
    text: words(
      'We removed the card or account that ends in [what], because whoever added it can no longer change your plan. Autopay and scheduled payments with it were canceled. To stay covered, open “Payments” in the app and choose another card or account.',
      'Quitamos la tarjeta o cuenta que termina en [what], porque quien la agregó ya no puede hacer cambios en su plan. Se cancelaron el pago automático y los pagos programados con ella. Para no perder su cobertura, abra “Pagos” en la aplicación y elija otra tarjeta o cuenta.',
    ),
  },
  /** For the helper whose card or account it is. */
  ownMethodUsed: {
    way: 'email',
    title: words('[what] is paying with your card or account', '[what] está pagando con su tarjeta o cuenta'),
    text: words(
      'You saved it in their plan. In the app, open that plan and choose “Payments” to see the payment, or to remove your card or account.',
      'Usted la guardó en el plan de esa persona. En la aplicación, abra ese plan y elija “Pagos” para ver el pago, o para quitar su tarjeta o cuenta.',
    ),
  },
  ownMethodEnded: {
    way: 'email',
    title: words(
      'Your card or account no longer pays for [what]',
      'Su tarjeta o cuenta ya no paga por [what]',
    ),
    text: words(
      'You can no longer change their plan, so we removed it there and canceled all payments scheduled with it.',
      'Usted ya no puede hacer cambios en el plan de esa persona, así que la quitamos de ahí y cancelamos los pagos programados con ella.',
    ),
  },
  callMoved: {
    way: 'email',
    title: words('We’ll call you at your own number', 'Le llamaremos a su propio número'),
    text: words(
      'It is about the call that is on the home page of the app. We changed the number, because somebody can no longer help with your plan, and may answer at the one before. If you want another number, choose it there.',
      'Se trata de la llamada que está en la página de inicio de la aplicación. Cambiamos el número, porque alguien ya no puede ayudarle con su plan y quizás contesta en el anterior. Si quiere otro número, elíjalo ahí.',
    ),
  },
  invitation: {
    way: 'email',
    title: words('[what] invites [what] to see their plan', '[what] invita a [what] a ver su plan'),
    text: words(
      'Sign in to the app to accept. If your own plan opens, press “Change plan or person” in the menu. You will need their member ID: ask them for it. If your account has another first name, ask them to invite you again under that name.',
      'Inicie sesión en la aplicación para aceptar. Si se abre su propio plan, toque “Cambiar de plan o persona” en el menú. Necesitará su número de miembro: pídaselo. Si su cuenta tiene otro nombre, pida que le inviten otra vez con ese nombre.',
    ),
  },
  /** For members who don't have an account yet. */
  memberInvitation: {
    way: 'email',
    title: words('A member of our plan is asking for your help', 'Un miembro de nuestro plan le pide ayuda'),
    text: words(
      'Open the app, and choose “Create an account” and then “For me, a member”. Once you have signed in, you’ll find the invitation in the menu, under “Change plan or person”. You will need their member ID: ask them for it.',
      'Abra la aplicación y elija “Crear una cuenta” y luego “Para mí, que soy miembro”. Cuando haya iniciado sesión, encontrará la invitación en el menú, en “Cambiar de plan o persona”. Necesitará su número de miembro: pídaselo.',
    ),
  },
  /** For people who have neither an account nor a plan of their own. */
  firstInvitation: {
    way: 'email',
    title: words('A member of our plan is asking for your help', 'Un miembro de nuestro plan le pide ayuda'),
    text: words(
      'Open the app, choose “Create an account” and then “For me, a caregiver”, and enter the welcome ID for [what]: [what]',
      'Abra la aplicación, elija “Crear una cuenta” y luego “Para mí, que ayudo a un miembro”, y escriba el código de bienvenida para [what]: [what]',
    ),
  },
  accountOpened: {
    way: 'email',
    title: words('Your account is ready', 'Su cuenta está lista'),
    text: words(
      'Sign in with the user ID and the password that you chose. If this wasn’t you, call us right away.',
      'Inicie sesión con el usuario y la contraseña que eligió. Si no fue usted, llámenos enseguida.',
    ),
  },
  codeElsewhere: {
    way: 'email',
    title: words(
      'Somebody is opening an account in your name',
      'Alguien está abriendo una cuenta a su nombre',
    ),
    text: words(
      'The code didn’t go to this address. If this wasn’t you, call us right away.',
      'El código no se envió a esta dirección. Si no fue usted, llámenos enseguida.',
    ),
  },
  passwordByLetter: {
    way: 'email',
    title: words(
      'A code for a new password is on its way to your home',
      'Un código para una contraseña nueva va camino a su casa',
    ),
    text: words(
      'It comes by letter. If you didn’t ask for it, call us right away.',
      'Llega por carta. Si no lo pidió, llámenos enseguida.',
    ),
  },
  emailChanged: {
    way: 'email',
    title: words('Your account has a new email address', 'Su cuenta tiene un correo electrónico nuevo'),
    text: words(
      'News about your account now goes there. For a week, codes for a new password go neither there nor to the one before. If this wasn’t you, change it back in the app and call us: a new password alone doesn’t undo it.',
      'Las noticias de su cuenta ahora van ahí. Durante una semana, los códigos para una contraseña nueva no van ni a esa dirección ni a la anterior. Si no fue usted, vuelva a cambiarla en la aplicación y llámenos: una contraseña nueva no basta para deshacerlo.',
    ),
  },
  homeChanged: {
    way: 'email',
    title: words('Your address was changed', 'Se cambió su dirección'),
    text: words(
      'Letters and ID cards now go to the new one. If this wasn’t you, change it back in the app and call us: a new password alone doesn’t undo it.',
      'Las cartas y las tarjetas de miembro ahora van a la nueva. Si no fue usted, vuelva a cambiarla en la aplicación y llámenos: una contraseña nueva no basta para deshacerlo.',
    ),
  },
  phoneChanged: {
    way: 'text',
    title: words('Your phone number was changed', 'Se cambió su número de teléfono'),
    text: words(
      'We now have another number for you. If this wasn’t you, call us right away.',
      'Ahora tenemos otro número de usted. Si no fue usted, llámenos enseguida.',
    ),
  },
  passwordChanged: {
    way: 'email',
    title: words('Your password was changed', 'Se cambió su contraseña'),
    text: words(
      'From now on, sign in with the new one. If this wasn’t you, call us right away.',
      'Desde ahora, inicie sesión con la nueva. Si no fue usted, llámenos enseguida.',
    ),
  },
  questionsChanged: {
    way: 'email',
    title: words('Your security questions were changed', 'Se cambiaron sus preguntas de seguridad'),
    text: words(
      'The new answers help when you forget your password. If this wasn’t you, choose a new password and call us.',
      'Las respuestas nuevas sirven si olvida su contraseña. Si no fue usted, elija una contraseña nueva y llámenos.',
    ),
  },
  helperInvited: {
    way: 'email',
    title: words('You invited [what] to see your plan', 'Invitó a [what] a ver su plan'),
    text: INVITED,
  },
  changerInvited: {
    way: 'email',
    title: words('You invited [what] to see and change your plan', 'Invitó a [what] a ver y cambiar su plan'),
    text: INVITED,
  },
  helperAccepted: {
    way: 'email',
    title: words('[what] can now see your plan', '[what] ya puede ver su plan'),
    text: ACCEPTED,
  },
  changerAccepted: {
    way: 'email',
    title: words('[what] can now see and change your plan', '[what] ya puede ver y cambiar su plan'),
    text: ACCEPTED,
  },
  helperChanged: {
    way: 'email',
    title: words(
      'You changed what [what] may do with your plan',
      'Cambió lo que [what] puede hacer con su plan',
    ),
    text: words(
      'In the app, “Care team” shows who may see or change it, and until when. Legal documents that name them count until you delete them. If this wasn’t you, remove them there and call us right away.',
      'En la aplicación, “Mi equipo médico” muestra quién puede verlo o cambiarlo, y hasta cuándo. Los documentos legales que nombran a esa persona valen hasta que usted los elimine. Si no fue usted, quite a esa persona ahí y llámenos enseguida.',
    ),
  },
  mayChangeNow: {
    way: 'email',
    title: words(
      'From now on, [what] can see and change your plan',
      'Desde ahora, [what] puede ver y cambiar su plan',
    ),
    text: INVITED,
  },
  helperRemoved: {
    way: 'email',
    title: words('[what] can no longer see your plan', '[what] ya no puede ver su plan'),
    text: words(
      'Legal documents that name them count until you delete them in the app. If this wasn’t you, call us right away.',
      'Los documentos legales que nombran a esa persona valen hasta que usted los elimine en la aplicación. Si no fue usted, llámenos enseguida.',
    ),
  },
  papersChanged: {
    way: 'email',
    title: words('Your legal documents were changed', 'Se cambiaron sus documentos legales'),
    text: words(
      '[what] was signed in. The documents say who may act for you: look at them in the app. If you didn’t want this, call us right away.',
      '[what] tenía la sesión abierta. Los documentos dicen quién puede actuar por usted: revíselos en la aplicación. Si no lo quería, llámenos enseguida.',
    ),
  },
  ...NEWS_OF_HELP,
} satisfies Record<string, News>;

type NewsName = keyof typeof NEWS;

const SOMEBODY = words('somebody', 'alguien');
const ABOUT = words(' It is about your plan “[plan]”.', ' Se trata de su plan “[plan]”.');

/** "A payment has arrived", "Somebody can now see your plan". */
const withoutDetails = (text: string, language: Language) =>
  text
    .replace(/ (of|de) \[what\]| \([^)]*\[what\]\)/, '')
    .replace('[what]', SOMEBODY[language])
    .replace(/^./, first => first.toUpperCase());

/** The name of a plan, for members who have others, too. */
export const planAmongOthers = ({ plans }: DemoMember, { planName }: Partial<Contract> = {}) =>
  plans.length > 1 ? planName : undefined;

interface Details {
  to?: string;
  way?: Way;
  plan?: string;
  language?: Language;
}

/**
 * Writes to somebody in their language, by default to the address on file. Without `what`, it tells no details. `plan` is
 * the name of the plan that they have to open, if they have several.
 */
export function sendNews(
  member: DemoMember,
  news: NewsName,
  what?: string | readonly string[],
  { to, way = NEWS[news].way, plan, language: wanted }: Details = {},
) {
  const { title, text } = NEWS[news];
  const language = wanted ?? languageOf({ member, memory: memoryOf(member) });
  const write = ({ [language]: text }: Words) =>
    what
      ? [what].flat().reduce((written, detail) => written.replace('[what]', () => detail), text)
      : withoutDetails(text, language);
  const about = plan ? ABOUT[language].replace('[plan]', () => plan) : '';
  sendTo(member, { way, to, title: write(title), text: write(text) + about });
}

/**
 * Tells a member about changes that a stranger may have made. This also goes to their email addresses of the last week,
 * or by letter if they had none, because a new address may be the stranger's. Those that the member has left get no
 * amounts or names: it may have been because somebody else reads there.
 */
export function sendWarning(
  member: DemoMember,
  news: NewsName,
  what?: string | readonly string[],
  plan?: string,
) {
  const addresses = new Set([...givenUp<string>(member, 'email'), emailOf(member)]);
  const [home = homeLine(member)] = givenUp<string>(member, 'letter');
  const current = [emailOf(member), homeLine(member)];
  const send = (to: string, way: Way) =>
    current.includes(to)
      ? sendNews(member, news, what, { to, way, plan })
      : sendNews(member, news, undefined, { to, way });
  if (addresses.has('')) send(home, 'letter');
  for (const to of addresses) if (to) send(to, 'email');
}
