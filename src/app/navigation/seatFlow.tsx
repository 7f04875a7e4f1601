import { ExchangeSeatFlow } from '@/irops/seats/ExchangeSeatFlow';
import { ManageSeatsStack } from '@/seatmap/manage-seats/ManageSeatsStack';
import { SeatmapDetailPassengerModal } from '@/seatmap/manage-seats/SeatmapDetailPassengerModal';

/** The seats of a booked trip and of an exchange, which are one download. */
export const seatFlow = {
  Stack: () => <ManageSeatsStack ExchangeFlow={ExchangeSeatFlow} />,
  PassengerModal: SeatmapDetailPassengerModal,
};
