import type { ComponentProps } from 'react';
import { AppButton } from '@/components/buttons/AppButton';

interface TextLinkProps extends Omit<ComponentProps<typeof AppButton>, 'kind' | 'style'> {
  /** The last of its card, which ends below the words: links are higher than these. */
  endsCard?: boolean;
}

/** A link in its own line, where the text above it starts. */
export const TextLink = ({ endsCard, ...link }: TextLinkProps) => (
  <AppButton
    kind="smallLink"
    startsLeft
    style={{ alignSelf: 'flex-start', marginBottom: endsCard ? -12 : 0 }}
    {...link}
  />
);
