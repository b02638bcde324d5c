import { Mark } from '@/components/text/Mark';
import { NamedIcon } from '@/components/text/NamedIcon';
import { statusCapitalize, statusColor } from './status';
import { useNameOf } from './useNameOf';

interface StatusMarkProps {
  status: string;
  /** The back end's own name for the status, if it is more specific. */
  word?: string;
  /** Before the status. */
  intro?: string;
}

/** The status of a claim, an appeal or an authorization, as an icon and a word in the same colour. */
export function StatusMark({ status, word = status, intro = '' }: StatusMarkProps) {
  const nameOf = useNameOf();
  const color = statusColor(status);
  const icon = statusCapitalize(status).replaceAll(' ', '');
  return (
    <Mark icon={<NamedIcon name={icon} size={16} color={color} />} color={color}>
      {`${intro} ${nameOf(word)}`.trim()}
    </Mark>
  );
}
