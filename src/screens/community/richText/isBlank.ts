import { nodesOf } from './deserialize';
import { childrenOf, type RichTextElement } from './nodes';
import { serializePlainText } from './serialize';

const shows = (node: unknown): boolean =>
  ['image', 'video'].includes(String((node as RichTextElement | null)?.type)) || childrenOf(node).some(shows);

/** An emptied editor still holds an empty paragraph: only a text, a picture or a video is something to post. */
export function isBlank(html: string): boolean {
  const nodes = nodesOf(html);
  return serializePlainText(nodes).trim() === '' && !nodes.some(shows);
}
