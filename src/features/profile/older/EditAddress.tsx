/*
 * Changes or adds an address on a page of its own. The permissions and the plan's flags decide
 * what the member gets: a form, a note that they may only look, or directions to where the address
 * is changed instead. The form's values live in `entry`, which `AddressForm` and `CopyBoxes`
 * share, so a ticked box changes the same values that are saved. After a save, the page shows an
 * alert and goes back.
 */
import { useSelector } from 'react-redux';
import { showAlert } from '@/components/feedback/showAlert';
import { NO_ADDRESS } from '@/components/form/person/AddressFields';
import { AppHeader } from '@/components/page/AppHeader';
import { PageState } from '@/components/page/PageState';
import { Screen } from '@/components/page/Screen';
import { AppText } from '@/components/text/AppText';
import { myAccount } from '@/member/account';
import { getPermissions } from '@/member/account/permissions';
import { useAccountRules } from '@/member/account/useAccountRules';
import { getMemberContractPlanName } from '@/member/plan/memberFlags';
import { useTexts } from '@/member/texts';
import { partState } from '@/module/listState';
import { useAnswer } from '@/module/useAnswer';
import { useModule } from '@/navigation/useModule';
import { sendEvent } from '@/services/analytics';
import type { MemberAddress } from '@/services/member/account';
import { AddressElsewhere } from '../address/AddressElsewhere';
import { AddressForm } from '../address/AddressForm';
import { type AddressPress, addressTypes, addressWay, typeOfChange } from '../address/addressRules';
import { useAddressForm } from '../address/useAddressForm';
import { asWritten, CopyBoxes } from './CopyBoxes';

interface EditAddressProps {
  /** The address to change, as stored by the plan. */
  selectedChildData?: MemberAddress;
  /** "Add Address" opens an empty form. */
  addressTypeValue?: string;
}

/**
 * Both the form and `AddressElsewhere` report their presses here, but only 'save' is logged.
 */
const tell = (press: AddressPress) => {
  if (press === 'save')
    sendEvent('my account scenario', 'edit address', 'user has successfully updated address');
};

/** Changes one of the member's addresses on a separate page. */
export default function EditAddress({ selectedChildData, addressTypeValue }: EditAddressProps) {
  const texts = useTexts('myAccount');
  const { pop } = useModule();
  useAccountRules();
  const { state, answer, retry } = useAnswer(
    myAccount,
    myAccount.calls.getMyAccount,
    {},
    { takesHeld: true },
  );
  const rules = useSelector(getPermissions);
  const flags = useSelector(getMemberContractPlanName);
  // A stored address goes through `asWritten`, so that missing lines reach the inputs as empty
  // strings and not as null.
  const entry = useAddressForm(selectedChildData ? asWritten(selectedChildData) : NO_ADDRESS);
  const known = selectedChildData && typeOfChange(selectedChildData);
  const way = addressWay({ rules, flags });
  // The list is copied because `sort` below works in place. For any way but 'form' it is empty, so
  // `first` is undefined and neither the description nor the form appears. If `known` is
  // 'billing', comparing it with 'mailingAddress' gives 0 - 1 = -1, which moves it to the front.
  // Without a known type, all comparisons give 0 and the order stays.
  const types = way === 'form' ? [...addressTypes({ rules, flags })] : [];
  // The address that the member wants to change is first.
  const [first, ...others] = types.sort((one, other) => Number(other === known) - Number(one === known));
  // These count as the page's data only once `rules` is there too, because the choice between the
  // form and the notes rests on the rules.
  const addresses = answer?.data?.addresses;
  return (
    <>
      <AppHeader text={addressTypeValue === 'Add Address' ? texts.headerAddAddress : texts.editAddress} />
      <Screen>
        <PageState state={partState(state, rules && addresses)} onRetry={retry}>
          {first ? <AppText>{texts.editAddressDesc}</AppText> : null}
          {way === 'nobody' ? <AppText>{texts.contactOnlyLook}</AppText> : null}
          {way === 'form' || way === 'nobody' ? null : <AddressElsewhere way={way} tell={tell} />}
          {first ? (
            <AddressForm
              entry={entry}
              types={[first, ...others]}
              tell={tell}
              trustsPost
              onSaved={() => {
                showAlert({ title: texts.updateAddressSuccess });
                pop();
              }}
              onCancel={() => pop()}
            >
              <CopyBoxes entry={entry} type={entry.type ?? first} addresses={addresses ?? []} />
            </AddressForm>
          ) : null}
        </PageState>
      </Screen>
    </>
  );
}
