import { DrawerActions } from '@react-navigation/native';
import { createContext } from 'react';
import { NavigationService } from './NavigationService';

/** Opens the side menu. Null where there is none. */
export const SideMenuContext = createContext<(() => void) | null>(null);

export const openSideMenu = () => NavigationService.dispatch(DrawerActions.openDrawer());
