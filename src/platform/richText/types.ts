import type { ComponentType } from 'react';

/** What can be done with the selected text, or with the line in which the cursor stands. */
export type TextFormat =
  'heading1' | 'heading3' | 'bold' | 'italic' | 'underline' | 'strike' | 'bulletList' | 'orderedList';

/** Something that the editor shall do. A phone hands it into a web view: plain data only. */
export type EditorOrder = { id: number } & (
  | { do: 'format'; format: TextFormat }
  | { do: 'image'; address: string; style: string }
  | { do: 'link'; text: string; address: string }
  | { do: 'html'; markup: string }
  | { do: 'content'; markup: string }
);

/** From the top of the text. */
export interface CursorPlace {
  top: number;
  bottom: number;
}

export interface RichTextEditorProps {
  /** HTML that is there from the start; a later one changes nothing. */
  initial: string;
  orders: EditorOrder[];
  /** What a screen reader calls the field, and what is shown in it. */
  label: string;
  names: { picture: string; video: string };
  placeholder: string;
  color: string;
  backgroundColor: string;
  placeholderColor: string;
  minHeight: number;
  autoFocus: boolean;
  /** Only what lies below this address is shown as a frame. */
  frames: string;
  /** Only what lies below one of these addresses is shown as a picture: readers see no others either. */
  pictures: string[];
  /** Once, and again whenever a phone had to start it anew: then it holds what it held at the start. */
  onReady: () => void;
  /** An order has been carried out. */
  onDone: (id: number) => void;
  /** The whole HTML. */
  onChange: (html: string) => void;
  /** The formats at the cursor. */
  onFormats: (formats: TextFormat[]) => void;
  onHeight: (height: number) => void;
  /** Where the cursor stands now; without it somebody writes elsewhere. */
  onCursor: (place?: CursorPlace) => void;
}

export type RichTextEditor = ComponentType<RichTextEditorProps>;
