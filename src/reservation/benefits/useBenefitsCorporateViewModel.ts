/*
 * Asks for the company's agreement, then for the texts of the company that the agreement names.
 * The second query waits for the first, since its key and its request need that name. Each title
 * and description falls back on its own to a general one, so a company may supply only some of
 * them.
 */
import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import {
  BenefitsCoreCorporateUIModel,
  fetchBenefitsCoreCorporate,
  fetchCobrandBenefitsCMS,
} from './corporateBenefits';

interface CorporateTrip {
  automaticFetch?: boolean;
  bookingClass?: string;
  corporateNumber?: string;
  region?: string;
}

/**
 * Answers are kept for as long as the app runs, and a failed request isn't repeated by the query
 * itself.
 */
const ONCE = { staleTime: LIFETIMES.untilTheAppCloses, gcTime: LIFETIMES.untilTheAppCloses, retry: false };

/**
 * An empty text counts as missing, just like an undefined one.
 */
const or = (text: string | undefined, fallback: Copy): Copy => (text ? asIs(text) : fallback);

/** The company's message to those who travel under its agreement; general words where it has none of its own. */
export function useBenefitsCorporateViewModel({
  automaticFetch = false,
  bookingClass = '',
  corporateNumber = '',
  region = '',
}: CorporateTrip) {
  const language = useLanguageCode();
  const benefits = useQuery({
    queryKey: ['benefitsCoreCorporate', corporateNumber, bookingClass, region],
    queryFn: () => fetchBenefitsCoreCorporate(corporateNumber, bookingClass, region),
    enabled: automaticFetch && !!corporateNumber && !!bookingClass && !!region,
    ...ONCE,
  });
  const model = new BenefitsCoreCorporateUIModel(benefits.data);
  // A company called `A & B` is asked for as `a__b`; one called `NULL` gives an empty name.
  const company = model.getCorporateNameSnakeCase() ?? '';
  // A query that is not enabled would never succeed, so `isSuccess` waits for the texts only where
  // this is true.
  const hasTexts = automaticFetch && benefits.isSuccess && company !== '';
  const texts = useQuery({
    queryKey: ['cobrandBenefits', language, company],
    queryFn: () => fetchCobrandBenefitsCMS(company, language),
    enabled: hasTexts,
    ...ONCE,
  });
  // Takes the first entry with something filled in and passes over those whose fields are all
  // empty.
  const content = texts.data?.find((entry) => Object.values(entry).some(Boolean));

  // `isError` speaks for the agreement alone. If the texts fail, the general words are shown and
  // `isSuccess` stays false.
  return {
    benefitsCoreCorporateUIModel: model,
    boardingPassTitle: or(content?.boardingpassTitle, 'CKI_CORPORATE_TRIP_TITLE'),
    boardingPassDescription: or(content?.boardingpassDescription, 'CKI_CORPORATE_TRIP_B2B2C_BP'),
    title: or(content?.title, 'CKI_CORPORATE_TRIP_TITLE'),
    description: or(content?.description, 'CKI_CORPORATE_TRIP_DESCRIPTION'),
    image: content?.image ?? '',
    isLoading: benefits.isFetching || (hasTexts && texts.isFetching),
    isSuccess: benefits.isSuccess && (!hasTexts || texts.isSuccess),
    isError: benefits.isError,
  };
}
