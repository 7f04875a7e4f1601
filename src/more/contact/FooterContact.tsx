/*
 * Lists the airline's phone numbers from the storefront content: two on the page, and the full
 * list in a bottom sheet. `toRow` turns an entry into the same kind of row for both places, and
 * `FooterContact` holds the ref that opens the sheet and gives the list a way to close it.
 * `isHomePreviousScreen` is handed through to the rows unchanged.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { ContactEntry } from '@/core/cms/storefront/record';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs } from '@/core/copy/translate';
import { logScreenView } from '@/core/navigation/useLogScreenView';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import SectionItem from '@/design-system/components/sections/SectionItem';
import type { SectionItemData } from '@/design-system/components/sections/useSectionItemController';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

const ALL_NUMBERS = 'ZQR_MENU_MORE_ZENQORAPHONENUMBERS';

/**
 * Built once, as it depends on nothing that changes between renders.
 */
const sheetTitle = <HeaderTitle title={ALL_NUMBERS} />;

const toRow = ({ code, country, phone }: ContactEntry, lineBreak: boolean): SectionItemData => ({
  code,
  title: asIs(country),
  description: asIs(phone),
  webViewLink: `tel://${phone.replace(/\s/g, '')}`,
  rightIcon: <CustomIcon name="SystemControlsCustomersupportRose24" />,
  lineBreak,
});

interface Origin {
  isHomePreviousScreen?: boolean;
}

/** The first two phone numbers, and the sheet with all of them. */
export function FooterContact({ isHomePreviousScreen }: Origin) {
  // Both hooks run before the early returns below; React needs the same hooks in the same order on
  // each render.
  const { contact, isLoading } = useStorefront();
  // Null until the sheet is mounted, hence the `?.` wherever it is used.
  const sheet = useRef<SheetModalControls>(null);
  // The skeleton is only for having nothing to show yet. Numbers already held stay on screen
  // during a reload, and the message below appears once loading has ended with an empty list.
  if (contact.length === 0 && isLoading) return <Skeleton width="100%" height={240} />;
  if (contact.length === 0) return <TextBase copyID="ZQR_CONTACT_NO_NUMBERS" textType="body1" />;

  // Of the two rows only the first asks for a line break; in the sheet each row does. `code` is
  // the key in both lists, so it must be unique among the entries.
  return (
    <View>
      <TextBase copyID="ZQR_CONTACT_CALL" textType="title4" role="heading" />
      {contact.slice(0, 2).map((entry, index) => (
        <SectionItem
          key={entry.code}
          data={toRow(entry, index === 0)}
          isHomePreviousScreen={isHomePreviousScreen}
        />
      ))}
      <Opener>
        <AppButton appearance="outline" copyID={ALL_NUMBERS} onPress={() => sheet.current?.present()} />
      </Opener>
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <PhoneNumbersModal
          contact={contact}
          close={() => sheet.current?.dismiss()}
          isHomePreviousScreen={isHomePreviousScreen}
        />
      </CustomBottomSheetModal>
    </View>
  );
}

/**
 * Gets the whole list, so the two numbers from the page appear here again.
 */
function PhoneNumbersModal({
  close,
  contact,
  isHomePreviousScreen,
}: Origin & { contact: readonly ContactEntry[]; close: () => void }) {
  // The empty dependency list logs one view per mount, not one per render.
  useEffect(() => {
    logScreenView({ screenClass: 'PhoneNumbersModal', screenName: 'PhoneNumbersModal' });
  }, []);
  return (
    <>
      <CustomHeader
        isModal
        showBackButton={false}
        showCross
        customGoBack={close}
        customHeaderTitle={{ component: sheetTitle }}
      />
      <Numbers>
        {contact.map((entry) => (
          <SectionItem
            key={entry.code}
            data={toRow(entry, true)}
            isHomePreviousScreen={isHomePreviousScreen}
          />
        ))}
      </Numbers>
    </>
  );
}

const Opener = styled.View`
  margin-top: 24px;
`;

/**
 * The side padding is set here for the rows alone; the header above lies outside it.
 */
const Numbers = styled.View`
  padding: 0 ${HORIZONTAL_PADDING}px 32px;
`;
