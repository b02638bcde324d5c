/** @jest-environment node */
import { members } from '../members/members';
import { changeFlags } from '../members/openPlan';
import { memoryOf } from '../memory';
import { letterBoxOf } from './letterBox';

test('a member reads the practice letters in the language that they have chosen last', () => {
  const [member] = members;
  if (!member) throw new Error('Nobody is there');
  const ada = { member, memory: memoryOf(member) };
  const read = () => {
    const { conversations, drafts } = letterBoxOf(ada);
    return [conversations[0]?.subject, conversations[0]?.letters[2]?.files[0]?.fileName, drafts[0]?.subject];
  };
  expect(read()).toEqual(['Why was my MRI not paid?', 'Letter from my doctor.pdf', 'Glasses for Ben']);
  changeFlags(ada.memory, { isEnglish: false });
  expect(read()).toEqual(['No pagaron mi resonancia', 'Carta de mi médica.pdf', 'Lentes para Ben']);
});
