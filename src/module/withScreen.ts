import { getRoute } from '@/services/platform';

type Load<Page> = () => Promise<Page>;

/**
 * A route's container only chooses the generation of its page. The screen that most members then see comes beside it, not
 * after it: on a slow line each step counts. Members of the older platform may have another one.
 */
export const withScreen =
  <Container>(
    container: Load<Container>,
    screen: Load<unknown>,
    olderScreen: Load<unknown> = screen,
  ): Load<Container> =>
  () => {
    const first = getRoute() === 'digital' ? screen : olderScreen;
    // The container asks for it again, and says so where it doesn't come.
    first().catch(() => {});
    return container();
  };
