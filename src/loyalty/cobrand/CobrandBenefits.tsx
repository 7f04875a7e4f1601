import { NotBuiltYet } from '@/design-system/components/screens/NotBuiltYet';

export const CobrandBenefits = () => <NotBuiltYet />;
