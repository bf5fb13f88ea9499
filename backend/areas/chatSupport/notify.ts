import type { World } from '../../world.ts';
import { tell } from '../inbox.ts';
import { findMessage, type Message, topicOf } from './book.ts';
import { nameOf } from './names.ts';
import { isViewing } from './records.ts';

/** The pieces of a text with mentions; a plain text has none. */
function piecesOf(content: string): (string | { id?: unknown; text?: unknown })[] {
  if (!content.startsWith('[')) return [];
  try {
    const pieces = JSON.parse(content);
    return Array.isArray(pieces) ? pieces.filter(Boolean) : [];
  } catch {
    return [];
  }
}

/** Of a message, so much stands in the inbox of whoever it is for. */
const longest = 200;

/** Rings the bell of whoever is written to, unless they are looking at the conversation. */
export function notify(world: World, message: Message) {
  const { id, topicID, senderID, content, parentID } = message;
  const topic = topicOf(world, topicID);
  const pieces = piecesOf(content);
  const mentioned = pieces.map((piece) => (typeof piece === 'string' ? undefined : Number(piece.id)));
  const asked = parentID ? findMessage(world, parentID, topicID)?.senderID : undefined;
  const meant = new Set(topic?.ownerID === undefined ? [...mentioned, asked] : [topic.ownerID]);
  const words =
    pieces.map((piece) => (typeof piece === 'string' ? piece : String(piece.text ?? ''))).join('') || content;
  const line = words.replaceAll(/\s+/g, ' ');
  const text = line.length > longest ? `${line.slice(0, longest)}…` : line;
  for (const ID of meant) {
    if (!ID || ID === senderID || !world.customer(ID) || isViewing(world, ID, topicID)) continue;
    tell(world, ID, {
      about: 'chat',
      title: nameOf(world, world.customer(senderID)),
      text: text || 'Sent a picture.',
      link: `tarvelle://chat-support?topic_id=${topicID}&chat_id=${id}`,
    });
  }
}
