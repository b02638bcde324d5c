/*
 * Tells testWrites how the writes of the messages slice are covered. sendMessage has a full
 * scenario: begin writes a letter up to its last button, and two texts give what the member reads
 * on success and on refusal. The other writes have a sentence on why or where they are covered
 * instead.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { press } from '@/app/signedInForTest';
import { testWrites } from '@/app/writesForTest';
import { NavigationService } from '@/navigation/NavigationService';
import { claimsOf } from '../../../sandbox/members/claims/claimsOf';
import { messages } from './state';

const AS_A_LETTER = 'goes the way of sendMessage, with the same hook and the same words';
const WITH_ITS_LETTER = 'is kept or sent with its letter, which tells how that ended';

testWrites(messages, {
  sendMessage: {
    member: 'ada',
    begin: async () => {
      const matter = {
        topicKey: 'Claim Status',
        claimNumber: claimsOf('C1001', 'en')[0]?.record.id,
        person: 'Ben Sample',
      };
      await act(() => NavigationService.navigate('messageCenter', { screen: 'composeMail', ...matter }));
      // The topic passed in the navigation must already be chosen here.
      await screen.findByLabelText('What is it about?, Claim Status');
      await press(await screen.findByText('Write your message'));
      await fireEvent.changeText(await screen.findByLabelText('Subject'), 'My bill');
      await fireEvent.changeText(screen.getByLabelText('Your message'), 'Do I owe this?');
      await press(screen.getByText('Check your message'));
      await screen.findByText('Send');
      // The letter isn't sent yet: testWrites gets the text of the button that does it.
      return 'Send';
    },
    says: 'We have your message',
    denies: 'Your message was not sent',
  },
  postReplyConversation: AS_A_LETTER,
  replyMessage: AS_A_LETTER,
  postSaveDraftMessage: WITH_ITS_LETTER,
  putUpdateDraftMessage: WITH_ITS_LETTER,
  addAttachment: WITH_ITS_LETTER,
  putArchiveConversation: 'stays in its folder until it is done: letterBox.test.ts',
  deleteMessage: 'is looked up in its folder afterwards: older/olderMessages.test.tsx',
});
