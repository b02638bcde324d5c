import type { ComponentProps } from 'react';
import { AppButton } from '@/components/buttons/AppButton';

interface TextLinkProps extends Omit<ComponentProps<typeof AppButton>, 'kind' | 'style'> {
  /** The link is the last in its card, so the extra height of its touch area must not add space below. */
  endsCard?: boolean;
}

/** A link on its own line, aligned with the text above. */
export const TextLink = ({ endsCard, ...link }: TextLinkProps) => (
  <AppButton
    kind="smallLink"
    startsLeft
    style={{ alignSelf: 'flex-start', marginBottom: endsCard ? -12 : 0 }}
    {...link}
  />
);
