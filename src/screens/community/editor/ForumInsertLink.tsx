/*
 * Asks for an address and the words to show for it, and hands both on trimmed. The parent opens
 * the box through `modalRef`, which passes on the box's own handle. Submitting empties the form,
 * closes the box and then calls `onSubmit`.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { OutlinedTextField } from '../../../components';
import { Field, Form, type FormName, resetForm } from '../../../store';
import { Validators } from '../../../utils';
import { ForumInsertForm, type ForumInsertFormHandle, InsertButtons } from './ForumInsertForm';

interface LinkValues {
  link: string;
  title: string;
}
/**
 * The form, its fields, the reset and the insert button find each other by this name.
 */
const form: FormName<LinkValues> = 'INSERT_LINK';

interface ForumInsertLinkProps {
  modalRef: Ref<ForumInsertFormHandle>;
  onSubmit: (text: string, address: string) => void;
}

/** Asks for a link. What was typed stays for the next time when it isn't inserted. */
export function ForumInsertLink({ modalRef, onSubmit }: ForumInsertLinkProps) {
  const box = useRef<ForumInsertFormHandle>(null);
  // A child's handle is set before its parent's, so `box.current` is already filled here; the cast
  // relies on that.
  useImperativeHandle(modalRef, () => box.current as ForumInsertFormHandle);
  // A field never touched can be missing from the values, and the defaults let `trim` work even
  // then. The words go first to `onSubmit`, the address second.
  const insert = ({ title = '', link = '' }: Partial<LinkValues>) => {
    resetForm(form, {});
    box.current?.close();
    onSubmit(title.trim(), link.trim());
  };
  return (
    <Form name={form} onSubmit={insert}>
      <ForumInsertForm ref={box} label="community.insert_link">
        <Field
          form={form}
          name="link"
          component={OutlinedTextField}
          theme="dark"
          label="community.url"
          validate={Validators.required}
          inputMode="url"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
        />
        <Field
          form={form}
          name="title"
          component={OutlinedTextField}
          theme="dark"
          label="community.text"
          validate={Validators.required}
        />
        <InsertButtons form={form} onCancel={() => box.current?.close()} />
      </ForumInsertForm>
    </Form>
  );
}
