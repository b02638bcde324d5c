import { byKind, law } from '../../../src/texts/law';
import type { PaymentHelpTexts } from '../../../src/texts/paymentHelp';
import { phones } from '../../../src/texts/phones';
import { company } from '../../members/brandOf';
import { addresses } from '../addresses';
import { paymentLinks } from '../links';

const locations = {
  header: 'Pagar en persona',
  description: 'Hay tiendas cerca de usted que reciben su prima en efectivo.',
  link: 'Buscar un lugar',
};
const otherWays = {
  header: 'Otras formas de pagar',
  description: 'Por teléfono, por correo postal o desde su banco.',
  link: 'Ver cómo',
};

const { days, months } = law.timeToPay;
const unpaid = (time: string) =>
  `Llámenos en cuanto lo sepa: ${phones.memberServices.number}. Para conservar su plan tiene que pagar todo lo que debe; una parte no basta. ${time}`;

export const paymentHelp: PaymentHelpTexts = {
  faqHeader: 'Preguntas sobre los pagos',
  accordionHeader1: '¿De qué otra forma puedo pagar mi prima?',
  accordionContent_1: `Por teléfono: llame al ${phones.memberServices.number}, ${phones.memberServices.hours.es}\nPor correo postal: envíe un cheque a ${company}, ${addresses.payments.line}, con su número de miembro.\nDesde su banco: agregue a ${company} en sus pagos, con su número de miembro como cuenta.\nEn persona: muchas tiendas reciben su prima en efectivo.`,
  accordionHeader8: '¿Puedo pagarle aquí a un médico o a un hospital?',
  accordionContent_8:
    'No, aquí paga su prima. A un médico o a un hospital páguele como dice su factura. Antes compárela con su reclamación: allí ve cuánto les debe y por qué. Si es mucho de una vez, pregunte si puede pagar en partes.',
  accordionHeader2: '¿Qué es el pago automático?',
  accordionContent_2:
    'Cobramos su prima de su tarjeta o cuenta el día en que vence, mes tras mes. Puede cambiar la tarjeta, omitir un pago o desactivarlo cuando quiera, en “Configuración de pagos”.',
  accordionHeader3: '¿Cuándo cuenta mi pago?',
  accordionContent_3:
    'Un pago en la aplicación cuenta el mismo día. El efectivo que paga en una tienda cuenta al día siguiente, y un cheque, cuando nos llega.',
  accordionHeader4: '¿Y si no puedo pagar a tiempo?',
  accordionContent_4: byKind(unpaid(`Por lo general tiene ${days} días desde la fecha de vencimiento.`), {
    advantage: unpaid(`Tiene por lo menos ${months.advantage} meses desde la fecha de vencimiento.`),
    supplement: unpaid(
      `Por lo general tiene ${days} días desde la fecha de vencimiento. Después, es posible que no le acepten en otro plan suplementario.`,
    ),
    employer: unpaid(
      `Por lo general tiene ${days} días desde la fecha de vencimiento. Si su empleador paga por usted, pregunte allí.`,
    ),
    marketplace: unpaid(
      `Con un crédito fiscal tiene ${months.withTaxCredit} meses desde la fecha de vencimiento, pero es posible que no paguemos la atención después del primero. Sin crédito, por lo general tiene ${days} días.`,
    ),
  }),
  accordionHeader5: 'Pagué dos veces. ¿Qué hago?',
  accordionContent_5: `Guardamos ese dinero para su próxima prima: entonces pagará menos. Si prefiere que se lo devolvamos, llámenos: ${phones.memberServices.number}.`,
  accordionHeader6: '¿Puede pagar otra persona por mí?',
  accordionContent_6:
    'Sí. Cualquiera puede pagar su prima por teléfono, por correo postal o en una tienda. Necesita su número de miembro.',
  accordionHeader7: '¿Es seguro escribir aquí mi tarjeta?',
  accordionContent_7:
    'Sí. El número de su tarjeta o cuenta va directo al procesador de pagos. Nosotros nunca lo vemos ni lo guardamos.',

  footer: [
    locations,
    {
      header: 'Ayuda con su factura',
      description: 'Respondemos a sus preguntas sobre la prima.',
      link: 'Llámenos',
    },
    otherWays,
  ],
  medicareFooter: [
    locations,
    {
      header: 'Ayuda con su factura de Medicare',
      description:
        'Respondemos a sus preguntas sobre la factura, también si la prima se descuenta del Seguro Social.',
      link: 'Llame al equipo de Medicare',
    },
    otherWays,
  ],
  ...paymentLinks,
  paymentLocationsLink: 'https://example.com/es/tiendas-para-pagar',
  pensionPremiumsLink: 'https://example.com/es/las-primas-y-el-seguro-social',
};
