import { accountOperations } from '../../../src/services/member/account';
import { contactOperations } from '../../../src/services/member/contactData';
import { accountFor } from '../../account/books';
import { familyFor } from '../../account/family';
import { checkIsOwn, checkMayChange } from '../../account/rights';
import { answer, refuse } from '../../answering';
import { circleOf } from '../../care/team/careTeams';
import { ownerOf } from '../../members/openPlan';

answer(accountOperations, {
  // Families live together, but the contact details are only the member's own.
  getDependentAccount: call => {
    const { personNo } = call.request;
    if (!familyFor(call).some(person => person.personNo === String(personNo))) throw refuse(404);
    return { data: { addresses: accountFor(call).addresses, contacts: [] } };
  },
  getPhoto: async call => {
    checkMayChange(call);
    const photo = call.request.profile as Blob;
    call.memory.set('photo', Buffer.from(await photo.arrayBuffer()).toString('base64'));
    return { responseCode: '0' };
  },
  deletePhoto: call => {
    checkMayChange(call);
    call.memory.set('photo', '');
    return { responseCode: '0' };
  },
});

answer(contactOperations, {
  // They stay a helper, but aren't called in an emergency any more.
  getEmergencyContactDelete: call => {
    checkIsOwn(call);
    const circle = circleOf(ownerOf(call));
    const friend = circle.friends.find(({ id }) => id === call.request.relatedPartyId);
    if (!friend) throw refuse(404, 'No such contact');
    circle.friends = circle.friends.map(other =>
      other === friend ? { ...friend, emergencyContact: 'N' } : other,
    );
    return { responseCode: '0' };
  },
});
