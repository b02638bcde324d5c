import { act, fireEvent, screen } from '@testing-library/react-native';
import { shown, signIn } from '@/app/signedInForTest';
import { NavigationService } from '@/navigation/NavigationService';

/** Signs a member in and opens the conversation, where the assistant greets them. */
export async function openChat(member = 'ada') {
  const app = await signIn(member);
  await act(() => NavigationService.navigate('chatView'));
  await shown(/what can I do for you/);
  return app;
}

/** Types a question and sends it. */
export async function say(text: string) {
  const field = screen.getByLabelText('Ask a question');
  await fireEvent.changeText(field, text);
  return fireEvent(field, 'submitEditing');
}

export async function ask(question: string, member?: string) {
  const app = await openChat(member);
  await say(question);
  return app;
}
