/*
 * Keeps a message's file list and its total size in step in the store.
 */
import type { UnknownAction } from 'redux';
import type { OlderAttachment } from '../../calls/older';
import { messages } from '../../state';

type Attachments = readonly OlderAttachment[];

/**
 * Decimal megabytes: 2,500,000 bytes give 2.5.
 */
export const megabytesOf = ({ filesize }: OlderAttachment) => filesize / 1_000_000;

export const withoutAttachment = (files: Attachments, removed: OlderAttachment): Attachments =>
  files.filter(({ attachmentId }) => attachmentId !== removed.attachmentId);

/** Attaches the files to the message that is being written. */
export function attach(dispatch: (action: UnknownAction) => unknown, files: Attachments) {
  // Each size is rounded before adding, so two files of 1,234,567 bytes make 2.46, not 2.47.
  const size = files.reduce((sum, file) => sum + Number(megabytesOf(file).toFixed(2)), 0);
  dispatch(messages.actions.updateAttachmentsList(files));
  dispatch(messages.actions.updateAttachmentsSize(size));
}
