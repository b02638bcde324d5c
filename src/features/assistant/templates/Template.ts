import type { ComponentType } from 'react';
import type { TemplateName } from '@/services/chat/templates';
import type { ChatMessage } from '../conversation/messages';

export interface TemplateProps<Name extends TemplateName> {
  /** `metaInfo` holds the template's data. The words above it are drawn already. */
  message: ChatMessage<Name>;
  /** The conversation has gone on: forms and choices are there to be read only. */
  hasNext: boolean;
}

export type Template<Name extends TemplateName> = () => Promise<{
  default: ComponentType<TemplateProps<Name>>;
}>;
