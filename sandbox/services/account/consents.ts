import {
  aboutMemberOperations,
  type CommunicationPreference,
} from '../../../src/services/member/aboutMember';
import { contactOperations } from '../../../src/services/member/contactData';
import type { Language } from '../../../src/services/member/session';
import { accountFor, CONSENT_PHONES, isReachedAt, tenDigits } from '../../account/books';
import { checkIsOwn, checkMayChange } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import { languageOf, ownerOf } from '../../members/openPlan';
import { tellOfHelp } from '../../post/tellOfHelp';

/** What members agree to, by kind of consent. */
const WORDING: Readonly<Record<Language, Readonly<Record<string, string>>>> = {
  en: {
    EOB: '<p>Letters about the plan arrive in this app, with an email about each. You can get any letter on paper, free of charge.</p>',
    myPlanSms:
      '<p>We send text messages about the plan and about care. The phone company may charge for them. Answer <b>STOP</b> to end them.</p>',
    HOME: '<p>We may call or text with offers, sometimes with automatic dialing. Nobody has to agree to this to have a plan.</p>',
    ZEROZUZ:
      '<p>Zerozuz may write or call about its care centers. We give them the member’s name and contact details.</p>',
  },
  es: {
    EOB: '<p>Recibe las cartas de su plan en esta aplicación, con un correo electrónico sobre cada una. Puede pedir cualquier carta en papel, gratis.</p>',
    myPlanSms:
      '<p>Le enviamos mensajes de texto sobre su plan y su atención. Su compañía de teléfono puede cobrarlos. Responda <b>STOP</b> para no recibir más.</p>',
    HOME: '<p>Podemos llamarle o escribirle con ofertas, a veces con marcación automática. No tiene que aceptar para tener un plan.</p>',
    ZEROZUZ:
      '<p>Zerozuz puede escribirle o llamarle sobre sus centros de atención. Les damos su nombre y sus datos de contacto.</p>',
  },
};
const VERSION = 3;

/** All consents as one list, whether they are in a group or not. */
const singly = (preferences: readonly CommunicationPreference[]): CommunicationPreference[] =>
  preferences.flatMap(preference => (preference.channels ? singly(preference.channels) : [preference]));

const withWording = (call: Asking, preference: CommunicationPreference): CommunicationPreference => {
  const { type, channels } = preference;
  if (channels) return { ...preference, channels: channels.map(channel => withWording(call, channel)) };
  const consentVerbiage = WORDING[languageOf(call)][type];
  // One text is enough for all of somebody's phone numbers.
  if (type === 'MOBILE') return { ...preference, consentVersion: VERSION };
  return consentVerbiage ? { ...preference, consentVerbiage, consentVersion: VERSION } : preference;
};

const CHOICES = ['optIn', 'userConsentStatus', 'emailConsentAccepted', 'phoneConsentAccepted'];

/** Only accepts choices and phone numbers. With other texts, a helper could write to the member in the plan's name. */
const choicesIn = (change: CommunicationPreference) =>
  Object.fromEntries(
    Object.entries(change).filter(
      ([field, value]) =>
        (field === 'value' && typeof value === 'string') ||
        (CHOICES.includes(field) && ['boolean', 'number'].includes(typeof value)),
    ),
  );

/** Other services use other names for some consents. */
const OPT_INS: Readonly<Record<string, string>> = { SMS: 'myPlanSms' };

answer(aboutMemberOperations, {
  getPreferencesInfo: call => ({
    responseCode: '0',
    data: accountFor(call)
      .preferences.filter(({ type }) => type !== 'MEC')
      .map(preference => withWording(call, preference)),
  }),
  updatePreferencesInfo: call => {
    checkMayChange(call);
    const known = singly(accountFor(call).preferences);
    const changes = singly(Object.values(call.request)).map(change => ({
      ...change,
      before: known.find(one => one.type === change.type),
    }));
    for (const { type, value, before } of changes) {
      const kind = CONSENT_PHONES[type];
      if (kind && value) tenDigits(value);
      if (value && value !== before?.value && !isReachedAt(ownerOf(call), value, kind ?? 'email')) {
        // Otherwise, a helper's own phone would still get texts about the member after they have stopped helping.
        checkIsOwn(call);
        throw refuse(400, 'Nobody has confirmed this number');
      }
    }
    for (const { before, ...change } of changes) Object.assign(before ?? {}, choicesIn(change));
    tellOfHelp(call, 'contactByHelper');
    return { responseCode: '0' };
  },
});

answer(contactOperations, {
  getOptIn: call => ({
    data: singly(accountFor(call).preferences).map(({ type, optIn }) => ({
      type: type === OPT_INS.SMS ? 'SMS' : type,
      optIn,
    })),
  }),
  getOptInUpdate: call => {
    checkMayChange(call);
    const { type, optInInd, phoneNumber } = call.request;
    if (phoneNumber) tenDigits(phoneNumber);
    const known = singly(accountFor(call).preferences);
    const consent = known.find(preference => preference.type === (OPT_INS[type] ?? type));
    if (consent) consent.optIn = String(optInInd) === 'true';
    if (consent && phoneNumber && isReachedAt(ownerOf(call), phoneNumber, 'mobile'))
      consent.value = phoneNumber;
    tellOfHelp(call, 'contactByHelper');
    return { responseCode: '0' };
  },
});
