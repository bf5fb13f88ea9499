/*
 * Asks for a YouTube address and hands on the one under which that video can be embedded. The
 * check while typing and the submit both read the id with `videoIdOf`, so what passes the first
 * can be turned into an address by the second.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { OutlinedTextField } from '../../../components';
import { Field, Form, type FormName, resetForm } from '../../../store';
import { isYoutubeUrl } from '../../../utils';
import { embedAddress, videoIdOf } from '../richText';
import { ForumInsertForm, type ForumInsertFormHandle, InsertButtons } from './ForumInsertForm';

interface VideoValues {
  link: string;
}
const form: FormName<VideoValues> = 'INSERT_VIDEO';

/** YouTube has pages without a video as well. */
const isVideo = (value: unknown) =>
  isYoutubeUrl(value) ?? (videoIdOf(String(value)) ? undefined : 'validator.invalid_youtube_url');

interface ForumInsertVideoProps {
  modalRef: Ref<ForumInsertFormHandle>;
  /** Given where the video can be shown. */
  onSubmit: (address: string) => void;
}

export function ForumInsertVideo({ modalRef, onSubmit }: ForumInsertVideoProps) {
  const box = useRef<ForumInsertFormHandle>(null);
  useImperativeHandle(modalRef, () => box.current as ForumInsertFormHandle);
  // Shared by cancelling and inserting, and empties the field in both cases. A press on the
  // backdrop uses the box's own `close` instead, so what was typed stays then.
  const leave = () => {
    resetForm(form, {});
    box.current?.close();
  };
  const insert = ({ link = '' }: Partial<VideoValues>) => {
    leave();
    // `link` was taken from the values before the reset, so emptying the form doesn't affect it.
    // The fallback satisfies the type: input without an id is already turned down by `isVideo`.
    onSubmit(embedAddress(videoIdOf(link) ?? ''));
  };
  return (
    <Form name={form} onSubmit={insert}>
      <ForumInsertForm ref={box} label="community.insert_video">
        <Field
          form={form}
          name="link"
          component={OutlinedTextField}
          theme="dark"
          label="community.url"
          placeholder="https://www.youtube.com/watch?v=aqz-KE-bpKQ"
          validate={isVideo}
          inputMode="url"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
        />
        <InsertButtons form={form} onCancel={leave} />
      </ForumInsertForm>
    </Form>
  );
}
