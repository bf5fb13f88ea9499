/*
 * Frames a form: the header and the fields go into the page, and the button is handed over as its
 * footer. While `busy` is set, both the page and the button show it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FilledButton, Footer, HorizontalHeader, Wrapper } from '../../../components';
import { BudgetingStyle } from '../BudgetingStyle';

interface FormScreenProps {
  /** Text keys. */
  title: string;
  /**
   * Left out, the button carries the common text for saving.
   */
  button?: string;
  /** The form that the button sends. */
  form?: string;
  /**
   * Independent of `form`: a screen can give either one, and the types don't insist on one of
   * them.
   */
  onPress?: () => void;
  disabled?: boolean;
  busy: boolean;
  children: ReactNode;
}

/** A form with its button, which stays in sight. */
export const FormScreen = (props: FormScreenProps) => (
  <Wrapper
    bgImage={false}
    loading={props.busy}
    footer={
      <Footer>
        <FilledButton
          title={props.button ?? 'common.button.save'}
          submits={props.form}
          onPress={props.onPress}
          disabled={props.disabled}
          loading={props.busy}
        />
      </Footer>
    }
  >
    <HorizontalHeader title={props.title} />
    <View style={BudgetingStyle.page}>{props.children}</View>
  </Wrapper>
);
