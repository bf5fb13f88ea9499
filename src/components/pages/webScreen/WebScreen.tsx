import type { ComponentProps } from 'react';
import { tText } from '../../../i18n';
import { GlobalStyle } from '../../../theme';
import { HorizontalHeader } from '../horizontalHeader';
import { LoadWebView } from '../loadWebView';
import { Wrapper } from '../wrapper';

interface WebScreenProps extends Omit<ComponentProps<typeof LoadWebView>, 'label'> {
  /** A text key, or the text itself. */
  title: string;
}

/** A screen that shows a web page under a title, and is closed by a cross. */
export const WebScreen = ({ title, ...page }: WebScreenProps) => (
  <Wrapper
    mode="modal"
    bgImage={null}
    scrollEnabled={false}
    enabledAvoidKeyboard={false}
    style={GlobalStyle.common.containerWebView}
  >
    <HorizontalHeader mode="modal" title={title} containerStyle={GlobalStyle.common.headerWebView} />
    <LoadWebView {...page} label={tText(title)} />
  </Wrapper>
);
