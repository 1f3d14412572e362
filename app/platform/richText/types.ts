import type { ComponentType, Ref } from 'react';

export type RichTextHandle = {
  /** Replaces the whole text. */
  setContent(html: string): void;
  /** Where the caret is or last was, or else at the end. */
  insert(html: string): void;
  blur(): void;
};

export type RichTextEditorProps = {
  ref?: Ref<RichTextHandle>;
  accessibilityLabel: string;
  /** HTML without scripts. */
  initialContent: string;
  /** Hears what is edited, as HTML; not what `setContent` brings. */
  onChange(html: string): void;
  onFocusChange(hasFocus: boolean): void;
  /** Runs once in the document that is edited, which knows the element that holds the content as `editor`. */
  script: string;
  height: number;
  backgroundColor: string;
  color: string;
  /** More CSS declarations for the content. */
  contentStyle?: string;
};

export type RichText = {
  /** An editable text with images in it. What is pasted arrives as plain text. */
  Editor: ComponentType<RichTextEditorProps>;
};
