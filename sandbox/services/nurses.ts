import { careManagementOperations } from '../../src/services/member/careManagement';
import { phoneOf } from '../account/books';
import { type Asking, answer } from '../answering';
import { workingDay } from '../members/days';
import { openPlan, ownerOf } from '../members/openPlan';

const hasNurse = (asking: Asking) => openPlan(asking)?.flags.medicare === true;

/** Nurses look after Medicare members. Their next call is a week away. */
answer(careManagementOperations, {
  getCareEligibility: call => ({ data: { isEligible: hasNurse(call) } }),
  getScheduledCalls: call => {
    const appointmentDate = workingDay(7);
    const phoneNumber = phoneOf(ownerOf(call));
    return {
      data: openPlan(call)?.flags.isDsnp
        ? [{ appointmentId: '1', appointmentDate, appointmentTime: '1:30 PM', phoneNumber }]
        : [],
    };
  },
});
