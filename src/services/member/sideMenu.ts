import { eachSent } from '../fields';
import { type Operation, operationsOf } from '../operation';
import type { Envelope } from '../response';

const { post } = operationsOf('member');

export interface SideMenuRequest {
  segmentName: 'delegate' | 'nuv' | 'digital';
}

export interface SideMenuEntry {
  id: string;
  name?: string;
  /** A navigation key, or the address of an outside link. */
  screen?: string;
  type?: 'externalLink' | string;
  disclaimer?: boolean;
  icon?: string;
  toggle?: { activeIcon: string; inactiveIcon: string };
  subMenus?: SideMenuEntry[];
  chevron?: boolean;
  active?: boolean;
  color?: string;
}

export interface SideMenuSection {
  id: string;
  name?: string;
  screen?: string;
  icon?: string;
  color?: string;
  subMenus?: SideMenuEntry[];
}

export type SideMenu = Envelope<SideMenuSection[]>;

export const sideMenuOperations = {
  getSideMenu: post<SideMenuRequest, SideMenu>('/dashboard/sideMenu?{tx}', eachSent('segmentName')),
} satisfies Record<string, Operation>;
