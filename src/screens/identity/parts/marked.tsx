import type { ComponentType } from 'react';
import { updateErrors, useRejection } from '../rejections';

interface Markable {
  // biome-ignore lint/suspicious/noExplicitAny: each field knows its own values
  input?: any;
  isError?: boolean;
  errorMessage?: string;
}

/** A field that says why it was sent back, until its customer changes it. */
export function marked<Props extends Markable>(Field: ComponentType<Props>, key: string) {
  return function Marked(props: Props) {
    const rejection = useRejection(key);
    const { input } = props;
    const onChange = (value: unknown) => {
      input?.onChange?.(value);
      // Whoever picks the same again has changed nothing.
      if (JSON.stringify(value) !== JSON.stringify(input?.value)) updateErrors(key);
    };
    return (
      <Field
        {...props}
        input={input && { ...input, onChange }}
        {...(rejection && { isError: true, errorMessage: rejection.label })}
      />
    );
  };
}
