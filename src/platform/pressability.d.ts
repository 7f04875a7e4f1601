// biome-ignore lint/suspicious/noReactNativeDeepImports: it has no types of its own
declare module 'react-native/Libraries/Pressability/PressabilityPerformanceEventEmitter' {
  interface Signal {
    signal: string;
    nativeTimestamp: number;
  }
  const emitter: { addListener: (listener: (signal: Signal) => void) => void };
  export default emitter;
}
