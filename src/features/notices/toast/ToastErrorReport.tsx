/*
 * Shows an error in a modal layer with two answers: cancel deletes the toast, send reports it
 * first and deletes it afterwards. The picture and the captcha are reached through refs and handed
 * to `sendErrorReport`, which does the actual work. `isSending` lives only as long as this toast
 * is mounted.
 */
import { type RefObject, useRef, useState } from 'react';
import { View } from 'react-native';
import type { CaptchaHandle } from '../../../api';
import { FilledButton, GoogleCaptcha, ModalLayer, Text, ToastStyle } from '../../../components';
import { t, tText } from '../../../i18n';
import type { ViewCaptureHandle } from '../../../platform/viewCapture';
import type { ToastItem } from '../../../store';
import { sendErrorReport } from './report';

interface ToastErrorReportProps {
  toast: ToastItem;
  refViewShoot: RefObject<ViewCaptureHandle | null>;
  deleteToast: (timestamp: number | undefined) => void;
}

/** Tells an error, and offers to report it. It stays until somebody answers. */
export function ToastErrorReport({ toast, refViewShoot, deleteToast }: ToastErrorReportProps) {
  const [isSending, setSending] = useState(false);
  const captcha = useRef<CaptchaHandle>(null);
  const { message, message_props, timestamp } = toast;
  const close = () => deleteToast(timestamp);

  // The toast stays until the attempt is over. `sendErrorReport` swallows a failed sending, so the
  // toast then closes just as after a success.
  const send = async () => {
    setSending(true);
    await sendErrorReport({
      toast,
      // A function and not a picture: it is called only once the captcha step hands over a token,
      // and gives undefined if no view is attached by then.
      capture: () => refViewShoot.current?.capture(),
      captcha: captcha.current,
    });
    setSending(false);
    close();
  };

  // An empty message falls back to the common error too, in the label as well as in the text
  // below.
  return (
    <ModalLayer
      visible
      motion="fade"
      backdropOpacity={0}
      label={`${t('error_report.title')}. ${tText(message || 'common.error', message_props)}`}
    >
      <View style={ToastStyle.errorContainer}>
        <View role="alert" style={ToastStyle.errorContent}>
          <View style={ToastStyle.errorContentRow}>
            <View style={ToastStyle.contentMessage}>
              <Text role="heading" value="error_report.title" style={ToastStyle.contentMessageTitle} />
              <Text
                value={message || 'common.error'}
                i18nParams={message_props}
                style={ToastStyle.contentMessageDesc}
              />
            </View>
          </View>
          <View style={ToastStyle.errorContentRow}>
            <FilledButton title="common.button.cancel" btnType="secondary" style={ToastStyle.btn} onPress={close} />
            <FilledButton
              title="error_report.send"
              btnType="danger"
              style={ToastStyle.btn}
              loading={isSending}
              onPress={send}
            />
          </View>
        </View>
      </View>
      <GoogleCaptcha ref={captcha} />
    </ModalLayer>
  );
}
