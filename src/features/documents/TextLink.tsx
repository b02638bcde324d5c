import type { ComponentProps } from 'react';
import { AppButton } from '@/components/buttons/AppButton';

/** A link in its own line, where the text above it starts. */
export const TextLink = (link: Omit<ComponentProps<typeof AppButton>, 'kind'>) => (
  <AppButton kind="smallLink" startsLeft style={{ alignSelf: 'flex-start' }} {...link} />
);
