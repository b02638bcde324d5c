/*
 * Tells members how to pay outside the app: by phone, by mail, through their bank, or in a store
 * with a barcode. The texts are fixed except for the payee, which comes from the brand of the open
 * plan. The barcode is built from the first plan that still has something to pay, and its reply
 * carries the page's words whether or not there is one.
 */
import { isOwed, leftToPay } from '../../../src/member/payments/whatToPay';
import { paymentOperations, type WaysToPay } from '../../../src/services/member/payments';
import type { Language } from '../../../src/services/member/session';
import { phones } from '../../../src/texts/phones';
import { answer } from '../../answering';
import { brandOf } from '../../members/brandOf';
import { languageOf, openPlan } from '../../members/openPlan';
import { barcode } from '../../payments/barcode';
import { plansFor, schedulesFor } from '../../payments/plans';
import { addresses } from '../../texts/addresses';
import type { Words } from '../../words';

/**
 * Builds the texts in both languages, and the caller picks one. Keys and order should stay the
 * same in both, so that a change of language doesn't change the page.
 */
const waysTo = (payee: string): Readonly<Record<Language, WaysToPay['ways']>> => ({
  en: [
    {
      key: 'phone',
      title: 'By phone',
      text: `Call us ${phones.memberServices.hours.en} Keep your member ID card and your card or account number at hand.`,
      phone: phones.memberServices.number,
    },
    {
      key: 'mail',
      title: 'By mail',
      text: `Send a check to ${payee}, ${addresses.payments.line}. Write your member ID on it.`,
    },
    {
      key: 'store',
      title: 'In a store',
      text: 'Show the barcode at the register and pay in cash. Your payment counts the next day.',
    },
    {
      key: 'bank',
      title: 'Through your bank',
      text: `Add ${payee} as a payee at your bank, with your member ID as the account.`,
    },
  ],
  es: [
    {
      key: 'phone',
      title: 'Por teléfono',
      text: `Llámenos ${phones.memberServices.hours.es} Tenga a mano su tarjeta de miembro y el número de su tarjeta o cuenta.`,
      phone: phones.memberServices.number,
    },
    {
      key: 'mail',
      title: 'Por correo postal',
      text: `Envíe un cheque a ${payee}, ${addresses.payments.line}, con su número de miembro.`,
    },
    {
      key: 'store',
      title: 'En una tienda',
      text: 'Muestre el código de barras en la caja y pague en efectivo. Su pago cuenta al día siguiente.',
    },
    {
      key: 'bank',
      title: 'Desde su banco',
      text: `Agregue a ${payee} en los pagos de su banco, con su número de miembro como cuenta.`,
    },
  ],
});

const RETAILERS: Words = {
  en: 'Harbor Market, Corner Goods and Calvera Pharmacy take this barcode.',
  es: 'Harbor Market, Corner Goods y Calvera Pharmacy aceptan este código.',
};

/**
 * Explains the limit named in detailsIn. The amount appears in both places as plain text, so they
 * must be changed together, and getPaymentBarcode doesn't compare the bill with it.
 */
const TWICE: Words = {
  en: 'Stores take no more than $500.00 at once. You can come twice.',
  es: 'Las tiendas reciben como máximo $500.00 cada vez. Puede ir dos veces.',
};

/**
 * Most texts here carry both languages in their own fields, and the app chooses. popoverText has a
 * single field, which is why the language is needed.
 */
const detailsIn = (language: Language): WaysToPay['details'] => [
  {
    icon: 'BillService',
    descrption_en: 'Show the barcode at the register, on your phone or on paper.',
    descrption_es: 'Muestre el código de barras en la caja, en su teléfono o impreso.',
  },
  {
    icon: 'Coin',
    descrption_en: 'Pay in cash, up to',
    descrption_es: 'Pague en efectivo, hasta',
    boldText: '$500.00',
    popover: true,
    popoverText: TWICE[language],
  },
  {
    descrption_en: 'Many stores near you take part.',
    descrption_es: 'Muchas tiendas cerca de usted participan.',
    link: {
      url: 'https://example.com/places-to-pay',
      name_en: 'Find a store',
      name_es: 'Buscar una tienda',
    },
  },
];

answer(paymentOperations, {
  getPayment: call => {
    const language = languageOf(call);
    // The contract is optional: a member without an open plan still gets the page, with whatever
    // payee brandOf gives for no contract.
    const ways = waysTo(brandOf(openPlan(call)?.contract))[language];
    return { data: { ways, details: detailsIn(language) } };
  },
  getPaymentBarcode: call => {
    // Prepared before the search for a plan, since both replies below include it.
    const barcodeContent = {
      paymentDetail: {
        link: { routerName: 'PaymentDetails', name_en: 'How it works', name_es: 'Cómo funciona' },
        retailers: { text: RETAILERS[languageOf(call)] },
      },
    };
    // There is only a barcode if the member has something to pay.
    const plan = plansFor(call).find(isOwed);
    // The reply then has no GetBarCodeTransactionResponse, which is how the app can tell that
    // there is nothing to show.
    if (!plan) return { data: { barcodeContent } };
    // Rounding is needed because 19.99 * 100 gives 1998.9999999999998. That becomes 1999 and then
    // "001999". Six digits hold amounts up to 9999.99; a larger one makes the text longer.
    // Scheduled payments are passed in as well, so leftToPay can take them into account.
    const cents = String(Math.round(leftToPay(plan, schedulesFor(call)) * 100)).padStart(6, '0');
    // Only the digits of the contract id go into the code, followed by the cents. An id like
    // "A12-34" with 45.50 to pay gives "1234004550".
    const picture = barcode(`${plan.contractId.replace(/\D/g, '')}${cents}`);
    return {
      data: {
        GetBarCodeTransactionResponse: { barcodeByteStream: picture.toString('base64') },
        barcodeContent,
      },
    };
  },
});
