import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { Bubbles } from '@/components/buttons/Bubbles';
import { Boundary } from '@/components/text/Boundary';
import { later } from '@/components/text/later';
import type { ChatMessage } from '../conversation/messages';
import { getNewestKey } from '../selectors';
import { NotYet } from '../templates/NotYet';
import type { TemplateProps } from '../templates/Template';
import { templates } from '../templates/templates';

type Drawn = ComponentType<TemplateProps<never>>;

// Without a connection, the template's code can't load, and only the message's text is shown.
const components = Object.fromEntries(
  Object.entries(templates).map(([name, load]) => [
    name,
    later(load as () => Promise<{ default: Drawn }>, () => <Bubbles />, NotYet),
  ]),
);

/** The template below the assistant's text. An error in it only affects this message. */
export function TemplateView({ message }: { message: ChatMessage }) {
  const hasNext = useSelector((root: object) => getNewestKey(root) !== message.key);
  const name = message.templateType ?? '';
  const Shown = Object.hasOwn(components, name) ? components[name] : undefined;
  if (!Shown) return <NotYet />;
  return (
    <Boundary where={`chat template ${name}`} fallback={() => <NotYet />}>
      <Shown message={message as never} hasNext={hasNext} />
    </Boundary>
  );
}
