import type { ComponentProps, ComponentType } from 'react';

/** The app declares this type beside its table, in src/app/routes.ts. */
type Routes = AppTables['routes'];
export type RouteName = keyof Routes;

// biome-ignore lint/suspicious/noExplicitAny: a container may have any properties
type Container = ComponentType<any>;
type PropsOf<Load> = Load extends () => Promise<{ default: infer Screen extends Container }>
  ? ComponentProps<Screen>
  : never;

/** Any page may be told where its way back leads: `leavePage` knows the possible values. */
type RouteParams<Name extends RouteName> = PropsOf<Routes[Name]> & { comingFrom?: string };

/** A route and its parameters, which are optional if the page needs none. */
export type RouteArguments<Name extends RouteName> =
  Partial<RouteParams<Name>> extends RouteParams<Name>
    ? [name: Name, params?: RouteParams<Name>]
    : [name: Name, params: RouteParams<Name>];

/** The same, for one of several pages that are opened together. */
export type RoutePage = {
  [Name in RouteName]: Partial<RouteParams<Name>> extends RouteParams<Name>
    ? { name: Name; params?: RouteParams<Name> }
    : { name: Name; params: RouteParams<Name> };
}[RouteName];

/** A page name from a back end. Names written in the code are rejected here: `navigate` checks them. */
export type LinkedName<Name extends string> = string extends Name ? Name : never;

interface RouteTable {
  signedOut: object;
  signedIn: object;
}

let table: RouteTable = { signedOut: {}, signedIn: {} };

export const getRoutes = () => table;
export const setRoutes = (routes: RouteTable) => {
  table = routes;
};
