/*
 * Describes for `testWrites` how a member reaches each change in the account, and which texts tell
 * success from failure. An entry with `begin` walks through the real pages up to the last button
 * and returns that button's title without pressing it. An entry that is only a string gives the
 * reason why it has no steps here.
 */
import { act, screen } from '@testing-library/react-native';
import { press, pressText } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { writeAddress } from '@/features/profile/contactForTest';
import { myAccount } from '@/member/account';
import { pickFile } from '@/native/files/pickFile';
import { NavigationService } from '@/navigation/NavigationService';

// Jest moves this above the imports, so the pages get the mocked picker as well and no system
// dialog is needed.
jest.mock('@/native/files/pickFile', () => ({ pickFile: jest.fn() }));

/**
 * Goes straight to one page behind the menu; `key` selects which. Inside `act`, the updates from
 * navigating are done before the steps go on.
 */
const open = (key: string) =>
  act(() => NavigationService.navigate('myAccount', { screen: 'myAccountDetailPages', data: { key } }));
const pressLabel = async (label: string | RegExp) => press(await screen.findByLabelText(label));

const LIKE_PAPER = 'It is sent the same way: see uploadLegalDocumentInfo';
const CODE = 'Without its code nothing changes, and who gets none asks once more';
const BY_LAST_DIGIT = 'It leaves with the last digit, without a button: contactData.test.tsx tries it';
const LIKE_DISABILITY = 'The same editor sends it: see updateDisabilityInfo';
const LIKE_APPS = 'The same change sends it: see deleteThirdPartyApps';
const NOBODY = 'No page starts it';

// Keys are the names of the module's calls. A new entry needs either steps or a reason.
testWrites(myAccount, {
  updatePreferencesInfo: {
    member: 'ada',
    begin: async () => {
      await open('communicationPreference');
      await press(await screen.findByRole('checkbox', { name: /^Email to/ }));
      return 'Save and continue';
    },
    says: 'Your choices are saved',
    denies: 'weren’t saved',
  },
  deleteThirdPartyApps: {
    member: 'ada',
    begin: async () => {
      await open('dataSharing');
      // This is the label of the link in the list, with the app's name. The title returned next
      // belongs to the button on the confirmation page.
      await pressLabel('Stop sharing: Larkstep');
      return 'Stop sharing';
    },
    says: '1 app reads your data',
    denies: 'Nothing was changed',
  },
  uploadLegalDocumentInfo: {
    member: 'ada',
    begin: async () => {
      // Set before the page opens, so that the choice of a file is answered at once.
      jest.mocked(pickFile).mockResolvedValue({
        name: 'will.pdf',
        type: 'application/pdf',
        size: 3,
        isPhoto: false,
        address: 'file:///will.pdf',
        read: async () => 'AAAA',
      });
      await act(() => NavigationService.navigate('legalSettings'));
      await pressText('Add a document');
      await press(await screen.findByRole('combobox'));
      await press(screen.getByRole('radio', { name: 'Living will' }));
      await pressText('Choose a file');
      // Picking is asynchronous. Once the name is on the page the file has been taken over, and
      // only then does it make sense to press "Attach".
      await screen.findByText(/will\.pdf/);
      return 'Attach';
    },
    says: 'We have your document',
    denies: 'didn’t reach us',
  },
  getAddressUpdate: {
    member: 'ada',
    begin: async () => {
      await open('contactInformation');
      await pressText('Change address');
      await writeAddress();
      return 'Save address';
    },
    says: 'Your new address is saved',
    denies: 'wasn’t saved',
  },
  updateDisabilityInfo: {
    member: 'ada',
    begin: async () => {
      await open('demographicInformation');
      await pressLabel('Answer: Disability');
      // More than one question may offer "Yes", and a plain `getByRole` would throw on several
      // matches, so the first is taken.
      await press(screen.getAllByRole('radio', { name: 'Yes' })[0]);
      return 'Save';
    },
    says: 'Your answer is saved',
    denies: 'wasn’t saved',
  },
  inviteDependentsInfo: LIKE_PAPER,
  resendInviteDependentsInfo: LIKE_PAPER,
  updateOptIn: LIKE_APPS,
  getVerifyEmailAddressCode: BY_LAST_DIGIT,
  getVerifyEmailAddress: CODE,
  getResendVerifyEmailAddress: CODE,
  getVerifyMobileNumber: CODE,
  getVerifyMobileNumberCode: BY_LAST_DIGIT,
  getResendVerifyMobileNumber: CODE,
  getValidateAddress: 'It changes nothing: see getAddressUpdate for what does',
  addEmergencyContact: NOBODY,
  getEmergencyContactUpdate: NOBODY,
  getEmergencyContactDelete: LIKE_APPS,
  deleteLegalDocumentInfo: LIKE_APPS,
  getLegalSettingUpdate: NOBODY,
  getPaymentMethodUpdate: NOBODY,
  updateEthnicityRace: LIKE_DISABILITY,
  setUserLanguagePreference: LIKE_DISABILITY,
  getPhoto: LIKE_APPS,
  deletePhoto: LIKE_APPS,
});
