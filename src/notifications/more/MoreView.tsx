/*
 * Hosts the navigator of the More tab inside an error boundary, so a failure while rendering any
 * of its screens ends here, is logged, and is replaced by a fallback.
 */
import { StyleSheet, View } from 'react-native';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { logGlobalCustomEvent } from '@/telemetry/screens/crash';
import { MoreNavigator } from './MoreNavigator';

/**
 * The boundary type is what sets these failures apart in the log from those of other boundaries
 * using the same event.
 */
const reportCrash = (error: Error, componentStack: string): void => {
  logGlobalCustomEvent(error, componentStack, { boundaryType: 'moreApp' });
};

const Crash = (fallback: ErrorFallbackProps) => <MytripsBoundary error={fallback} resetError={fallback} />;

/** The root of the More tab. */
export default function MoreView() {
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={reportCrash}>
      <View style={styles.fill} {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
        <MoreNavigator />
      </View>
    </ErrorBoundary>
  );
}

/**
 * Without flex the wrapping view would shrink to its content and leave the navigator no height to
 * fill.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
