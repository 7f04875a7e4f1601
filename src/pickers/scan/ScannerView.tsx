/*
 * Draws the native scanner where the build has one, and otherwise a substitute that is loaded when
 * it is needed. Both get the same props, so whoever uses the view need not know which one is
 * there. On the way back, `captureOf` cuts the event down to four fields.
 */
import { useContext } from 'react';
import { images } from '@/core/cms/images/images';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import type { CapturedDocument, ZqScanProps } from '@/platform/scan';
import { scanner } from '@/platform/scan';
import { loadStandIn } from './standIn';

/** The native scanner, or what stands in for it. */
export function ScannerView(props: Omit<ZqScanProps, 'assets' | 'currentTheme' | 'style'>) {
  const { currentThemeString } = useContext(GlobalThemeContext);
  // These three come after the spread, so they win over props of the same name.
  const all = { ...props, assets: imageObjects, currentTheme: currentThemeString, style: FILL };
  if (scanner) return <scanner.View {...all} />;
  // With `loadStandIn` null this gives null, and nothing is drawn.
  return loadStandIn && <LazyScreen load={loadStandIn} props={all} />;
}

/** What was read, out of a native event that holds more. */
export function captureOf({ nativeEvent }: { nativeEvent: CapturedDocument }): CapturedDocument {
  // Picked by name, so that whatever else the event carries stays out of the form.
  const { documentNumber, expirationDate, issueCountry, nationality } = nativeEvent;
  return { documentNumber, expirationDate, issueCountry, nationality };
}

const imageObjects = {
  iconAlert: images.CAMERA_ALERT,
  iconBack: images.CAMERA_BACK,
  iconFlashOff: images.CAMERA_FLASH_OFF,
  iconFlashOn: images.CAMERA_FLASH_ON,
  iconInfo: images.CAMERA_INFO,
  iconSuccess: images.CAMERA_SUCCESS,
};

const FILL = { width: '100%', height: '100%' } as const;
