/** @jest-environment node */
import { members } from '../members/members';
import { changeFlags } from '../members/openPlan';
import { memoryOf } from '../memory';
import { letterBoxOf } from './letterBox';

// The first read creates the box and the second finds the same one. So this shows that letters
// already kept change their language too, because their getters ask the reader, which letterBoxOf
// updates on each call.
test('a member reads the practice letters in the language that they have chosen last', () => {
  const [member] = members;
  if (!member) throw new Error('Nobody is there');
  const ada = { member, memory: memoryOf(member) };
  const read = () => {
    const [first] = letterBoxOf(ada).conversations;
    return [first?.subject, first?.letters[2]?.files[0]?.fileName];
  };
  expect(read()).toEqual(['Why was my MRI not paid?', 'Letter from my doctor.pdf']);
  changeFlags(ada.memory, { isEnglish: false });
  expect(read()).toEqual(['No pagaron mi resonancia', 'Carta de mi médica.pdf']);
});
