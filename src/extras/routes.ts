import type { Nested } from '@/core/navigation/params';

export interface ManageBaggageParams {
  MANAGE_BAGGAGE_SCREEN: undefined;
}

export interface ManageExtrasParams {
  MANAGE_EXTRAS_SCREEN: undefined;
}

export interface SpecialRequestParams {
  SPECIAL_REQUEST_SCREEN: undefined;
}

declare module '@/core/navigation/params' {
  interface AncillariesParams {
    MANAGE_BAGGAGE_STACK: Nested<ManageBaggageParams>;
    MANAGE_EXTRAS_STACK: Nested<ManageExtrasParams>;
    SPECIAL_REQUEST_STACK: Nested<SpecialRequestParams>;
  }
}
