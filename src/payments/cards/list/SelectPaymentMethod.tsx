import type { PropsWithChildren } from 'react';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { Column } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import { usePaymentMethodsNewViewModel } from '../usePaymentMethods';
import type { CardItem } from './PaymentMethodItem';
import { PaymentMethodItem } from './PaymentMethodItem';

interface CardSection {
  title?: Copy;
  data: readonly CardItem[];
}

interface PaymentMethodListProps {
  data?: readonly CardSection[];
  /** The screen's prefix of test ids. */
  flow?: string;
  isFetching?: boolean;
  testID?: string;
}

/** Cards under their headings. */
export function PaymentMethodList({ data = [], flow = '', isFetching, testID }: PaymentMethodListProps) {
  const translate = useTranslate();
  return (
    <Column $gap={24} testID={testID}>
      {data.map(({ data: cards, title }) => (
        // No radio group, whose arrow keys choose at once: choosing a card leads to the next screen.
        <Column key={title ?? ''} $gap={16} role="group" aria-label={title && translate(title)}>
          <SkeletonWrapper isLoading={isFetching}>
            <TextBase copyID={title} textType="body2" />
          </SkeletonWrapper>
          {cards.map((card, position) => (
            <PaymentMethodItem
              key={card.cardId || position}
              testID={`${flow}PaymentMethodItem${position}`}
              {...card}
            />
          ))}
        </Column>
      ))}
    </Column>
  );
}

interface SelectPaymentMethodProps extends Omit<PaymentMethodListProps, 'flow'> {
  flowByTestId?: string;
  isLoading?: boolean;
  onPressAddButton: () => void;
}

/** The body of a screen on which a saved card is chosen, or a new one added. Its children stand above the cards. */
export function SelectPaymentMethod({
  children,
  data = [],
  flowByTestId = '',
  isFetching,
  isLoading,
  onPressAddButton,
  testID,
}: PropsWithChildren<SelectPaymentMethodProps>) {
  return (
    <FlowScreen
      testID={testID}
      heading="TH_PAYMENT_METHOD_HEADING"
      footer={
        <AppButton
          copyID="TH_REVIEW_AND_PAY_SELECT_PAYMENT_METHOD_BOTON"
          testID={`${flowByTestId}AppButtonAddMethod`}
          isLoading={isLoading}
          onPress={onPressAddButton}
        />
      }
    >
      {children}
      {data.some((section) => section.data.length > 0) ? (
        <PaymentMethodList data={data} flow={flowByTestId} isFetching={isFetching} />
      ) : (
        // Without a section no saved card is offered, which is not to say that there is none.
        data.length > 0 && <NoCards />
      )}
    </FlowScreen>
  );
}

/** Why there is no card to show: they are on their way, could not be read, or there are none. */
export function NoCards() {
  const { currentData, isError, isFetching, retrievePaymentMethods } = usePaymentMethodsNewViewModel();
  if (isFetching && !currentData)
    return (
      <Column $gap={16} aria-busy>
        <Skeleton width="100%" height={76} />
        <Skeleton width="100%" height={76} />
      </Column>
    );
  if (isError && !currentData)
    return <SectionNotLoaded text="ZQR_WALLET_LOAD_ERROR" retry={retrievePaymentMethods} />;
  return (
    <Outcome
      kind="empty"
      icon="SystemAmenitiesCreditCard24"
      title="ZQR_WALLET_EMPTY"
      detail="ZQR_WALLET_EMPTY_HINT"
    />
  );
}
