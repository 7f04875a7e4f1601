/*
 * Lists contact phone numbers from the storefront content, one row for each country, and lets a
 * press on a row start a call. The list component decides between placeholder, empty message and
 * rows, while the screen around it supplies header and error boundary. The optional route
 * parameter is only passed through to the rows.
 */
import type { ContactEntry } from '@/core/cms/storefront/record';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs } from '@/core/copy/translate';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { ErrorBoundary } from '@/design-system/components/errors/ErrorBoundary';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import SectionItem from '@/design-system/components/sections/SectionItem';
import type { SectionItemData } from '@/design-system/components/sections/useSectionItemController';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { logGlobalCustomEvent } from '@/telemetry/screens/crash';
import type { MoreParams } from '../../routes';

const reportCrash = (error: Error, componentStack: string): void => {
  logGlobalCustomEvent(error, componentStack, { boundaryType: 'ContactApp' });
};

const title = (
  <TextBase copyID="ZQR_MENU_MORE_CONTACTZENQORA" textType="body2" align="center" role="heading" />
);

const toRow = ({ code, country, phone }: ContactEntry): SectionItemData => ({
  code,
  title: asIs(country),
  description: asIs(phone),
  webViewLink: `tel://${phone.replace(/\s/g, '')}`,
  rightIcon: <CustomIcon name="SystemControlsCustomersupport24" />,
  lineBreak: true,
});

/** The airline's phone numbers, by country. */
export function ContactView({ route }: { route: { params?: MoreParams['Contact'] } }) {
  // The header stands outside the part that waits for content, so the title and the way back are
  // there during loading too.
  return (
    <ErrorBoundary onError={reportCrash}>
      <CustomHeader customHeaderTitle={{ component: title }} />
      <SafeAreaLayout>
        <PhoneNumbers isHomePreviousScreen={route.params?.isHomePreviousScreen} />
      </SafeAreaLayout>
    </ErrorBoundary>
  );
}

function PhoneNumbers({ isHomePreviousScreen }: { isHomePreviousScreen?: boolean }) {
  const { contact, isLoading } = useStorefront();
  // The placeholder needs both conditions: numbers already at hand stay visible during a reload.
  // The order matters as well, since the next check alone would announce that there are no numbers
  // while they are still loading.
  if (contact.length === 0 && isLoading) return <Skeleton width="100%" height={320} />;
  if (contact.length === 0) return <TextBase copyID="ZQR_CONTACT_NO_NUMBERS" textType="body1" />;
  // The code serves as the key, so it has to be unique among the entries.
  return contact.map((entry) => (
    <SectionItem key={entry.code} data={toRow(entry)} isHomePreviousScreen={isHomePreviousScreen} />
  ));
}
