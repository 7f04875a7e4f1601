import { requireNativeView, requireOptionalNativeModule } from 'expo';
import type { ComponentType } from 'react';
import type { ImageRequireSource, StyleProp, ViewStyle } from 'react-native';

/** Kinds of document that the scanner reads. */
export const DocumentType = {
  PASSPORT: 'PASSPORT',
  VISA: 'VISA',
  RESIDENCE: 'RESIDENCE',
} as const;

export type DocumentType = keyof typeof DocumentType;

/** What was read: the date as YYYY-MM-DD, countries in three letters. What could not be read is missing or empty. */
export interface CapturedDocument {
  documentNumber: string;
  expirationDate: string;
  issueCountry: string;
  nationality: string;
}

export interface ZqScanProps {
  assets: Record<string, ImageRequireSource>;
  currentTheme: 'dark' | 'light';
  documentType: DocumentType;
  /** Its texts, by copy id. */
  resource: Record<string, string>;
  onDocumentCaptured: (event: { nativeEvent: CapturedDocument }) => void;
  onBackButtonPress: () => void;
  onEnterManuallyButtonPress: () => void;
  onInfoButtonPress: () => void;
  /** The traveller refused the camera within the scanner. */
  onPermissionCancel: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What the phone says when it asks for the camera. */
interface PermissionTexts {
  btnCancel: string;
  btnContinue: string;
  message: string;
  title: string;
}

interface Scanner {
  checkPermission: () => Promise<boolean>;
  requestPermission: (texts: PermissionTexts) => Promise<boolean>;
}

const NAME = 'ZqScan';

/** The native document scanner; null in a build that does not carry it, where no way to it is shown. */
export const scanner: (Scanner & { View: ComponentType<ZqScanProps> }) | null = (() => {
  const native = requireOptionalNativeModule<Scanner>(NAME);
  if (!native) return null;
  return {
    View: requireNativeView<ZqScanProps>(NAME),
    checkPermission: () => native.checkPermission(),
    requestPermission: (texts) => native.requestPermission(texts),
  };
})();
