import { StyleSheet, View } from 'react-native';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { logGlobalCustomEvent } from '@/telemetry/screens/crash';
import { MoreNavigator } from './MoreNavigator';

const reportCrash = (error: Error, componentStack: string): void => {
  logGlobalCustomEvent(error, componentStack, { boundaryType: 'moreApp' });
};

/** The root of the More tab. */
export default function MoreView() {
  return (
    <ErrorBoundary onError={reportCrash}>
      <View style={styles.fill} {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
        <MoreNavigator />
      </View>
    </ErrorBoundary>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
