export const routes = { chatView: () => import('./ChatBotContainer') };
