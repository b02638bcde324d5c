import type { ComponentType } from 'react';
import type { TemplateName } from '@/services/chat/templates';
import type { ChatMessage } from '../conversation/messages';

export interface TemplateProps<Name extends TemplateName> {
  /** `metaInfo` has the template's data. The text above the template is already rendered. */
  message: ChatMessage<Name>;
  /** There are newer messages, so forms and choices are read-only. */
  hasNext: boolean;
}

export type Template<Name extends TemplateName> = () => Promise<{
  default: ComponentType<TemplateProps<Name>>;
}>;
