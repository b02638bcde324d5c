import type { DemoMember } from './members';

/** Where a member lives. The plan's network ends at the state line: Dina lives beyond it. */
export const homeOf = ({ userId }: DemoMember) => ({
  addressline1: '12 Harbor Street',
  city: 'Linden',
  ...(userId === 'dina' ? { state: 'NX', zipCode: '80410' } : { state: 'KX', zipCode: '90012' }),
  countyCode: '001',
  countyName: 'Linden',
});
