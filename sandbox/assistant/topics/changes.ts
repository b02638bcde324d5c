import { law } from '../../../src/texts/law';
import { phones } from '../../../src/texts/phones';
import { inWords } from '../../members/days';
import { openDelegation } from '../../members/openPlan';
import { byPhone, leadsTo, type Topic, told } from '../topic';

const { laterSignUp } = law.medicare;
const { memberServices, advisors, addictionHelp, tty } = phones;

const writeToUs = leadsTo(
  'messageCenter',
  ['Write to us, with files if you like, and read our answers: 001.', 'Messages'],
  ['Escríbanos, también con archivos, y lea nuestras respuestas: 001.', 'Mensajes'],
);
const helpOnThePhone = byPhone(
  'Messages are between the plan and its member. We are glad to help you on the phone.',
  'Los mensajes son entre el plan y su miembro. Con gusto le ayudamos por teléfono.',
);

/** Changes in a member's life, and changes to a plan that nobody can make in the app alone. */
export const changes: readonly Topic[] = [
  {
    asked: `
      i dont want this plan anymore, ya no quiero el seguro, ya no quiero este plan, drop my plan, stop my plan,
      dar de baja mi plan, darme de baja, end my coverage, quit my plan, cancel my plan, cancel my insurance,
      cancel my coverage, leave the plan, end my plan, delete my account, close my account, cancelar mi plan,
      cancelar mi seguro, dejar el plan, borrar mi cuenta, cerrar mi cuenta
    `,
    answer: byPhone(
      'Before you end your plan, let’s see what that means for your care: nothing is cancelled here.',
      'Antes de terminar su plan, veamos qué significa para su atención: aquí no se cancela nada.',
    ),
  },
  {
    asked: `
      agregar a alguien a mi plan, get my mom on my plan, meter a mi mama en mi plan, take my daughter off my
      plan, take my wife off my plan, remove my ex, quitar a mi esposa del plan, quitar a mi ex del plan,
      adopt a child, can i add my mother, agregar a mi mama, mi mama no tiene seguro, we are separating, nos
      estamos separando, had a baby, tuve un bebe, acabo de tener un bebe, meter a mi bebe al seguro, nacio mi
      bebe, add my baby, add my child, add my wife, add my husband, add somebody to my plan, new baby,
      newborn, got married, getting married, divorce, remove my husband, remove my wife, agregar a mi bebe,
      como agrego a mi bebe, cuanto tiempo tengo para agregar a mi bebe, add my baby to my plan, agregar a mi hijo, agregar a mi esposa, mi esposa no esta
      en el plan, agregar a mi esposo, recien nacido, me case, divorcio
    `,
    answer: byPhone(
      'We add or remove people together with you. After a birth or a wedding you have *60 days* to tell us, with a plan from work often only *30*.',
      'Le ayudamos a agregar o quitar personas. Después de un nacimiento o una boda tiene *60 días* para avisarnos, y con un plan del trabajo muchas veces solo *30*.',
    ),
  },
  {
    asked: `
      my husband died, my wife died, my mother died, my father died, somebody died, passed away, death,
      murio mi esposo, murio mi esposa, murio mi madre, murio mi padre, se murio mi papa, se murio mi mama, fallecio
    `,
    answer: byPhone(
      'We are very sorry. One of us takes care of the plan and the bills with you.',
      'Lo sentimos mucho. Una persona de nuestro equipo le ayuda con el plan y las facturas.',
    ),
  },
  {
    asked: `
      terrible, long wait, tardan mucho en contestar, complaint, complain, grievance, bad service, nobody helps
      me, nadie me ayuda, you are thieves, rip off, queja, quejarme, reclamo, mal servicio, son unos ladrones,
      es un robo
    `,
    answer: byPhone('We want to hear that, and put it right.', 'Queremos saberlo, y arreglarlo.'),
  },
  {
    asked: `
      fraud, scam, scammed, i was scammed, charged for a visit i never had, claims i dont know, reclamos que
      no conozco, no fui a esa consulta, me estafaron, identity theft, stolen card, somebody used my card,
      somebody used my insurance, i never saw this doctor, i dont know this claim, called me saying they are
      from my plan, somebody called about my plan, me llamaron diciendo que son del seguro, me hablaron del
      seguro, scam call, asked for my social security number, called me and asked for my number, me llamaron y me pidieron mi numero, me pidieron mi seguro social, somebody asked for
      my member id, me pidieron mi numero de miembro, fraude, estafa, robo de identidad, me robaron la
      tarjeta, alguien uso mi tarjeta, alguien uso mi seguro, no conozco a este medico
    `,
    answer: byPhone(
      'Somebody may be using your plan. Tell us right away, so that we can stop it: you don’t pay for what you didn’t get.',
      'Puede que alguien esté usando su plan. Avísenos de inmediato para detenerlo: usted no paga lo que no recibió.',
    ),
  },
  {
    asked: `
      interpreter, translator, sign language, i am deaf, trouble hearing, hard of hearing, tty, speak spanish, do you speak
      spanish, hablar en espanol, hablan espanol, i dont speak english, somebody who speaks spanish, alguien que
      hable espanol, no hablo ingles, no puedo hablar ingles, interprete, traductor, lengua de senas, soy sordo,
      no oigo bien
    `,
    answer: told(
      `We speak your language: ask for an interpreter when you call *${memberServices.number}*. It costs nothing. Is it hard to hear or to speak on the phone? Call *${tty.number}* first.`,
      `Hablamos su idioma: pida un intérprete cuando llame al *${memberServices.number}*. No cuesta nada. ¿Le cuesta oír o hablar por teléfono? Llame primero al *${tty.number}*.`,
    ),
  },
  {
    asked: `
      i got a check from you, why did you send me this, i dont understand my bill, no entiendo la cuenta, no
      entiendo mi factura, bill makes no sense, explain this letter, i got a letter, what does this letter mean,
      i dont understand this bill, call about a bill, cobro que no entiendo, no entiendo esta carta, me llego
      una carta, que dice esta carta, no entiendo esta factura
    `,
    answer: byPhone(
      'Have the letter at hand: one of us reads it with you.',
      'Tenga la carta a la mano: una persona de nuestro equipo la revisa con usted.',
    ),
  },
  {
    asked: `
      sign up for medicare, when can i sign up for medicare, enroll in medicare, sign up for a plan, when can i sign
      up, when can i enroll, inscribirme en medicare, cuando me inscribo en medicare, inscribirme en un plan, cuando
      puedo inscribirme
    `,
    answer: told(
      `For Medicare you have seven months: the month of your 65th birthday, three before it and three after. If you missed them, you can sign up for Part B each year from ${inWords(laterSignUp.from, 'en')} to ${inWords(laterSignUp.to, 'en')}, and for Part A on any day if it costs you nothing.\nOur advisors tell you what fits, for other plans too: *${advisors.number}*, ${advisors.hours.en}`,
      `Para Medicare tiene siete meses: el mes en que cumple 65 años, los tres anteriores y los tres siguientes. Si ya pasaron, puede inscribirse en la Parte B cada año del ${inWords(laterSignUp.from, 'es')} al ${inWords(laterSignUp.to, 'es')}, y en la Parte A cualquier día si no le cuesta nada.\nNuestros asesores le dicen qué le conviene, también para otros planes: *${advisors.number}*, ${advisors.hours.es}`,
    ),
  },
  {
    asked: `
      app keeps crashing, never got the code, verification code, la aplicacion se cierra, no me llega el codigo,
      the app does not work, the website does not work, cant use the app, cant go on the website, error message,
      the app wont open, la aplicacion no funciona, no puedo abrir la aplicacion, no abre la aplicacion, no
      funciona el sitio web, mensaje de error
    `,
    answer: leadsTo(
      'SupportScreen',
      ['Tell one of us what doesn’t work, by phone or in writing: 001.', 'Support'],
      ['Cuéntenos qué no funciona, por teléfono o por escrito: 001.', 'Ayuda'],
    ),
  },
  {
    asked: `
      see a specialist without seeing my doctor first, ver un especialista sin ver a mi doctor, referral, need a
      referral, need to see a specialist now what, said i need a specialist,
      doctor says i need a specialist, doctor sent me to a specialist, mi doctor me mando con un
      especialista, referido, remision, referencia, necesito un referido
    `,
    answer: byPhone(
      'Your primary care doctor knows whom to see next. Whether your plan asks for a referral, we tell you.',
      'Su médico de cabecera sabe a quién consultar después. Si su plan pide una remisión, se lo decimos nosotros.',
    ),
  },
  {
    asked: `
      starting a new job, empiezo un trabajo nuevo, my monthly payment is too much, pago mucho al mes, hmo or
      ppo, difference between hmo and ppo, do i qualify for help, califico para ayuda, diferencia entre hmo y
      ppo, moved to another state, moving out of state, me mudo a otro estado, change my plan, other plans,
      new plan, cheaper plan, medicare, part b, part d, parte b, parte d, turning 65, open enrollment,
      medicaid, extra help, cambiar de plan, cuando puedo cambiar de plan, otros planes, plan nuevo, plan mas
      barato, cumplo 65
    `,
    answer: told(
      `Our advisors know all plans, and who gets help to pay for one. Call *${advisors.number}*, ${advisors.hours.en}`,
      `Nuestros asesores conocen todos los planes, y saben quién recibe ayuda para pagarlos. Llame al *${advisors.number}*, ${advisors.hours.es}`,
    ),
  },
  {
    isHelp: true,
    asked: `
      alcohol, drinking too much, addiction, addicted, drug problem, drug addiction, quit drinking, opioids,
      alcoholismo, bebo demasiado, estoy tomando mucho, tomo mucho alcohol, adiccion, adicto, problema de
      drogas, dejar de beber
    `,
    answer: told(
      `You don’t have to face this alone. Someone with experience will listen, ${addictionHelp.hours.en}: *${addictionHelp.number}*.`,
      `Podemos ayudarle con esto. Le escucha alguien con experiencia, ${addictionHelp.hours.es}: *${addictionHelp.number}*.`,
    ),
  },
  {
    asked: `
      send you a document, mandarles un documento, como les mando un documento, message, messages, send a
      message, write to you, write a message, my messages, inbox, mensaje, mensajes, enviar un mensaje,
      escribirles, escribir un mensaje
    `,
    answer: asking => (openDelegation(asking) ? helpOnThePhone : writeToUs)(asking),
  },
];
