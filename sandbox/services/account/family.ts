import { accountOperations, type DependentInvitation } from '../../../src/services/member/account';
import type { Language } from '../../../src/services/member/session';
import { oneAddress } from '../../account/books';
import { dependentsFor, groupsFor } from '../../account/dependents';
import { outsideApps, stopApp } from '../../account/outsideApps';
import { checkMayChange, checkMayInvite } from '../../account/rights';
import { type Asking, answer, refuse } from '../../answering';
import { languageOf, ownerOf } from '../../members/openPlan';
import { sendTo } from '../../post/post';

const WORDS: Readonly<Record<Language, { title: string; text: string }>> = {
  en: {
    title: 'Your own account',
    text: 'Open the app and choose “Create an account” to see your health plan there.',
  },
  es: {
    title: 'Su propia cuenta',
    text: 'Abra la aplicación y elija “Crear una cuenta” para ver ahí su plan de salud.',
  },
};

function invite(asking: Asking, { userPartyId, userEmail }: DependentInvitation) {
  checkMayInvite(asking);
  const person = dependentsFor(asking).find(({ relPartyId }) => relPartyId === userPartyId);
  if (!person || person.isUnder18) throw refuse(400, 'Nobody to invite');
  // Whoever has an account has given an address of their own. Another one could be anybody's.
  if (!person.isRegistered) person.emailAddress = oneAddress(userEmail);
  const to = person.emailAddress ?? '';
  // The sandbox lists this email with those of the plan's owner.
  sendTo(ownerOf(asking), { way: 'email', to, ...WORDS[languageOf(asking)] });
  return { responseCode: '0' };
}

answer(accountOperations, {
  getDependentsInfo: call => ({ data: groupsFor(call) }),
  inviteDependentsInfo: call => invite(call, call.request),
  resendInviteDependentsInfo: call => invite(call, call.request),
  getThirdPartyAppsInfo: call => ({ data: { apps: outsideApps(call), isMemberHasPersonalRep: false } }),
  deleteThirdPartyApps: call => {
    checkMayChange(call);
    if (!stopApp(call, call.request.id)) throw refuse(404, 'No such app');
    return { responseCode: '0' };
  },
});
