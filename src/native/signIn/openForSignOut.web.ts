/** The provider ends its session and leads back to the app, which starts afresh: nothing of the last member is left. */
export async function openForSignOut(endpoint: string, query: Record<string, string>, returnsTo: string) {
  location.replace(`${endpoint}?${new URLSearchParams({ ...query, post_logout_redirect_uri: returnsTo })}`);
}
