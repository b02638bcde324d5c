import { Mark } from '@/components/text/Mark';
import { NamedIcon } from '@/components/text/NamedIcon';
import { statusCapitalize, statusColor } from './status';
import { useNameOf } from './useNameOf';

interface StatusMarkProps {
  status: string;
  /** The status in the back end's own words, where these say more. */
  word?: string;
  /** Before the status. */
  intro?: string;
}

/** How far a claim, an appeal or an authorization has come: its icon and its word in one colour. */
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
