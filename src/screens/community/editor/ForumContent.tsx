import { memo } from 'react';
import { renderContent } from '../richText';
import { ForumEditor } from './ForumEditor';

const clear = { backgroundColor: 'transparent' };

interface ForumContentProps {
  /** As it is stored. */
  content: string;
  color?: string;
}

/** Stored content to read. Many of them stand below each other: each is drawn when it changes. */
export const ForumContent = memo(({ content, color }: ForumContentProps) => (
  <ForumEditor
    key={content}
    disabled
    initialContentHTML={renderContent(content)}
    editorStyle={color ? { ...clear, color } : clear}
  />
));
