import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonBack, LoadFailed } from '../components';
import { tryAgain } from '../components/pages/screen';
import { analytics } from '../platform/analytics';
import { updates } from '../platform/updates';
import { Colors, getHeightStatusBar, MainHorizontal } from '../theme';

interface ScreenGuardProps {
  canGoBack: boolean;
  children: ReactNode;
}

/** A screen that could not be loaded, or broke, takes no other one with it: it can be left or tried again. */
export class ScreenGuard extends Component<ScreenGuardProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    analytics.crashes.record(error);
  }

  retry = () => {
    void updates.renew();
    tryAgain();
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.page}>
        {this.props.canGoBack && <ButtonBack containerStyle={styles.back} />}
        <LoadFailed theme="dark" message="common.error" onRetry={this.retry} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.codGray16, paddingTop: getHeightStatusBar() },
  back: { marginTop: 12, marginLeft: MainHorizontal },
});
