import { sideMenuOperations } from '../member/sideMenu';
import { olderSessionOperations } from '../older/session';
import { byRoute } from '../platform';

export const getSideMenu = byRoute({
  digital: sideMenuOperations.getSideMenu,
  legacy: olderSessionOperations.getSideMenu,
  U65: olderSessionOperations.getSideMenu,
});
