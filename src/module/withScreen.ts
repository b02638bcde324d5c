type Load<Page> = () => Promise<Page>;

/**
 * A route's container only chooses the generation of its page. The screen that most members then see comes beside it, not
 * after it: on a slow line each step counts.
 */
export const withScreen =
  <Container>(container: Load<Container>, screen: Load<unknown>): Load<Container> =>
  () => {
    // The container asks for it again, and says so where it doesn't come.
    screen().catch(() => {});
    return container();
  };
