/*
 * Wraps the stack of the More tab in an error boundary and a view marked for session replay.
 */
import { StyleSheet, View } from 'react-native';
import { reportCrashOf } from '@/design-system/components/errors/boundaries';
import type { ErrorFallbackProps } from '@/design-system/components/errors/ErrorBoundary';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { MytripsBoundary } from '@/design-system/components/errors/MytripsBoundary';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { MoreNavigator } from './MoreNavigator';

const Crash = (fallback: ErrorFallbackProps) => <MytripsBoundary error={fallback} resetError={fallback} />;

/** The root of the More tab. */
export default function MoreView() {
  // The boundary stands outside the navigator, so a render error that no inner boundary catches
  // replaces the whole tab; `ContactView` has its own and catches its errors first.
  return (
    <ErrorBoundary FallbackComponent={Crash} onError={reportCrashOf('moreApp')}>
      <View style={styles.fill} {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
        <MoreNavigator />
      </View>
    </ErrorBoundary>
  );
}

/**
 * Without flex the view would not stretch to fill the tab.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
