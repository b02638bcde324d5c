import { phones } from '../../../src/texts/phones';
import { friendsFor, hasPassed } from '../../care/team/careTeams';
import { peopleFor } from '../../care/team/people';
import { openPlan, ownerOf } from '../../members/openPlan';
import { seesEverybody } from '../../members/peopleSeen';
import { words } from '../../words';
import { type Answer, type Asking, link, say } from '../speech';
import { byPhone, leadsTo, type Topic, told } from '../topic';

const { advisors, memberServices } = phones;

const onlyForOne = told(
  `Medicare covers one person, so nobody else can be on your plan. For your family, our advisors know other plans: *${advisors.number}*, ${advisors.hours.en}`,
  `Medicare cubre a una sola persona: nadie más puede estar en su plan. Para su familia, nuestros asesores conocen otros planes: *${advisors.number}*, ${advisors.hours.es}`,
);
const until26 = byPhone(
  'Children can stay on your plan until they turn 26, even if they study or live elsewhere. We tell you what comes then.',
  'Los hijos pueden seguir en su plan hasta cumplir 26 años, aunque estudien o vivan en otro lugar. Le decimos qué sigue después.',
);
const from18 = told(
  'Nothing changes about the plan: children can stay on it until they turn 26. From their 18th birthday on they can have an account of their own in this app.',
  'En el plan no cambia nada: los hijos pueden seguir en él hasta cumplir 26 años. Desde que cumplen 18, pueden tener su propia cuenta en esta aplicación.',
);

/** Helpers don't learn who else is on a plan, so they mustn't conclude that nobody is. */
const MAYBE_OTHERS = words(
  'Adults on one plan can see all of its claims. You can’t see here whether this plan has others: ask the person whom you help.',
  'Los adultos de un mismo plan pueden ver todas sus reclamaciones. Usted no puede ver aquí si hay otros en este plan: pregunte a la persona a quien ayuda.',
);

const ALONE = {
  everywhere: words('No other adult is on this plan.', 'En este plan no hay otra persona adulta.'),
  here: words(
    'No other adult is on this plan. Adults on another one of your plans can see the claims there.',
    'En este plan no hay otra persona adulta. Si hay alguien en otro de sus planes, puede ver las reclamaciones de ese plan.',
  ),
};

/** Adults on the same plan can see each other's claims, and the settings under "Caregivers" don't change that. */
function whoSees(asking: Asking): Answer {
  const { language } = asking;
  const adults = peopleFor(asking).flatMap(({ isSelf, isUnder18, firstName }) =>
    isSelf || isUnder18 ? [] : firstName,
  );
  const others = adults.join(', ');
  const helpers = friendsFor(asking).flatMap(friend =>
    friend.inviteStatus === 'Accepted' && !hasPassed(friend) ? `${friend.firstName} ${friend.lastName}` : [],
  );
  const helped = helpers.length
    ? words(
        `Those who help with this plan can see it too: *${helpers.join(', ')}*. Look under 001.`,
        `Quienes ayudan con este plan también pueden verlo: *${helpers.join(', ')}*. Consulte 001.`,
      )
    : words('Whoever you let help you is under 001.', 'Vea en 001 quién puede ayudarle con su plan.');
  const onPlan = adults.length
    ? words(
        `Adults on one plan can see all of its claims. On this plan that is also *${others}*.`,
        `Los adultos de un mismo plan pueden ver todas sus reclamaciones. En este plan también: *${others}*.`,
      )
    : seesEverybody(asking)
      ? ALONE[ownerOf(asking).plans.length > 1 ? 'here' : 'everywhere']
      : MAYBE_OTHERS;
  const text = words(
    `${onPlan.en}\n${helped.en}\nShould letters about your care go to you alone, or are you afraid of somebody? Call *${memberServices.number}*, ${memberServices.hours.en}`,
    `${onPlan.es}\n${helped.es}\n¿Quiere que las cartas sobre su atención le lleguen solo a usted, o le tiene miedo a alguien? Llame al *${memberServices.number}*, ${memberServices.hours.es}`,
  );
  return [
    say(text[language], {
      links: [link(1, words('Caregivers', 'Personas que le ayudan')[language], 'caregiver')],
    }),
  ];
}

/** Who is on a plan, until when, and who may view it. */
export const family: readonly Topic[] = [
  {
    asked: `
      is my stepson covered, mi hijastro esta cubierto, are my kids on my plan, mis hijos estan en mi plan, my
      dependents, who is on my plan, is my wife covered, is my husband covered, is my son covered, is my
      daughter covered, is my baby covered, is my child still on my plan, is my son still on my plan, quien esta
      en mi plan, mi esposa esta cubierta, mi esposo esta cubierto, mi hijo esta cubierto, mi hija esta cubierta
    `,
    answer: asking => {
      const names = peopleFor(asking)
        .map(({ firstName }) => firstName)
        .join(', ');
      const text = seesEverybody(asking)
        ? words(`On this plan: *${names}*.`, `En este plan: *${names}*.`)
        : words(
            `You see *${names}*. Others may be on this plan, too.`,
            `Usted ve a *${names}*. Puede haber otras personas en este plan.`,
          );
      return [say(text[asking.language])];
    },
  },
  {
    asked: `
      my daughter is 25, is my son still covered at 25, mi hija tiene 25, my son turned 26, my daughter turned
      26, son on my plan at 26, child off to college, daughter at college in another state, son at college in
      another state, mi hija estudia en otro estado, mi hijo estudia en otro estado, mi hijo se va a la universidad, mi hija se va a la universidad, until what age can my
      children stay, how long can my child stay on my plan, mi hijo cumplio 26, mi hija cumple 26, hasta que
      edad cubre a mi hijo
    `,
    answer: asking => (openPlan(asking)?.flags.medicare ? onlyForOne : until26)(asking),
  },
  {
    asked: `
      my son turns 18, my daughter turns 18, my child is 18, when my child is an adult, mi hijo cumple 18, mi hija cumple
      18, mi hijo es mayor de edad
    `,
    answer: asking => (openPlan(asking)?.flags.medicare ? onlyForOne : from18)(asking),
  },
  {
    asked: `
      can my husband see my claims, can my parents see my claims, hide my claims, keep my claims private,
      privacy, dont want my mother to see my claims, who can see my data, who has access to my account, who sees
      my plan, who sees my claims, puede ver mi esposo mis reclamos, mi esposo puede ver mis datos, esconder mis
      reclamos, que mi mama no vea mis reclamos, privacidad, quien puede ver mis datos, quien tiene acceso a mi
      cuenta, quien ve mis reclamos, does she still have access, somebody else is using my account, someone uses my
      account, todavia tiene acceso, otra persona esta usando mi cuenta, alguien usa mi cuenta
    `,
    answer: whoSees,
  },
  {
    asked: `
      look after my mothers plan, take care of my moms insurance, manage my mothers plan, handle my dads insurance, help my
      father with his plan, help my mom with her insurance, manejar el plan de mi mama, manejar el seguro de mi papa,
      encargarme del seguro de mi mama, que yo maneje su plan, ayudar a mi mama con su seguro, ayudar a mi papa con su plan
    `,
    answer: byPhone(
      'Whoever is on the plan lets you help: they invite you in their own app, under “Caregivers”, or call us together with you.',
      'Quien tiene el plan le da permiso: le invita en su propia aplicación, en “Personas que le ayudan”, o nos llama junto con usted.',
    ),
  },
  {
    asked: `
      my mother helps me with my plan, quiero que mi hija me ayude con el seguro, mi hija quiere hablar por mi, let my mother see my plan, mi mama me ayuda con mi plan, que mi mama pueda
      ver mi plan, caregiver, access for my daughter, access for my son, somebody helps me, can my sister call for me, can
      my wife call for me, puede llamar mi hermana por mi, puede llamar mi esposa por mi, let my daughter see
      my plan, cuidador, acceso para mi hija, acceso para mi hijo, alguien que me ayuda, que mi hija pueda ver
      mi plan
    `,
    answer: leadsTo(
      'caregiver',
      ['Choose who may see your plan or act for you: 001.', 'Caregivers'],
      ['Elija quién puede ver su plan o actuar por usted: 001.', 'Personas que le ayudan'],
    ),
  },
];
