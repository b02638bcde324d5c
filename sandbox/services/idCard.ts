import { idCardOperations, type VirtualCard } from '../../src/services/member/idCard';
import { answer, type Call, refuse } from '../answering';
import { cardsOf } from '../members/idCards/cardsOf';
import { cardsPdf } from '../members/idCards/drawCard';
import { languageOf, openDelegation, openPlan } from '../members/openPlan';
import { walletPass } from './walletPass';

type Asking = Pick<Call, 'member' | 'memory'>;

function cardsFor(asking: Asking) {
  const plan = openPlan(asking);
  if (!plan) throw refuse(404, 'No plan');
  return cardsOf(plan, { firstName: asking.member.firstName, lastName: 'Sample' }, languageOf(asking));
}

/** What a visit costs, by kind of plan. Dental plans have other prices. */
function costsFor(asking: Asking): VirtualCard {
  const { contract, flags } = openPlan(asking) ?? {};
  if (contract?.planInclude === 'Dental') return {};
  if (flags?.medicare)
    return {
      pcpBenefit: '$0',
      virtualVisitBenefit: '$0',
      specialistBenefit: '$25',
      uccBenefit: '$40',
      healthDedInn: '$0',
      healthOopInn: '$3,400',
    };
  return {
    pcpBenefit: '$20',
    virtualVisitBenefit: '$10',
    virtualVisitSpecialist: '$30',
    specialistBenefit: '$45',
    uccBenefit: '$60',
    healthDedInn: '$1,500',
    healthOopInn: '$6,000',
    // Health maintenance plans pay nothing outside their network.
    ...(flags?.isHMO ? null : { healthDedOon: '$3,000', healthOopOon: '$12,000' }),
  };
}

const DAYS_BETWEEN_CARDS = 14;

answer(idCardOperations, {
  getInit: call => ({ rules: { idCardByMail: openDelegation(call)?.access ?? 'edit' } }),
  getIdCard: call => ({ data: cardsFor(call) }),
  getVirtualCard: call => ({ data: { ...costsFor(call), memberName: `${call.member.firstName} Sample` } }),
  getHMO: call => (openPlan(call)?.flags.isHMO ? { firstName: 'Lena', lastNameOrBusinessName: 'Ortiz' } : {}),
  downloadIDCards: call => ({
    data: { pdfBytes: cardsPdf(cardsFor(call), languageOf(call)).toString('base64') },
  }),
  getIdCardByMail: ({ request, memory }) => {
    if (!request.AddressLine1) throw refuse(400, 'No address');
    const isOnItsWay = memory.get('cardByMail', () => false);
    memory.set('cardByMail', true);
    return isOnItsWay
      ? { responseCode: -1, daysUntilNewRequest: DAYS_BETWEEN_CARDS, data: {} }
      : { responseCode: 0, data: {} };
  },
  createPass: ({ request }) => walletPass(request),
});
