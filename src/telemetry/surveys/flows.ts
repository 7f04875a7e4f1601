import type { EnvironmentName } from '@/core/config/environment';

/** A survey project knows its intercepts by ids that come with the build; without one the name stands in. */
const intercept = (id: string | undefined, name: string): string => id || name;

/** The intercepts that can open a survey, each with its twin for builds that travellers do not use. */
export const QualtricsFlow = {
  ALWAYS_ON: intercept(process.env.EXPO_PUBLIC_SURVEY_ALWAYS_ON, 'ALWAYS_ON'),
  BKN_CONFIRMATION: intercept(process.env.EXPO_PUBLIC_SURVEY_BKN_CONFIRMATION, 'BKN_CONFIRMATION'),
  CKI_SUCCESS: intercept(process.env.EXPO_PUBLIC_SURVEY_CKI_SUCCESS, 'CKI_SUCCESS'),
  PURCHASE_SUCCESS: intercept(process.env.EXPO_PUBLIC_SURVEY_PURCHASE_SUCCESS, 'PURCHASE_SUCCESS'),
  ALWAYS_ON_CERT: intercept(process.env.EXPO_PUBLIC_SURVEY_ALWAYS_ON_CERT, 'ALWAYS_ON_CERT'),
  BKN_CONFIRMATION_CERT: intercept(
    process.env.EXPO_PUBLIC_SURVEY_BKN_CONFIRMATION_CERT,
    'BKN_CONFIRMATION_CERT',
  ),
  CKI_SUCCESS_CERT: intercept(process.env.EXPO_PUBLIC_SURVEY_CKI_SUCCESS_CERT, 'CKI_SUCCESS_CERT'),
  PURCHASE_SUCCESS_CERT: intercept(
    process.env.EXPO_PUBLIC_SURVEY_PURCHASE_SUCCESS_CERT,
    'PURCHASE_SUCCESS_CERT',
  ),
} as const;

const TWINS = new Map<string, string>([
  [QualtricsFlow.ALWAYS_ON, QualtricsFlow.ALWAYS_ON_CERT],
  [QualtricsFlow.BKN_CONFIRMATION, QualtricsFlow.BKN_CONFIRMATION_CERT],
  [QualtricsFlow.CKI_SUCCESS, QualtricsFlow.CKI_SUCCESS_CERT],
  [QualtricsFlow.PURCHASE_SUCCESS, QualtricsFlow.PURCHASE_SUCCESS_CERT],
]);

const REAL_SURVEYS: readonly EnvironmentName[] = ['RELEASE', 'PROD', 'PREPROD'];

export const getQualtricsFlowForEnv = (flow: string, environment: EnvironmentName): string =>
  REAL_SURVEYS.includes(environment) ? flow : (TWINS.get(flow) ?? flow);
