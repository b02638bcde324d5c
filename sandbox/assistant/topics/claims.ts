import type { ChatAmount, ChatClaim } from '../../../src/services/chat/templates';
import type { Amount, ClaimServiceRecord } from '../../../src/services/member/claims';
import { phones } from '../../../src/texts/phones';
import { authorizationsFor, claimsFor } from '../../members/claims/claimsFor';
import type { DemoClaim } from '../../members/claims/claimsOf';
import { words } from '../../words';
import { plain } from '../../writing';
import { offers, say, show } from '../speech';
import { leadsTo, type Topic, whereDigital } from '../topic';

const { memberServices } = phones;

const MOST = 12;

const amount = (key: string, value?: Amount): ChatAmount[] =>
  value === undefined ? [] : [{ key: `key_${key}`, value: Number(value) }];

const amountsOf = (line: ClaimServiceRecord) => [
  ...amount('providerBilled', line.providerBilled),
  ...amount('calveraVaskaPaid', line.serviceCalveraVaskaPaid),
  ...amount('memberResponsibility', line.totalMemberResponsibility),
];

const chatClaim = ({ record, details: { services, claimPaid } }: DemoClaim): ChatClaim => ({
  claimId: record.id,
  provider: record.facility,
  patient: `${record.memberFname} ${record.memberLname}`,
  serviceDate: record.service,
  status: record.status,
  amounts: [
    ...amount('providerBilled', record.claimCharge),
    ...amount('calveraVaskaPaid', claimPaid?.calveraVaskaPaid),
    ...amount('memberResponsibility', record.totalMemberResponsibility),
  ],
  services: services.map(line => ({
    desc: line.procedureCdDesc,
    status: record.status,
    amounts: amountsOf(line),
  })),
});

/** Shorter words, such as "care", are part of many names. */
const NAME_LENGTH = 6;

/** The claims that a question mentions, by the amount left to pay, or else by who sent the bill. */
function claimsNamed(text: string, claims: readonly DemoClaim[]) {
  const typed = plain(text).split(/[^\p{L}]+/u);
  const sums = (text.match(/\d[\d,]*(\.\d+)?/g) ?? []).map(sum => Number(sum.replaceAll(',', '')));
  const ofSum = claims.filter(({ record }) => sums.includes(Number(record.totalMemberResponsibility)));
  const isNamed = ({ record }: DemoClaim) =>
    plain(record.facility ?? '')
      .split(/[^\p{L}]+/u)
      .some(word => word.length >= NAME_LENGTH && typed.includes(word));
  return ofSum.length ? ofSum : claims.filter(isNamed);
}

/** Claims, and the plan's decisions about them. */
export const claims: readonly Topic[] = [
  {
    asked: `
      cobro del doctor, cobro del hospital, me llego un cobro del doctor, owe the hospital, owe the doctor,
      debo al hospital, debo al doctor, mi reclamo tarda mucho, claim is pending, what does pending mean,
      cuenta del hospital, my claim was paid wrong, did you already pay my doctor claim, pagaron mal mi
      reclamo, ya pagaron al doctor, claims, status of my claim, process my claim, how long does a claim take,
      claim pending, when is my claim paid, how long until my claim is paid, cuando pagan mi reclamacion,
      cuanto tarda mi reclamacion, got a bill i thought was covered, me cobraron y pense que estaba cubierto,
      doctor bill, hospital bill, medical bill, ambulance bill, got a bill from my doctor, reclamaciones,
      estado de mi reclamacion, mis reclamos, ver mis reclamos, estado de mi reclamo, bill from the lab, bill from the imaging center,
      factura del medico, factura del laboratorio, factura del hospital, factura de la ambulancia, me llego
      una factura del medico
    `,
    answer: asking => {
      const all = claimsFor(asking, asking.language);
      if (!all.length)
        return [say(words('You have no claims yet.', 'Todavía no tiene reclamaciones.')[asking.language])];
      const named = claimsNamed(asking.text, all);
      const text = named.length
        ? words(
            'This is what I found. Open a claim and choose “See the whole claim” to read why it isn’t all paid.',
            'Esto es lo que encontré. Abra una reclamación y elija “Ver toda la reclamación” para leer por qué no está todo pagado.',
          )
        : words('Your latest claims:', 'Sus últimas reclamaciones:');
      const found = (named.length ? named : all).slice(0, MOST);
      return [show('claims', { data: found.map(chatClaim) }, { text: text[asking.language] })];
    },
  },
  {
    asked: `
      disagree with your decision, object to your decision, no estoy de acuerdo con su decision, where do i send my appeal, donde mando la apelacion, send my appeal, appeal letter, you did not cover my,
      didnt pay for my, no me cubrieron, no cubrieron, no quisieron pagar, why was my bill denied, ambulance
      bill denied, why was my claim denied, por que rechazaron mi reclamacion, hear back about my appeal, how
      long does an appeal take, cuanto tarda la apelacion, claim denied, denied, refused, rejected, plan did not
      pay, didnt pay my claim, why was my mri not paid, why was this not paid, appeal, reclamacion rechazada,
      rechazaron, denegada, denegaron, negaron, reclamo negado, apelar, apelo, apelacion, no pagaron
    `,
    answer: asking => {
      const { language } = asking;
      const denied = claimsFor(asking, language).filter(({ record }) => record.status === 'Denied');
      if (!denied.length)
        return [
          say(
            words(
              `None of your claims was denied. Did we refuse something else, such as a medicine? Call *${memberServices.number}*, ${memberServices.hours.en}`,
              `Ninguna de sus reclamaciones fue denegada. ¿Le negamos otra cosa, como una medicina? Llame al *${memberServices.number}*, ${memberServices.hours.es}`,
            )[language],
          ),
        ];
      return [
        show(
          'claims',
          { data: denied.map(chatClaim) },
          {
            text: words(
              'These were denied. Open one and choose “See the whole claim” to read why, and to appeal.',
              'Estas fueron denegadas. Abra una y elija “Ver toda la reclamación” para leer por qué y apelar.',
            )[language],
            quickReplies: offers(language, words('Talk to a person', 'Hablar con una persona')),
          },
        ),
      ];
    },
  },
  {
    asked: `
      upload my receipt, submit a claim, file a claim, reimbursement, reimburse me, get reimbursed, money back
      for medicine, money back from the doctor, i paid cash at the doctor, me regresan el dinero, regresan el
      dinero del doctor, i paid the doctor myself, send a receipt, where do i send a claim, address to send a
      claim, donde mando el recibo, presentar una reclamacion, enviar una reclamacion, reembolso, me devuelven
      lo que pague, pague al medico, enviar un recibo
    `,
    answer: whereDigital(
      leadsTo(
        'subClaims',
        ['You paid a doctor yourself? *Keep the receipt* and 001.', 'submit a claim'],
        ['¿Pagó a un médico de su bolsillo? *Guarde el recibo* y 001.', 'envíe una reclamación'],
      ),
      leadsTo(
        'messageCenter',
        ['You paid a doctor yourself? Send us *a photo of the receipt* with a message: 001.', 'Messages'],
        ['¿Pagó a un médico de su bolsillo? Envíenos *una foto del recibo* con un mensaje: 001.', 'Mensajes'],
      ),
    ),
  },
  {
    asked: `
      autorizacion, is my surgery approved, aprobaron mi cirugia, autorizacion para la resonancia, how long does
      an authorization take, cuanto tarda la autorizacion, prior authorization, prior auth, auth,
      authorizations, approval, approved, preapproval, autorizacion previa, autorizaciones, aprobacion,
      aprobada, aprobado
    `,
    answer: asking => {
      const { language } = asking;
      const found = authorizationsFor(asking, language).slice(0, MOST);
      if (!found.length)
        return [
          say(
            words(
              'Your doctors haven’t asked us for anything yet, so nothing waits for approval.',
              'Sus médicos todavía no nos han pedido nada: no hay nada pendiente de aprobación.',
            )[language],
          ),
        ];
      return [
        show(
          'authorizations',
          {
            data: found.map(({ record, details }) => ({
              authorizationId: record.id,
              provider: record.facility,
              patient: `${record.memberFname} ${record.memberLname}`,
              receivedDate: details.breakdown?.recievedDate,
              serviceDate: record.serviceDate,
              status: record.status,
              statusReason: record.statusReason,
              services: details.services?.map(line => ({
                desc: line.procedureCdDesc,
                status: line.serviceDecision ?? record.status,
              })),
            })),
          },
          { text: words('What your doctors asked us for:', 'Lo que sus médicos nos pidieron:')[language] },
        ),
      ];
    },
  },
];
