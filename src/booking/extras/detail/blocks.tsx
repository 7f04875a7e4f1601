/*
 * Supplies the shared pieces of the pages that break a price down: the page itself, its footer, a
 * notice and a block of lines per route. The page takes its sections as children and hands the
 * props it does not use itself on to the footer. Amounts arrive as finished text, so nothing is
 * calculated here. The one piece of state sits in the route block, which tells its children
 * through a function whether to show the details.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { AskedName } from '@/icons/iconNames';
import { BookingHeader } from '../../funnel/BookingHeader';

// What the price details of bags, carry-on and seats are made of.

interface FooterProps {
  title: Copy;
  /** Written already: "$1,500". */
  total: string;
  /**
   * Goes behind the total after a space: "$1,500" and "MXN" give "$1,500 MXN".
   */
  currency: string;
}

/**
 * Both parts of the label are translated here and then joined, so the result is passed through
 * asIs as text and not as a copy key.
 */
export function CartFooterModalComponent({ currency, title, total }: FooterProps) {
  const translate = useTranslate();
  return (
    <TotalFooter
      testID="bknManageBaggage_pnl_modalFooter"
      label={asIs(`${translate(title)} · ${translate('BKN_SHOPPING_CART_SUBTOTAL')}`)}
      labelTestID="bknManageBaggage_lbl_subtotalLabel"
      amount={`${total} ${currency}`}
      amountTestID="bknManageBaggage_lbl_totalAmount"
    />
  );
}

/** A page that explains a subtotal: its sections on one card. */
export function CartDetailScreen({
  children,
  heading,
  headingTestID,
  headerTitle,
  testID,
  ...footer
}: PropsWithChildren<
  FooterProps & { headerTitle?: Copy; heading: Copy; headingTestID?: string; testID: string }
>) {
  // title stays among the rest props, so the footer has it in any case and the header borrows it
  // when headerTitle is left out.
  return (
    <>
      <BookingHeader title={headerTitle ?? footer.title} hasItineraryHeader={false} />
      <FlowScreen
        heading={heading}
        headingTestID={headingTestID}
        testID={testID}
        footer={<CartFooterModalComponent {...footer} />}
      >
        <Sections>{children}</Sections>
      </FlowScreen>
    </>
  );
}

/**
 * Name is inferred from the icon that is passed and goes on to CustomIcon; widening it to string
 * would lose the literal name.
 */
interface AlertInlineProps<Name extends string> {
  icon: AskedName<Name>;
  label: Copy;
  labelOptions?: CopyOptions;
  testID?: string;
  iconTestID?: string;
}

/** A notice inside a card. */
export function AlertInlineComponent<Name extends string>(props: AlertInlineProps<Name>) {
  return (
    <Notice>
      <CustomIcon<Name> name={props.icon} testID={props.iconTestID} />
      <Words
        copyID={props.label}
        copyIDOptions={props.labelOptions}
        textType="callout1"
        testID={props.testID}
      />
    </Notice>
  );
}

interface RouteBlockProps {
  route: string;
  /** Shows the link that opens the passengers' shares. */
  hasDetails: boolean;
  /**
   * A function and not plain nodes, because the open state lives in the block while the caller
   * decides which lines it adds.
   */
  children: (showsDetails: boolean) => ReactNode;
  testID?: string;
  routeTestID?: string;
  linkTestID?: string;
}

/** The lines of one leg or flight, under its cities. */
export function RouteBlock({ children, hasDetails, route, ...ids }: RouteBlockProps) {
  // Starts closed and belongs to this block alone: opening one route leaves the others as they
  // are, and unmounting forgets it.
  const [showsDetails, setShowsDetails] = useState(false);
  // The children get hasDetails && showsDetails, so a block that was open and then loses its
  // details passes false although the state is still true.
  return (
    <Column $gap={8} testID={ids.testID}>
      <Line>
        <Words copyID={asIs(route)} textType="footnote" testID={ids.routeTestID} />
        {hasDetails && (
          <Link aria-expanded={showsDetails} onPress={() => setShowsDetails(!showsDetails)}>
            <TextBase
              copyID={showsDetails ? 'BKN_SHOPPING_CART_HIDE_DETAILS' : 'BKN_SHOPPING_CART_SHOW_DETAILS'}
              textType="footnote"
              fontColor="TextLinks"
              testID={ids.linkTestID}
            />
          </Link>
        )}
      </Line>
      {children(hasDetails && showsDetails)}
    </Column>
  );
}

const Sections = styled(Card)`
  padding: 0 16px;
`;

const Notice = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 12px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Words = styled(TextBase)`
  flex: 1;
`;

/**
 * Aligned to the top, so the link stays beside the first line when a long route wraps.
 */
const Line = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: 12px;
`;

/** Large enough for a thumb, and no higher than its line. */
const Link = styled(Touchable)`
  justify-content: center;
  margin: -12px 0;
`;
