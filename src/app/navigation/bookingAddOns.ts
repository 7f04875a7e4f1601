import { ManageBaggageBKNStack, ManageCarryOnBKNStack } from '@/booking/extras/extrasStacks';
import { ManageSeatsBKNStack } from '@/booking/seats/ManageSeatsBKNStack';

/** Bags, carry-on and seats. */
export const bookingAddOns = { ManageBaggageBKNStack, ManageCarryOnBKNStack, ManageSeatsBKNStack };
