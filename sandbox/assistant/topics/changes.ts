import { phones } from '../../../src/texts/phones';
import { words } from '../../care/table';
import { peopleFor } from '../../care/team/people';
import { say } from '../speech';
import { leadsTo, type Topic, told } from '../topic';

const { memberServices, advisors, addictionHelp } = phones;

const byPhone = (en: string, es: string) =>
  told(
    `${en} Call *${memberServices.number}*, ${memberServices.hours.en}`,
    `${es} Llame al *${memberServices.number}*, ${memberServices.hours.es}`,
  );

/** What changes in a member’s life, and what nobody can do alone in the app. */
export const changes: readonly Topic[] = [
  {
    asked: `
      who is on my plan, is my wife covered, is my husband covered, is my son covered, is my daughter
      covered, is my baby covered, is my child still on my plan, is my son still on my plan, quien esta en mi plan, mi esposa esta
      cubierta, mi esposo esta cubierto, mi hijo esta cubierto, mi hija esta cubierta
    `,
    answer: asking => {
      const people = peopleFor(asking).map(({ firstName }) => firstName);
      const text = words(`On this plan: *${people.join(', ')}*.`, `En este plan: *${people.join(', ')}*.`);
      return [say(text[asking.language])];
    },
  },
  {
    asked: `
      cancel my plan, cancel my insurance, cancel my coverage, leave the plan, end my plan, delete my
      account, close my account, cancelar mi plan, cancelar mi seguro, dejar el plan, borrar mi cuenta,
      cerrar mi cuenta
    `,
    answer: byPhone(
      'Before you end your plan, let’s see what that means for your care: nothing is cancelled here.',
      'Antes de terminar su plan, veamos qué significa para su atención: aquí no se cancela nada.',
    ),
  },
  {
    asked: `
      add my baby, add my child, add my wife, add my husband, add somebody to my plan, new baby, newborn,
      got married, divorce, remove my husband, remove my wife, agregar a mi bebe, agregar a mi hijo,
      agregar a mi esposa, agregar a mi esposo, recien nacido, me case, divorcio
    `,
    answer: byPhone(
      'We add or remove people together with you. After a birth or a wedding there is a deadline, so tell us soon.',
      'Agregamos o quitamos personas junto con usted. Tras un nacimiento o una boda hay un plazo: avísenos pronto.',
    ),
  },
  {
    asked: `
      my husband died, my wife died, my mother died, my father died, somebody died, passed away, death,
      murio mi esposo, murio mi esposa, murio mi madre, murio mi padre, fallecio
    `,
    answer: byPhone(
      'We are very sorry. One of us takes care of the plan and the bills with you.',
      'Lo sentimos mucho. Uno de nosotros se ocupa con usted del plan y de las facturas.',
    ),
  },
  {
    asked: `
      complaint, complain, grievance, bad service, fraud, stolen card, queja, quejarme, reclamo, mal
      servicio, fraude, me robaron la tarjeta
    `,
    answer: byPhone('We want to hear that, and put it right.', 'Queremos saberlo, y arreglarlo.'),
  },
  {
    asked: `
      the app does not work, the website does not work, cant use the app, cant go on the website, error
      message, la aplicacion no funciona, no funciona el sitio web, mensaje de error
    `,
    answer: leadsTo(
      'SupportScreen',
      ['Tell one of us what doesn’t work, by phone or in writing: 001.', 'Support'],
      ['Cuéntenos qué no funciona, por teléfono o por escrito: 001.', 'Ayuda'],
    ),
  },
  {
    asked: 'referral, need a referral, referido, remision, necesito un referido',
    answer: byPhone(
      'Your primary care doctor knows whom to see next. Whether your plan asks for a referral, we tell you.',
      'Su médico de cabecera sabe a quién consultar después. Si su plan pide una remisión, se lo decimos nosotros.',
    ),
  },
  {
    asked: `
      change my plan, other plans, new plan, cheaper plan, medicare, turning 65, renew my plan, my plan expires, open enrollment, medicaid, extra help,
      cambiar de plan, otros planes, plan nuevo, plan mas barato, cumplo 65
    `,
    answer: told(
      `Our advisors know all plans, and who gets help to pay for one. Call *${advisors.number}*, ${advisors.hours.en}`,
      `Nuestros asesores conocen todos los planes, y saben quién recibe ayuda para pagarlos. Llame al *${advisors.number}*, ${advisors.hours.es}`,
    ),
  },
  {
    asked: `
      alcohol, drinking too much, addiction, addicted, drug problem, drug addiction, quit drinking,
      opioids, alcoholismo, bebo demasiado, adiccion, adicto, problema de drogas, dejar de beber
    `,
    answer: told(
      `You are not alone with this. Somebody who knows it listens ${addictionHelp.hours.en}: *${addictionHelp.number}*.`,
      `No está a solas con esto. Alguien que lo conoce le escucha ${addictionHelp.hours.es}: *${addictionHelp.number}*.`,
    ),
  },
  {
    asked: `
      message, messages, send a message, write to you, write a message, my messages, inbox, mensaje,
      mensajes, enviar un mensaje, escribirles, escribir un mensaje
    `,
    answer: leadsTo(
      'messageCenter',
      ['Write to us, with files if you like, and read our answers: 001.', 'Messages'],
      ['Escríbanos, también con archivos, y lea nuestras respuestas: 001.', 'Mensajes'],
    ),
  },
  {
    asked: `
      caregiver, access for my daughter, access for my son, somebody helps me, let my daughter see my
      plan, who can see my data, who sees my plan, quien puede ver mis datos, cuidador, acceso para mi
      hija, acceso para mi hijo, alguien que me ayuda
    `,
    answer: leadsTo(
      'caregiver',
      ['Choose who may see your plan or act for you: 001.', 'Caregivers'],
      ['Elija quién puede ver su plan o actuar por usted: 001.', 'Personas que le ayudan'],
    ),
  },
];
