import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Images } from '../../../assets/images';
import { FilledButton } from '../../../components/buttons/filledButton';
import { type ConfirmItem, ConfirmOrderItem } from '../../../components/cards/confirmOrderItem';
import { Text } from '../../../components/display/text';
import { Container } from '../../../components/pages/container';
import { HorizontalHeader } from '../../../components/pages/horizontalHeader';
import { Wrapper } from '../../../components/pages/wrapper';
import { RequestButton } from '../requestButton';
import { ConfirmOrderStyle } from './ConfirmOrderStyle';

interface ConfirmOrderProps {
  /** A text key, or the text itself. */
  title?: string;
  /** The same, or an element. */
  desc?: ReactNode;
  items?: readonly ConfirmItem[];
  footerContent?: ReactNode;
  loading?: boolean;
  /** Submits at once, without asking for the second factor. */
  isNormalButton?: boolean;
  /** Is given the codes of the second factor, unless the button is a normal one. */
  onSubmit: (otp?: string, smsToken?: string, smsCode?: string) => unknown;
}

/** The screen that shows an order like a ticket before it is sent. */
export function ConfirmOrder(props: ConfirmOrderProps) {
  const { title, desc, items = [], footerContent, loading = false, isNormalButton = false, onSubmit } = props;
  const isText = typeof desc === 'string' || typeof desc === 'number';
  const hasDesc = desc !== undefined && desc !== null && desc !== false;
  return (
    <Wrapper
      theme="dark"
      bgImage={Images.bgDark}
      bgFull
      scrollEnabled={false}
      loading={loading}
      containerStyle={ConfirmOrderStyle.page}
    >
      <HorizontalHeader />
      <Container containerStyle={ConfirmOrderStyle.container}>
        <View style={ConfirmOrderStyle.ticketBox}>
          <View style={[ConfirmOrderStyle.behind, ConfirmOrderStyle.farthest]} />
          <View style={[ConfirmOrderStyle.behind, ConfirmOrderStyle.farther]} />
          <View style={ConfirmOrderStyle.ticket}>
            <View style={[ConfirmOrderStyle.header, hasDesc && ConfirmOrderStyle.headerWithDesc]}>
              <Text role="heading" level={1} value={title} style={ConfirmOrderStyle.title} />
              {isText ? <Text value={desc} style={ConfirmOrderStyle.desc} /> : desc}
            </View>
            <View style={ConfirmOrderStyle.tear}>
              <View style={ConfirmOrderStyle.dashes} />
              <View style={[ConfirmOrderStyle.notch, ConfirmOrderStyle.notchLeft]} />
              <View style={[ConfirmOrderStyle.notch, ConfirmOrderStyle.notchRight]} />
            </View>
            <ScrollView style={ConfirmOrderStyle.rows} showsVerticalScrollIndicator={false}>
              {items.map((item, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a row has no other identity, and its place doesn't change
                <ConfirmOrderItem key={index} item={item} />
              ))}
              {footerContent && <View style={ConfirmOrderStyle.footer}>{footerContent}</View>}
            </ScrollView>
          </View>
        </View>
        {isNormalButton ? (
          <FilledButton title="common.button.confirm" onPress={() => onSubmit()} disabled={loading} />
        ) : (
          <RequestButton title="common.button.confirm" onSubmit={onSubmit} />
        )}
      </Container>
    </Wrapper>
  );
}
