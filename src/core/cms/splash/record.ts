/** The splash that the CMS wants shown. */
export interface SplashRecord {
  cycles: number;
  /** Milliseconds. */
  duration: number;
  /** A splash is taken over when this text differs from the one kept on the device. */
  version: string;
  /** Paths of the two animation documents on the CMS. */
  lottieDarkFile: string;
  lottieLightFile: string;
}
