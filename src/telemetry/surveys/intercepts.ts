import { getEnvironment } from '@/core/config/environment';
import { appVersion, osName } from '@/platform/device';
import { vendors } from '@/platform/vendors';
import { startTelemetry } from '../start';
import { getQualtricsFlowForEnv, QualtricsFlow } from './flows';
import type { SurveyProperty } from './properties';
import { QualtricsCustomProperties, setParamsString } from './properties';

/** Starts the survey service; the app's entry does so once. */
export const initMe = (): void => {
  startTelemetry('survey start', async () => {
    const answer = await vendors.survey.initialize(
      process.env.EXPO_PUBLIC_QUALTRICS_BRAND_ID ?? '',
      process.env.EXPO_PUBLIC_QUALTRICS_PROJECT_ID ?? '',
      '',
    );
    console.log('Survey service:', answer);
  });
};

/** Opens the project's survey once for each intercept whose rules hold now. */
// Kept, though nothing uses it yet.
export const evaluateMe = (): Promise<void> =>
  startTelemetry('survey project', async () => {
    const intercepts = Object.values(await vendors.survey.evaluateProject());
    for (const { passed } of intercepts) if (passed) await vendors.survey.display();
  });

/** Hands the properties that every survey wants to the given setter. */
export const setQualtricsParams = (setter: (properties: SurveyProperty<string>[]) => void): void =>
  setter([
    { key: QualtricsCustomProperties.OPERATING_SYSTEM, value: osName },
    { key: QualtricsCustomProperties.APP_VERSION, value: appVersion },
    { key: QualtricsCustomProperties.ENVIRONMENT, value: getEnvironment() },
  ]);

const ALWAYS_ON: readonly string[] = [QualtricsFlow.ALWAYS_ON, QualtricsFlow.ALWAYS_ON_CERT];

/** Opens the survey of one intercept when its rules hold now. */
export const evalIntercept = (flow: string): Promise<void> =>
  startTelemetry('survey intercept', async () => {
    const id = getQualtricsFlowForEnv(flow, getEnvironment());
    setQualtricsParams(setParamsString);
    const { passed, surveyUrl } = await vendors.survey.evaluateIntercept(id);
    if (!passed) return;
    if (!ALWAYS_ON.includes(id)) await vendors.survey.displayIntercept(id);
    else if (surveyUrl) await vendors.survey.displayTarget(surveyUrl);
  });
