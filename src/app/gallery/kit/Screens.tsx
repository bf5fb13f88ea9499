/*
 * Shows whole page layouts one under the other, each in a frame of fixed height instead of filling
 * the screen. They cover a page with content and a footer, one with notices about the account, two
 * kinds of loading and a web view that is given its HTML as a string. No Group surrounds them, as
 * they bring their own headers and backgrounds.
 */
import { StyleSheet, View } from 'react-native';
import {
  Body,
  FilledButton,
  Footer,
  HorizontalHeader,
  ListEmpty,
  LoadWebView,
  Required2FADialog,
  VerticalHeader,
  Wrapper,
} from '../../../components';
import { SuspendWithdrawal } from '../../../features';

export function Screens() {
  // Both calls do nothing, so the notice that receives this object can't move away from the sheet.
  const navigation = { navigate: () => undefined, goBack: () => undefined };
  // The refresh of the first page is a timer that resolves after 1,500 milliseconds, long enough
  // to see the indicator without any request.
  return (
    <>
      <View style={styles.screen}>
        <Wrapper theme="dark" onRefresh={() => new Promise((resolve) => setTimeout(resolve, 1500))}>
          <HorizontalHeader title="common.history" subTitle="One line below" />
          <Body>
            <ListEmpty description="account_activity.empty" />
          </Body>
          <Footer>
            <FilledButton title="common.button.continue" />
          </Footer>
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper bgImage={false}>
          <HorizontalHeader title="A page whose title is rather long" mode="modal" />
          <Required2FADialog />
          <SuspendWithdrawal suspendWithdrawalTo="2027-03-05T14:30:00" navigation={navigation} />
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper theme="dark" loading>
          <VerticalHeader title="common.history" subtitle="common.no_data" />
        </Wrapper>
      </View>
      <View style={styles.screen}>
        <Wrapper theme="dark" initLoading />
      </View>
      <View style={styles.screen}>
        <LoadWebView html="<body style='font: 16px sans-serif; background: white'><h2>A given page</h2></body>" />
      </View>
    </>
  );
}

/**
 * Each frame needs a height of its own, because the pages are stacked in one column.
 */
const styles = StyleSheet.create({ screen: { height: 420, marginTop: 12 } });
