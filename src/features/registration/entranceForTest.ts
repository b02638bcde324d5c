/*
 * Holds the steps that registration tests share: a clean sandbox, taps and typing by visible text,
 * and two complete pages. The page helpers first wait for their heading, so they can be called
 * right after the tap that leads there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { startPress } from '@/app/signedInForTest';
import { forgetAll } from '../../../sandbox/memory';
import { behaveWell } from '../../../sandbox/misbehaviour';

/** Meets the rules for new passwords. */
export const PASSWORD = 'Sunflower7';

export function startAfresh() {
  forgetAll();
  behaveWell();
}

export const tap = async (text: string) => startPress(await screen.findByText(text));

/** Fills in fields by their labels. */
export const write = async (fields: Record<string, string>) => {
  // Fields are filled one after another, each lookup waiting for the previous change to be
  // rendered.
  for (const [label, text] of Object.entries(fields))
    await fireEvent.changeText(await screen.findByLabelText(label), text);
};

/** Fills in the fourth step of a new account. */
export async function chooseCredentials(userId: string) {
  await screen.findByText('Choose what you’ll sign in with');
  await write({ 'User ID': userId, Password: PASSWORD, 'Type the password again': PASSWORD });
  await tap('Next');
}

/** Fills in the last step. */
export async function chooseQuestions() {
  await screen.findByText('For the day you forget your password');
  // The index picks the row and also the option in it, so the three rows get three different
  // questions: row 1 the first, row 2 the second.
  for (const [index, answer] of ['Momo', 'Linden', 'Baker'].entries()) {
    await startPress(screen.getByLabelText(`Question ${index + 1}, Choose a question`));
    await startPress(screen.getAllByRole('radio')[index]);
    // The cast only satisfies the compiler, for which an indexed element may be undefined.
    await fireEvent.changeText(screen.getAllByLabelText('Your answer')[index] as never, answer);
  }
  await tap('Create account');
}
