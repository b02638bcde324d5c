/**
 * Both route names open the same container, imported when load is called.
 */
const load = () => import('./CareTeamContainer');

export const routes = { careTeam: load, caregiver: load };
