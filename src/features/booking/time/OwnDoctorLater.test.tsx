/*
 * Draws the banner with a provider and a care team that give different dates for the same doctor.
 */
import { screen } from '@testing-library/react-native';
import { draw } from '@/components/drawForTest';
import { bookedProvider } from '../provider';
import { OwnDoctorLater } from './OwnDoctorLater';

test('a visit before a doctor becomes the member’s own says so, also where a search has found the doctor', async () => {
  const found = { providerKey: 'P1', displayName: 'Dr. Ferrer', isUpcomingPCP: true };
  // The visit on 2025-03-28 is later than the provider's own date in 2021, which alone would give
  // no banner. It is earlier than this one, so the banner proves that the care team's date wins.
  const primaryCarePhysician = [{ ...found, effectiveDate: '2025-04-01' }];
  const careTeam = { pcpFrom: '[name] from [date]' };
  await draw(
    <OwnDoctorLater
      provider={bookedProvider({ ...found, effectiveDate: '2021-01-01' })}
      times={[{ ta: '2025-03-28T09:00:00' }]}
    />,
    {
      myCareTeam: { careTeamSuccess: { data: { primaryCarePhysician } } },
      settings: { contentSuccess: { texts: { careTeam } } },
    },
  );
  expect(screen.getByText(/^Dr\. Ferrer from April 1/)).toBeOnTheScreen();
});
