import { withScreen } from '@/module/withScreen';

export const routes = {
  chatView: withScreen(
    () => import('./ChatBotContainer'),
    () => import('./current/ChatBot'),
  ),
};
