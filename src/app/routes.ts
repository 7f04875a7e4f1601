import type { Nested } from '@/core/navigation/params';
import type { TripSampleName } from './gallery/trip-samples/samples';

/** The stack of the Home tab. */
export interface HomeParams {
  Home: undefined;
}

declare module '@/core/navigation/params' {
  interface RootParams {
    OnboardingView: undefined;
    ModalUpdate: { isRequired: boolean; versionStore: string };
    DesignGallery: undefined;
    IconSheet: undefined;
    TripSample: { name: TripSampleName } | undefined;
  }
  interface TabParams {
    HomeTab: Nested<HomeParams>;
  }
}
