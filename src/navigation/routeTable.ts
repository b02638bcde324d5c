import type { ComponentProps, ComponentType } from 'react';

/** The app declares it beside its table: src/app/routes.ts. */
type Routes = AppTables['routes'];
export type RouteName = keyof Routes;

// biome-ignore lint/suspicious/noExplicitAny: a container may have any properties
type Container = ComponentType<any>;
type PropsOf<Load> = Load extends () => Promise<{ default: infer Screen extends Container }>
  ? ComponentProps<Screen>
  : never;

/** Any page can be told where its way back leads: `leavePage` knows the answers. */
type RouteParams<Name extends RouteName> = PropsOf<Routes[Name]> & { comingFrom?: string };

/** A route and its parameters. They may be left out where the page needs none. */
export type RouteArguments<Name extends RouteName> =
  Partial<RouteParams<Name>> extends RouteParams<Name>
    ? [name: Name, params?: RouteParams<Name>]
    : [name: Name, params: RouteParams<Name>];

/** The same as one of several pages that open together. */
export type RoutePage = {
  [Name in RouteName]: Partial<RouteParams<Name>> extends RouteParams<Name>
    ? { name: Name; params?: RouteParams<Name> }
    : { name: Name; params: RouteParams<Name> };
}[RouteName];

/** The name that a back end has for a page. One that the code spells out is none, and is checked by `navigate`. */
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
