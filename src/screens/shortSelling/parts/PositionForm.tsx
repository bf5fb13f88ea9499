import type { ReactNode, Ref } from 'react';
import type { CaptchaHandle } from '../../../api';
import { Body, FilledButton, Footer, GoogleCaptcha, LoadFailed, Wrapper } from '../../../components';
import { LoadingView } from '../../../components/pages/loadingView';
import { ShortFormStyles } from '../../../features';
import { Form, type FormName } from '../../../store';
import { useErrorsInSight } from './useErrorsInSight';

interface PositionFormProps<Values extends object> {
  form: FormName<Values>;
  nothing: Values;
  header: ReactNode;
  /** Everything that the form is worked out by. */
  isKnown: boolean;
  /** Something else is missing without which nothing may be sent. */
  isOff?: boolean;
  onRetry: () => void;
  /** It is being asked anew: nothing is ordered by what was known before. */
  loading: boolean;
  busy: boolean;
  onSubmit: (values: Values) => void;
  captcha: Ref<CaptchaHandle>;
  children: ReactNode;
}

/** The frame of what can be changed in a position that stands open. */
export function PositionForm<Values extends object>(props: PositionFormProps<Values>) {
  const { form, nothing, header, isKnown, isOff = false, onRetry, loading, busy, onSubmit, captcha, children } = props;
  const { page, onErrors } = useErrorsInSight();
  const waiting = loading ? <LoadingView theme="light" /> : <LoadFailed onRetry={onRetry} />;
  return (
    <Wrapper
      ref={page}
      theme="dark"
      loading={busy}
      footer={
        <Footer containerStyle={ShortFormStyles.footer}>
          <FilledButton
            title="common.button.submit"
            submits={form}
            disabled={!isKnown || isOff}
            loading={busy || loading}
          />
          <GoogleCaptcha ref={captcha} />
        </Footer>
      }
    >
      {header}
      <Form
        name={form}
        initialValues={nothing}
        onErrors={onErrors}
        onSubmit={(values) => onSubmit({ ...nothing, ...values })}
      >
        <Body containerStyle={ShortFormStyles.body}>{isKnown ? children : waiting}</Body>
      </Form>
    </Wrapper>
  );
}
