/*
 * Turns the editors' content tree into the heading, points and overview of the assessment, finding
 * each section by its class.
 */
import type { ContentItem, ContentNode } from '@/services/member/content';

/**
 * A node's own text wins over its children's. Nodes with neither give an empty string.
 */
const textIn = ({ text, child = [] }: ContentNode): string => text ?? child.map(textIn).join('');

/** Reads the editors' invitation to the assessment. */
export function readAssessment(items: readonly ContentItem[]) {
  const sections = items.flatMap(({ body }) => body?.child ?? []);
  // A missing section gives an empty list, not an error.
  const piecesOf = (role: string) => sections.find(({ attr }) => attr?.class === role)?.child ?? [];
  return {
    heading: piecesOf('header').map(textIn).join(''),
    points: piecesOf('content1').map(textIn).filter(Boolean),
    overview: piecesOf('content2').map(piece => ({ text: textIn(piece), isBold: piece.tag === 'b' })),
  };
}
