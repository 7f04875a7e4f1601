/*
 * Types the parameters of the Home tab's screens and merges them, with the screens of the root,
 * into the navigation's shared lists.
 */
import type { Nested } from '@/core/navigation/params';
import type { SharedLoyaltyParams } from '@/loyalty/routes';

/** The stack of the Home tab. */
export interface HomeParams extends SharedLoyaltyParams {
  Home: undefined;
  KeyFeaturesView: undefined;
}

/**
 * The imports above make this an augmentation, which adds to the interfaces there.
 */
declare module '@/core/navigation/params' {
  interface RootParams {
    OnboardingView: undefined;
    NotificationPromptView: undefined;
    ModalUpdate: { isRequired: boolean; versionStore: string };
    DesignGallery: undefined;
    IconSheet: undefined;
  }
  interface TabParams {
    HomeTab: Nested<HomeParams>;
  }
}
