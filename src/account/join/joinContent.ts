import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { untilItArrives } from '@/core/cms/untilItArrives';
import { BASEURL, MiddleURL, ServicesCMS } from '@/core/config/urls';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { anAnswer, aRecord, aText, maybe, someOf } from '@/core/validation/expected';
import type { ValueOf } from '@/core/validation/recordSchema';
import { answerOrFlaws } from '@/telemetry/requests/answerOrFlaws';
import { hasFailed } from '@/telemetry/requests/recordRequest';

interface JoinContentRequest {
  startPoints: number;
  endPoints: number;
  language: string;
  status: number;
}

const text = maybe(aText, '');

export const EnrollmentAppSchema = anAnswer({
  nid: text,
  /** Path of a picture on the CMS; the icons of the benefits are such paths, too. */
  icon: text,
  descriptionQuit: text,
  descriptionWarning: text,
  benefitItems: someOf(aRecord({ title: aText, description: text, icon: text, iconDenied: text })),
  buttonsItems: someOf(aRecord({ actionType: text, buttonCTA: text, buttonText: aText })),
});

/** What the CMS says for joining the loyalty programme. */
export type JoinContent = ValueOf<typeof EnrollmentAppSchema>;

export const fetchEnrollmentApp = service<JoinContentRequest, JoinContent>({
  name: 'EnrollmentApp',
  family: BASEURL.CMS_URL,
  method: 'GET',
  path: `${MiddleURL.CMS}${ServicesCMS.ENROLLMENT}`,
  query: ({ startPoints, endPoints, language, status }) => ({ startPoints, endPoints, language, status }),
  expects: EnrollmentAppSchema,
  event: {
    recorder: 'profile',
    isCMS: true,
    when: ({ isUnreadable, status }) => status !== undefined && !isUnreadable,
    isError: hasFailed,
    bodyRQ: (_request, _body, { url }) => url,
    response: (answer, _reply, thrown) => answerOrFlaws(answer, thrown),
  },
});

export function useEnrollmentAppViewModel({
  automaticFetch = true,
  startPoints = 15_000,
  endPoints = 25_000,
  status = 1,
} = {}) {
  const language = useLanguageCode();
  const request = { startPoints, endPoints, language, status };
  const { data, error, isError, isLoading, isSuccess } = useQuery({
    queryKey: ['enrollmentApp', request],
    queryFn: () => fetchEnrollmentApp(request),
    enabled: automaticFetch,
    retry: 5,
    retryDelay: (tries) => (tries === 0 ? 15_000 : 30_000),
    staleTime: LIFETIMES.aDay,
    ...untilItArrives,
  });
  return { enrollmentAppData: data, error, isError, isLoading, isSuccess };
}
