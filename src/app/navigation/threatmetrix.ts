import { vendors } from '@/platform/vendors';

/** Tells the device-risk profiler which page the traveller is on. Never rejects. */
export async function threatmetrixSetPageName(name: string): Promise<'SUCCESS' | 'NOT_AVAILABLE'> {
  try {
    if (name) await vendors.deviceRisk.setPageName(name);
    return 'SUCCESS';
  } catch {
    return 'NOT_AVAILABLE';
  }
}
