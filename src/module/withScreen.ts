import { getRoute } from '@/services/platform';

type Load<Page> = () => Promise<Page>;

/**
 * A route's container only chooses the generation of its page. So the screen that most members will see loads
 * beside it, not after it: on a slow connection each step counts. The older platform's may be another one.
 */
export const withScreen =
  <Container>(
    container: Load<Container>,
    screen: Load<unknown>,
    olderScreen: Load<unknown> = screen,
  ): Load<Container> =>
  () => {
    const first = getRoute() === 'digital' ? screen : olderScreen;
    // The container requests it again, and reports if it doesn't load.
    first().catch(() => {});
    return container();
  };
