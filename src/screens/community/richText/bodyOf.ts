import { nodesOf } from './deserialize';
import { readContent } from './nodes';
import { renderContent, serializePlainText } from './serialize';

/** What is stored of a written text. What nobody has changed stays as it was, to the letter. */
export function bodyOf(html: string, stored?: string): { content: string; raw_content: string } {
  const held = stored && html === renderContent(stored) ? readContent(stored) : undefined;
  const nodes = held ?? nodesOf(html);
  return { content: held && stored ? stored : JSON.stringify(nodes), raw_content: serializePlainText(nodes) };
}
