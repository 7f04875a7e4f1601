/*
 * Draws one passenger as a row that can be pressed: the seat tile, the name, and the price of the
 * seat in the cart when its total is above zero. A cart seat wins over the reserved one for both
 * the code and the colour of the tile. The row serves as a radio choice or as a way onwards,
 * depending on isSelected.
 */
import { useTheme } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatPriceCurrency, pointsLabel } from '@/core/money/money';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Amounts, FlowRow } from '@/design-system/components/flow/rows';
import { SeatNumberItem } from '@/design-system/components/lists/SeatNumberItem';
import type { CartSeat } from '@/extras/model/tripCart';
import CustomIcon from '@/icons/CustomIcon';
import type { Passenger } from '@/reservation/model/reservationPassenger';

interface PaymentPassengerCostListItemProps {
  passenger: Passenger;
  /** The seat that the reservation holds, or "NA". */
  seatNumber: string;
  /** The one in the cart, which is to take its place. */
  cartSeat?: CartSeat;
  /**
   * Three states: true and false make the row a radio button, with a check mark only for true,
   * while leaving it out gives the row a chevron and no radio role.
   */
  isSelected?: boolean;
  onPress: () => void;
}

/**
 * A seat paid with points shows its points even though it also carries a cash total.
 */
const priceOf = ({ currencyCode = 'MXN', isCashPayment, total, totalCPPoints }: CartSeat): string =>
  isCashPayment ? formatPriceCurrency(total, currencyCode) : pointsLabel(totalCPPoints);

/** A passenger with their seat on one flight, and what it costs. */
export function PaymentPassengerCostListItem({
  cartSeat,
  isSelected,
  onPress,
  passenger,
  seatNumber,
}: PaymentPassengerCostListItemProps) {
  const { colors } = useTheme();
  const name = passenger.passengerInfant
    ? passenger.getDisplayFirstNameWithInfant()
    : passenger.getDisplayName();
  const seat = (
    <SeatNumberItem
      seatNumber={cartSeat?.seatCode ?? seatNumber}
      background={cartSeat && colors.Seats.SelectedSeat}
      textType="caption2"
    />
  );
  return (
    <Touchable
      {...(isSelected !== undefined && { role: 'radio', 'aria-checked': isSelected })}
      onPress={onPress}
    >
      <FlowRow icon={seat} title={asIs(name)} isMasked>
        {cartSeat && cartSeat.total > 0 && <Amounts amount={priceOf(cartSeat)} />}
        {isSelected && <CustomIcon name="SystemControlsCheck16" />}
        {isSelected === undefined && <CustomIcon name="SystemControlsChevronright24" />}
      </FlowRow>
    </Touchable>
  );
}
