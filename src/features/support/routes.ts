import { coming } from '@/module/coming';
import type { LinkedLayout } from '@/module/FeatureHost';

export const routes = { SupportScreen: coming<LinkedLayout>() };
