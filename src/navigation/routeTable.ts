import type { ComponentProps, ComponentType } from 'react';
import type { SIGNED_IN, SIGNED_OUT } from '@/app/routes';

// Pages open each other by name, so the table of all pages stands above them. Below them only its type is known.

type Routes = typeof SIGNED_OUT & typeof SIGNED_IN;
export type RouteName = keyof Routes;

// biome-ignore lint/suspicious/noExplicitAny: a container may have any properties
type Container = ComponentType<any>;
type PropsOf<Load> = Load extends () => Promise<{ default: infer Screen extends Container }>
  ? ComponentProps<Screen>
  : never;

export type RouteParams<Name extends RouteName> = PropsOf<Routes[Name]>;

interface RouteTable {
  signedOut: object;
  signedIn: object;
}

let table: RouteTable = { signedOut: {}, signedIn: {} };

export const getRoutes = () => table;
export const setRoutes = (routes: RouteTable) => {
  table = routes;
};
