/*
 * Lists the member's addresses and their email, mobile and home numbers as cards with an action.
 * Both components make the same account request through one small hook, and show PageState in
 * place of the list until the state is "shown". Rights are looked up by the type of each entry and
 * passed to the function from useDetailPage, together with the function that opens the right
 * editor. The hooks all come before the early returns, because React needs them in the same order
 * on every render.
 */
import { useSelector } from 'react-redux';
import { PageState } from '@/components/page/PageState';
import { AppText } from '@/components/text/AppText';
import { StateMark } from '@/components/text/StateMark';
import { myAccount } from '@/member/account';
import { writeContact } from '@/member/account/contacts';
import { getPermissions } from '@/member/account/permissions';
import { addressLines } from '@/member/addressLines';
import { useTexts } from '@/member/texts';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { textByKey } from '@/texts/textByKey';
import type { layouts } from '../screens';
import { ItemCard } from './ItemCard';
import { useDetailPage } from './useDetailPage';

const HELD = { takesHeld: true };
const useAccount = () => useAnswer(myAccount, myAccount.calls.getMyAccount, {}, HELD);

export function Addresses() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAccount();
  const rights = useSelector(getPermissions)?.addresses;
  const change = useDetailPage();
  const { navigate } = useModule<typeof layouts.frog>();
  const { addresses = [] } = answer?.data ?? {};
  if (state !== 'shown') return <PageState state={state} onRetry={retry} />;
  if (!addresses.length) return <AppText>{texts.notAnswered}</AppText>;
  return addresses.map(address => {
    const { type = '' } = address;
    // The type is plain text from the data, so Reflect.get is used to look it up without a typed
    // key. A type that the permissions don't know, or permissions that are not there yet, give
    // undefined.
    const right = Reflect.get(rights ?? {}, type);
    const edit = () =>
      navigate('editAddress', { selectedChildData: address, addressTypeValue: 'Edit Address' });
    // The edit page of this module is offered just for a right of "edit" on an address that isn't
    // the permanent one. In other cases, open is undefined and useDetailPage's function gets the
    // right alone to decide with.
    const isEditedHere = right === 'edit' && type !== 'permanentAddress';
    return (
      <ItemCard
        key={`${type} ${addressLines(address)}`}
        title={textByKey(texts, type)}
        lines={(addressLines(address) || texts.noneYet).split('\n')}
        action={change('address', right, { open: isEditedHere ? edit : undefined })}
      />
    );
  });
}

const KINDS = ['email', 'mobile', 'home'] as const;

export function Contacts() {
  const texts = useTexts('myAccount');
  const { state, answer, retry } = useAccount();
  const rights = useSelector(getPermissions)?.contacts;
  const change = useDetailPage();
  const { navigate } = useModule<typeof layouts.frog>();
  if (state !== 'shown') return <PageState state={state} onRetry={retry} />;
  // Includes contacts that are still missing, because members can only add them here.
  return KINDS.map(type => {
    // A contact that the plan doesn't have is replaced by an object with only its type, so the
    // next page still knows which kind is being added.
    const contact = answer?.data?.contacts?.find(known => known.type === type) ?? { type };
    const { value = '', verified } = contact;
    const right = rights?.[type];
    // A confirmed contact, or one without a value, gives isChanging as true, since there is a new
    // value to enter. A value that is still unconfirmed gives a falsy isChanging, so the page can
    // tell that case apart.
    const open = () =>
      navigate('emailAndMobileVerification', { selectedChildData: contact, isChanging: verified || !value });
    const action = change('contact', right, { open });
    // Without a right for this type, the whole card is left out. Addresses differ: they stay
    // visible even if they can't be changed.
    return right ? (
      <ItemCard
        key={type}
        title={texts[type]}
        lines={[writeContact(contact) || texts.noneYet]}
        mark={
          // Landlines can't receive codes, so they are never confirmed.
          value && type !== 'home' ? (
            <StateMark is={verified ? 'good' : 'waiting'}>
              {verified ? texts.confirmed : texts.notConfirmed}
            </StateMark>
          ) : null
        }
        action={action && { ...action, title: value ? action.title : texts.add }}
      />
    ) : null;
  });
}
