import type { LoadComponent } from '@/core/navigation/registry';
import type { ZqScanProps } from '@/platform/scan';

/** What takes the scanner's place in a build that has none, so that its road can be walked without a camera. */
export const loadStandIn: LoadComponent<ZqScanProps> | null = () => import('./TypedScanner');
