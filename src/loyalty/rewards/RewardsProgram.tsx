import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';

export const RewardsProgram = () => <NotBuiltYet />;
